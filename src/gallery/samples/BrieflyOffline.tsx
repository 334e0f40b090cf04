import { type ReactNode, useEffect, useState } from 'react';
import { NoInternetContext } from '@/ui-kit/NoInternetContext';

/** Loses the internet for two seconds, two seconds after it is drawn. */
export function Interrupted({ children }: { children: ReactNode }) {
  const [seconds, setSeconds] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setSeconds((passed) => passed + 1), 1000);
    return () => clearInterval(timer);
  }, []);
  return <NoInternetContext value={seconds >= 2 && seconds < 4}>{children}</NoInternetContext>;
}
