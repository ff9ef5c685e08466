// The error handler of every game: an error costs only the tween, timer, listener or picture that threw it.
// The engine alone would stand still for good: it asks for its next frame only after the last one went well.
import Phaser from 'phaser';

type Call = (...given: unknown[]) => unknown;

interface Listener {
  fn: Call;
  context: unknown;
  once: boolean;
}

/** The engine's event emitter: states, game objects, tweens and input all send their events through it. */
interface Emitter {
  _events: Record<string | symbol, Listener | Listener[] | undefined>;
  removeListener(event: string | symbol, listener: Call, context: undefined, once: true): void;
  emit(event: string | symbol, ...values: unknown[]): boolean;
}

/** Call this once, before `Phaser.Game` is created. */
export function surviveErrors(): void {
  const { GameObjects, Scenes, Time, Tweens } = Phaser;
  const emitter = Object.getPrototypeOf(GameObjects.GameObject.prototype) as Emitter;
  emitter.emit = emitToEach;
  guard(GameObjects.GameObject.prototype, 'renderWebGLStep');
  guard(Scenes.Systems.prototype, 'step');
  guard(Tweens.Tween.prototype, 'update', (motion) => {
    motion.setPendingRemoveState();
    return true;
  });
  const { reset } = Time.TimerEvent.prototype;
  Time.TimerEvent.prototype.reset = function (plan) {
    reset.call(this, plan);
    if (this.callback) guard(this, 'callback');
    return this;
  };
}

/**
 * Wraps a method of `owner`: an error in it is reported like an uncaught one, and its caller goes on. The
 * method then returns what `afterError` does.
 */
function guard<Owner, Name extends keyof Owner>(
  owner: Owner,
  name: Name,
  afterError?: (owner: Owner) => unknown,
): void {
  const call = owner[name] as Call;
  const guarded = function (this: Owner, ...given: unknown[]) {
    try {
      return call.apply(this, given);
    } catch (error) {
      report(error);
      return afterError?.(this);
    }
  };
  owner[name] = guarded as Owner[Name];
}

/** Reports an error like an uncaught one, as `reportError` does in newer browsers. */
function report(error: unknown): void {
  queueMicrotask(() => {
    throw error;
  });
}

/** Replaces the engine's `emit`. As with browser events, an error in one listener doesn't stop the others. */
function emitToEach(this: Emitter, event: string | symbol, ...values: unknown[]): boolean {
  const listeners = this._events[event];
  if (!listeners) return false;
  for (const { fn, context, once } of Array.isArray(listeners) ? [...listeners] : [listeners]) {
    if (once) this.removeListener(event, fn, undefined, true);
    try {
      fn.apply(context, values);
    } catch (error) {
      report(error);
    }
  }
  return true;
}
