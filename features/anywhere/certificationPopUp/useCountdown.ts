import { useEffect, useState } from 'react';
import { strings } from '#/core/texts/strings';

/** Seconds for which a code is accepted. */
const LIMIT_TIME = 120;

function timeText(seconds: number): string {
  const minutes = Math.floor(seconds / 60);
  const secondsText = strings.formatString(strings.second, seconds % 60);
  return minutes > 0 ? `${strings.formatString(strings.minute, minutes)} ${secondsText}` : secondsText;
}

/** The time in which the code can still be used. It goes on while the user looks the code up in another app. */
export function useCountdown() {
  const [start, setStart] = useState(() => Date.now());
  const [seconds, setSeconds] = useState(0);
  const isOver = seconds > LIMIT_TIME;

  useEffect(() => {
    if (isOver) return;
    const timer = setInterval(() => setSeconds(Math.round((Date.now() - start) / 1000)), 1000);
    return () => clearInterval(timer);
  }, [start, isOver]);

  const restart = () => {
    setStart(Date.now());
    setSeconds(0);
  };
  // A second passes before the first time shows, so the last one to show is a whole second too.
  const remaining = seconds === 0 ? '' : timeText(LIMIT_TIME + 1 - seconds);
  return { text: isOver ? strings.timeExpired : remaining, isOver, restart };
}
