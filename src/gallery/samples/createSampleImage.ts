import type { ImageAsset } from '@/foundation/models/records';

/** Creates an image with a dot at its focal point. The focal point is given in percent. */
export const createSampleImage = (
  imageWidth: number,
  imageHeight: number,
  focalPointX: number,
  focalPointY: number,
) => {
  const [x, y] = [(focalPointX * imageWidth) / 100, (focalPointY * imageHeight) / 100];
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${imageWidth}" height="${imageHeight}">
    <rect width="100%" height="100%" fill="#1AAE9F"/><path d="M0 0 ${imageWidth} ${imageHeight}" stroke="#022948" stroke-width="8"/>
    <circle cx="${x}" cy="${y}" r="40" fill="#F7C325"/></svg>`;
  return {
    type: 'MAIN',
    contentUrl: `data:image/svg+xml,${encodeURIComponent(svg)}`,
    imageWidth,
    imageHeight,
    focalPointX,
    focalPointY,
  } satisfies ImageAsset;
};
