import { checkForUpdateAsync, fetchUpdateAsync, isEnabled } from 'expo-updates';
import { useEffect } from 'react';
import type { WithUpdates } from './updates.types';

async function fetchNewerScript() {
  if (!isEnabled) return;
  const { isAvailable } = await checkForUpdateAsync();
  if (isAvailable) await fetchUpdateAsync();
}

export const withUpdates: WithUpdates = (Component) =>
  function UpdatedApp(props) {
    useEffect(() => {
      // Without network or update server the app goes on with the script it has and asks again next time.
      fetchNewerScript().catch(() => undefined);
    }, []);
    return <Component {...props} />;
  };
