import type { BackListener } from './hardwareBack.types';

/** Makes the browser's back button the phone's back key. `goBack` is asked when nothing in front uses it. */
export type FollowBrowserBack = (goBack: BackListener) => () => void;
