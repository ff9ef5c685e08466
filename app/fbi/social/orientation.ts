// OK's phone app doesn't hold the game upright, so the page asks the player to.
import './orientation.css';

export function askToTurn(): void {
  const notice = document.createElement('div');
  notice.id = 'orientation';
  notice.className = 'turn-sign';
  document.body.append(notice);
}
