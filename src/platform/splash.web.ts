/*
 * Browser counterpart, where the splash screen is an element of the page with the id `splash`.
 */
import type { Splash } from './splash.types';

/**
 * Needs no work, because the element stays in the page until `hideSplash` removes it.
 */
export const keepSplash: Splash['keepSplash'] = async () => {};

/**
 * Does nothing if the element is already gone, so a repeated call resolves as well.
 */
export const hideSplash: Splash['hideSplash'] = async () => document.getElementById('splash')?.remove();
