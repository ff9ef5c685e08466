// What an error costs: the motion, timer, tap or picture that made it, and never the game. The engine by itself would
// stand still for good, since it asks for its next frame only after the last one went well.
import Phaser from 'phaser';

type Call = (...given: unknown[]) => unknown;

interface Listener {
  fn: Call;
  context: unknown;
  once: boolean;
}

/** What we need of the engine's emitters: states, things, motions and fingers are all told of what happens by them. */
interface Emitter {
  _events: Record<string | symbol, Listener | Listener[] | undefined>;
  removeListener(event: string | symbol, listener: Call, context: undefined, once: true): void;
  emit(event: string | symbol, ...news: unknown[]): boolean;
}

/** To be called once, before the game starts. */
export function outliveMishaps(): void {
  const { GameObjects, Scenes, Time, Tweens } = Phaser;
  const emitter = Object.getPrototypeOf(GameObjects.GameObject.prototype) as Emitter;
  emitter.emit = tellEach;
  outlive(GameObjects.GameObject.prototype, 'renderWebGLStep');
  outlive(Scenes.Systems.prototype, 'step');
  outlive(Tweens.Tween.prototype, 'update', (motion) => {
    motion.setPendingRemoveState();
    return true;
  });
  const { reset } = Time.TimerEvent.prototype;
  Time.TimerEvent.prototype.reset = function (plan) {
    reset.call(this, plan);
    if (this.callback) outlive(this, 'callback');
    return this;
  };
}

/** An error in this call is reported as one that nobody has caught, and whoever calls goes on. */
function outlive<Owner, Name extends keyof Owner>(
  owner: Owner,
  name: Name,
  afterError?: (owner: Owner) => unknown,
): void {
  const call = owner[name] as Call;
  const outlived = function (this: Owner, ...given: unknown[]) {
    try {
      return call.apply(this, given);
    } catch (error) {
      reportError(error);
      return afterError?.(this);
    }
  };
  owner[name] = outlived as Owner[Name];
}

/** As the browser does with its own events: one listener's error keeps no other from hearing. */
function tellEach(this: Emitter, event: string | symbol, ...news: unknown[]): boolean {
  const listeners = this._events[event];
  if (!listeners) return false;
  for (const { fn, context, once } of Array.isArray(listeners) ? [...listeners] : [listeners]) {
    if (once) this.removeListener(event, fn, undefined, true);
    try {
      fn.apply(context, news);
    } catch (error) {
      reportError(error);
    }
  }
  return true;
}
