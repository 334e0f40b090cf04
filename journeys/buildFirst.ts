import { exportWeb, journeyBuilds } from '../scripts/exportWeb.mjs';

/** Brings the app's builds up to date before the journeys run. */
export default () => exportWeb(...journeyBuilds);
