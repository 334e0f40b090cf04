import type { FollowBrowserBack } from './browserBack.types';

/** The navigation itself listens to a phone's key. */
export const followBrowserBack: FollowBrowserBack = () => () => {};
