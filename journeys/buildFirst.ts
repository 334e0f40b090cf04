import { exportWeb, playedBuilds } from '../scripts/exportWeb.mjs';

/** No journey plays an old build. */
export default () => exportWeb(...playedBuilds);
