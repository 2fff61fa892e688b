import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';
import { wantsLessMotion } from '#/platform/motion';
import { followGuide, highlightedAt, Step } from './steps';

const pauseTime = 1000;

function usePulse(step: number): Animated.Value {
  const [pulse] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (wantsLessMotion()) return;
    const to = (toValue: number) =>
      Animated.timing(pulse, { toValue, duration: 1000, useNativeDriver: Platform.OS !== 'web' });
    const loop = Animated.loop(Animated.sequence([to(0), to(1)]), { resetBeforeIteration: false });
    loop.start();
    return () => loop.stop();
  }, [pulse, step]);
  return pulse;
}

/** Where the tutorial stands. It only ever goes forward, however late the timer of a pause comes. */
export function useGuide() {
  const [step, setStep] = useState<number>(Step.readGreeting);
  const [isTooltipShown, setTooltipShown] = useState(true);
  const pulse = usePulse(step);

  const increaseStep = (to: number) => setStep((reached) => Math.max(reached, to));

  /** Hides the tooltip for a moment, so that the user sees what the touch has done. */
  function pause(nextStep: number, time = pauseTime): void {
    setTooltipShown(false);
    setTimeout(() => {
      setTooltipShown(true);
      increaseStep(nextStep);
    }, time);
  }

  /** A handler that acts at this step, and at any other asks to follow the guide. */
  const at =
    <Values extends unknown[]>(expected: number, act: (...values: Values) => void) =>
    (...values: Values) =>
      step === expected ? act(...values) : followGuide();

  const highlight = { controls: highlightedAt(step, isTooltipShown), pulse };
  return { step, isTooltipShown, highlight, increaseStep, pause, at };
}

export type Guide = ReturnType<typeof useGuide>;
