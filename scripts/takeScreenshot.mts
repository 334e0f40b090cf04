/** Takes a screenshot of a whole page: `npx tsx scripts/takeScreenshot.mts URL FILE.png [WIDTH=390]
 * [LANGUAGE=en-US]`. */
import { chromium } from '@playwright/test';
import { findChromium } from './findChromium';

const [url, file, width = '390', locale = 'en-US'] = process.argv.slice(2);
if (!url || !file)
  throw new Error('Usage: npx tsx scripts/takeScreenshot.mts URL FILE.png [WIDTH=390] [LANGUAGE=en-US]');

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage({
  viewport: { width: Number(width), height: 844 },
  deviceScaleFactor: 2,
  hasTouch: true,
  locale,
});
page.on('pageerror', (error) => console.log('Error on the page:', error.message));
page.on('console', (message) => message.type() === 'error' && console.log('Error in the console:', message.text()));
await page.goto(url, { waitUntil: 'networkidle' });
await page.waitForTimeout(800);
/**
 * Content that scrolls inside a container doesn't lengthen the document, so the largest scroll
 * height among the divs is taken as the page's height.
 */
const height = await page.evaluate(() =>
  Math.max(...[...document.querySelectorAll('div')].map((element) => element.scrollHeight)),
);
// Enlarging the viewport brings the whole page into one picture. The height is kept between 844
// and 8000: 500 becomes 844, 2300 stays, 12000 is cut to 8000.
await page.setViewportSize({ width: Number(width), height: Math.min(Math.max(height, 844), 8000) });
// The new viewport size can cause another layout, so the page gets a moment to settle.
await page.waitForTimeout(300);
await page.screenshot({ path: file });
await browser.close();
