import { checkForUpdateAsync, fetchUpdateAsync, isEnabled } from 'expo-updates';
import { useEffect } from 'react';
import type { WithUpdates } from './updates.types';

async function downloadUpdate() {
  if (!isEnabled) return;
  const { isAvailable } = await checkForUpdateAsync();
  if (isAvailable) await fetchUpdateAsync();
}

export const withUpdates: WithUpdates = (Component) =>
  function UpdatedApp(props) {
    useEffect(() => {
      // If this fails, the app keeps its current version, and tries again at the next start.
      downloadUpdate().catch(() => undefined);
    }, []);
    return <Component {...props} />;
  };
