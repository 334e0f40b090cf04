/*
 * Renders the web pages behind links as complete HTML responses. Plain strings are escaped on
 * their way through `markup`, while `Markup` values are inserted unchanged, so `actions` must
 * already be finished HTML.
 */
import { html, type ResponseData } from '../core/responseData';
import { type Markup, markup } from './markup';
import { clubName } from './texts';

/**
 * This is `Markup` because browsers don't decode entities inside a style element, so escaping
 * could break the CSS. A button that is the first child of its parent gets the filled look, so the
 * order of buttons matters.
 */
const styles = markup`
  * { box-sizing: border-box; }
  body { margin: 0; padding: 24px 16px; background: #eef4f2; color: #17332c; font: 18px/1.45 system-ui, sans-serif; }
  main { max-width: 440px; margin: auto; padding: 24px; background: #fff; border-radius: 20px; }
  small { color: #1e856c; font-weight: 600; }
  h1 { margin: 4px 0 16px; font-size: 28px; line-height: 1.2; }
  dl { margin: 0 0 24px; }
  dl div { display: flex; justify-content: space-between; gap: 16px; padding: 10px 0; border-bottom: 1px solid #dfe9e6; }
  dd { margin: 0; text-align: right; font-weight: 600; }
  form { display: grid; gap: 12px; }
  form + form { margin-top: 32px; padding-top: 20px; border-top: 1px dashed #b9cdc7; font-size: 15px; }
  button, input { width: 100%; min-height: 56px; padding: 8px 16px; border-radius: 14px; font: inherit; }
  input { margin-top: 6px; border: 1px solid #8fa9a1; }
  button { border: 2px solid #1e856c; background: #fff; color: #17664f; font-weight: 600; cursor: pointer; }
  button:first-child { background: #1e856c; color: #fff; }
`;

/**
 * Both are plain text: HTML in them would appear literally.
 */
export type Row = { label: string; value: string };

const renderRow = ({ label, value }: Row) => markup`<div><dt>${label}</dt><dd>${value}</dd></div>`;

/** Renders a web page with a table of labels and values, and `actions` below it. */
export function renderPage(heading: string, rows: Row[], actions: Markup): ResponseData {
  // `html` receives the bare string, hence `.text`.
  return html(
    markup`<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${heading} · ${clubName}</title>
<style>${styles}</style>
<main>
<small>${clubName}</small>
<h1>${heading}</h1>
<dl>${rows.map(renderRow)}</dl>
${actions}
<p><a href="tel:+46701740605">Call us</a></p>
</main>
</html>`.text,
  );
}

/**
 * The label is also the submitted value: "Pay" sends `press=Pay`, so renaming a button changes the
 * request.
 */
export const renderButton = (name: string) => markup`<button name="press" value="${name}">${name}</button>`;
