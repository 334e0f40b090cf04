/*
 * Reloads the page, which runs the app's code from the start.
 */
import type { RestartApp } from './restart.types';

export const restartApp: RestartApp = async () => location.reload();
