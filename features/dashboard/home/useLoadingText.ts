import { useEffect, useState } from 'react';
import { strings } from '#/core/texts/strings';

const texts = ['loadingWorkInfo', 'loadingStatisticsInfo', 'loadingStaffInfo', 'loadingPayrollInfo'] as const;

/** What stands under the spinner: another text every three seconds, and the first again for each load. */
export function useLoadingText(isLoading: boolean, isHalted: boolean): string {
  const [textContentIndex, setIndex] = useState(0);
  if (!isLoading && textContentIndex !== 0) setIndex(0);
  useEffect(() => {
    if (!isLoading || isHalted) return;
    const timer = setInterval(() => setIndex((index) => (index + 1) % texts.length), 3000);
    return () => clearInterval(timer);
  }, [isLoading, isHalted]);
  return strings[texts[textContentIndex]!];
}
