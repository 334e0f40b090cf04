import { type ReactNode, useEffect, useState } from 'react';
import { NoInternetContext } from '@/ui-kit/NoInternetContext';

/** Pretends that there is no internet for two seconds, starting two seconds after the first render. */
export function BrieflyOffline({ children }: { children: ReactNode }) {
  const [seconds, setSeconds] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setSeconds((passed) => passed + 1), 1000);
    return () => clearInterval(timer);
  }, []);
  return <NoInternetContext value={seconds >= 2 && seconds < 4}>{children}</NoInternetContext>;
}
