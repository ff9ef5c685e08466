// The motion sensor. Phone apps and browsers report it alike; a device without a sensor reports nothing.
import { type Motion, motionOn, ShakeDetector } from '../../rules/motion.ts';
import { isApple } from './apple.ts';
import type { Shell } from './shell.ts';

/** On an iPhone, a page can feel motion only once the player has agreed. */
interface Guarded {
  requestPermission?(): Promise<'granted' | 'denied'>;
}

export function openMotion(): Pick<
  Shell,
  'feelsMotion' | 'askForMotion' | 'expectsMotion' | 'onMotion' | 'onShake'
> {
  const sensor = (globalThis as { DeviceMotionEvent?: Guarded }).DeviceMotionEvent;
  const system = isApple() ? 'ios' : 'and';
  let isAsking = false;
  let answer: 'granted' | 'denied' | null = null;

  function askForMotion(): void {
    if (isAsking || answer || !sensor?.requestPermission) return;
    isAsking = true;
    const ask = async () => {
      // An iPhone doesn't put the question at the end of a swipe: the next touch tries again.
      answer = await sensor.requestPermission!().catch(() => null);
      isAsking = false;
      askForMotion();
    };
    window.addEventListener('touchend', ask, { once: true, capture: true });
  }

  function onMotion(listener: (motion: Motion) => void): () => void {
    const hear = ({ accelerationIncludingGravity: felt }: DeviceMotionEvent) => {
      // A computer reports once, without any values.
      if (typeof felt?.x !== 'number') return;
      listener(motionOn(system, felt as Motion));
    };
    askForMotion();
    window.addEventListener('devicemotion', hear);
    return () => window.removeEventListener('devicemotion', hear);
  }

  return {
    feelsMotion: Boolean(sensor),
    askForMotion,
    expectsMotion: () => Boolean(sensor?.requestPermission) && answer !== 'denied',
    onMotion,
    onShake(listener, choice) {
      const detector = new ShakeDetector(performance.now(), choice);
      return onMotion((motion) => {
        if (detector.feel(motion, performance.now())) listener();
      });
    },
  };
}
