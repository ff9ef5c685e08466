// What opens over the farm, and the dark behind it.
import type { Stage } from '../../rules/stage.ts';
import { nothing } from '../pieces/nothing.ts';
import type { Screen } from '../screen.ts';
import { popupPlantings } from './planting.ts';

export function popup(screen: Screen): Stage['popup'] {
  const layer = screen.add.container();
  return {
    popupBlackouts: blackout(screen, layer),
    popupBubbles: nothing(),
    popupClouds: nothing(),
    popupCollectSeeds: nothing(),
    popupCreatures: nothing(),
    popupFreeups: nothing(),
    popupGirls: nothing(),
    popupGotimes: nothing(),
    popupHarvests: nothing(),
    popupKennels: nothing(),
    popupKennelsUps: nothing(),
    popupLevels: nothing(),
    popupMarkets: nothing(),
    popupMarketsHints: nothing(),
    popupMarketsTrips: nothing(),
    popupOfflines: nothing(),
    popupPlantings: popupPlantings(screen, layer),
    popupSeeds: nothing(),
    popupSettings: nothing(),
    popupUpgrades: nothing(),
    popupUpnotifs: nothing(),
  };
}

function blackout(screen: Screen, layer: Phaser.GameObjects.Container): Stage['popup']['popupBlackouts'] {
  const dark = screen.add.rectangle(0, 0, 1, 1, 0, 0.6).setOrigin(0).setInteractive();
  layer.add(dark);
  screen.place(dark, () => {
    const { realWidth, realHeight } = screen.page.scale;
    dark.setScale(realWidth, realHeight);
  });
  return {
    showBlackout: () => void dark.setVisible(true),
    hideBlackout: () => void dark.setVisible(false),
  };
}
