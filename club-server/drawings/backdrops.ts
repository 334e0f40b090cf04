/*
 * Draws the scenery behind a picture's subject as SVG markup. Each backdrop turns a light, a width
 * and the subject's position into shapes that are joined in painting order, so later ones cover
 * earlier ones. Vertical positions are fixed numbers that grow downwards to 900, while horizontal
 * ones are mostly shares of the width or offsets from `subjectX`. Shapes vary by remainders of
 * their index instead of random numbers. Gradients are painted by id, so a shape that uses one
 * needs a backdrop that defines it.
 */
import {
  type ColourList,
  circle,
  type Drawing,
  ellipse,
  faded,
  fillPath,
  limb,
  linearGradient,
  mirrored,
  mixColours,
  pickColour,
  placedAt,
  radialGradient,
  rect,
  rotated,
  strokePath,
} from './shapes';

/** The colours of a backdrop: the sky from top to bottom, the sun or lamps, the land from far to near, and shadows. */
export type Light = { sky: [string, string]; sun: string; land: [string, string, string]; deep: string };

export const lights = {
  day: { sky: ['#8fd8c8', '#f4f3d6'], sun: '#fffbe6', land: ['#84c9b1', '#43a287', '#1e856c'], deep: '#0f4a3f' },
  dawn: { sky: ['#f79d6e', '#fde6b5'], sun: '#fff6d8', land: ['#e58a70', '#4c9583', '#1b7160'], deep: '#0f443b' },
  dusk: { sky: ['#34507c', '#f59a80'], sun: '#ffe0a8', land: ['#7c6a94', '#35637a', '#18505a'], deep: '#0d2c38' },
  night: { sky: ['#0d1d3a', '#2d6480'], sun: '#fdf1c9', land: ['#234d68', '#173a50', '#102a3c'], deep: '#0a1a28' },
  sea: { sky: ['#7fd0d8', '#fdf0d3'], sun: '#fffbe6', land: ['#7fc0c0', '#2f94a0', '#16707f'], deep: '#0c4250' },
  snow: { sky: ['#7db4d6', '#f3e9ea'], sun: '#fffdf2', land: ['#c3dcea', '#e6f1f6', '#f8fbfc'], deep: '#1d4f6b' },
} satisfies Record<string, Light>;

/** The height of every picture in SVG units. The width depends on the proportions of the picture. */
export const HEIGHT = 900;
/** Where people and objects touch the ground. */
export const GROUND_Y = 770;

/** Draws what is behind the subject of a picture. `subjectX` is the horizontal position of the subject. */
export type Backdrop = (light: Light, width: number, subjectX: number) => Drawing;

/**
 * Defines the ids `sky` and `halo` along with the painted sky, so a backdrop that calls it can use
 * `drawSun` or lamps with halos without defining them again.
 */
const sky = ({ sky: colours, sun }: Light, width: number) =>
  `<defs>${linearGradient('sky', ...colours)}${radialGradient('halo', sun)}</defs>${rect(0, 0, width, HEIGHT, 'url(#sky)')}`;

/**
 * The halo is painted first, or it would cover the disc. A radius of 92 gives a halo of about 313.
 */
const drawSun = ({ sun }: Light, x: number, y: number, radius: number) =>
  circle(x, y, radius * 3.4, 'url(#halo)') + circle(x, y, radius, sun);

const cloud = (x: number, y: number, scale: number) =>
  faded(
    0.55,
    placedAt(
      x,
      y,
      scale,
      limb({ x: 0, y: 0 }, 24, { x: 190, y: 0 }, 20, '#ffffff'),
      circle(70, -18, 36, '#ffffff'),
      circle(116, -10, 28, '#ffffff'),
    ),
  );

/**
 * The origin is the foot of the trunk, and up is negative. The crown is painted last to hide the
 * ends of the trunk and branches. Its top is 232 + 70 = 302 units up, times the scale.
 */
export const leafyTree = (x: number, ground: number, scale: number, leaves: string, wood = '#6b4a36') =>
  placedAt(
    x,
    ground,
    scale,
    limb({ x: 0, y: 0 }, 12, { x: 0, y: -150 }, 7, wood),
    strokePath('M0 -90L34 -140M0 -110L-30 -156', wood, 8),
    circle(-44, -176, 62, leaves),
    circle(46, -172, 58, mixColours(leaves, '#0f443b', 0.12)),
    circle(0, -232, 70, mixColours(leaves, '#fff6d8', 0.12)),
  );

/**
 * The crown begins 24 units above the ground and the trunk ends at 30, so they overlap and leave
 * no gap.
 */
export const fir = (x: number, ground: number, scale: number, colour: string) =>
  placedAt(
    x,
    ground,
    scale,
    rect(-7, -30, 14, 34, '#4a382e'),
    fillPath('M0 -250L58 -130H30L78 -24H-78L-30 -130H-58Z', colour),
  );

/**
 * `peak` is the height of two control points, which the curve approaches but doesn't reach: 560,
 * 400 and 520 give a crest near 423. A `peak` greater than `start` makes a dip instead. The shape
 * is closed along the bottom edge, so it covers what was painted below the curve.
 */
const hill = (width: number, start: number, peak: number, end: number, fill: string) =>
  fillPath(
    `M0 ${start}C${width * 0.25} ${peak} ${width * 0.45} ${peak} ${width * 0.62} ${(peak + end) / 2}S${width * 0.9} ${end - 20} ${width} ${end}V${HEIGHT}H0Z`,
    fill,
  );

const hills: Backdrop = (light, width, subjectX) => {
  const { land, deep } = light;
  // No tree stands between 0.13 and 0.78 of the width, so the middle stays open. The remainders
  // make neighbours differ: the scales are 0.8, 1.02, 1.24, 0.8 and 1.02, and the ground
  // alternates between 690 and 716.
  const trees = [0.04, 0.13, 0.78, 0.88, 0.97].map((share, index) =>
    leafyTree(
      width * share,
      690 + (index % 2) * 26,
      0.8 + (index % 3) * 0.22,
      mixColours(land[1], deep, 0.15 + (index % 2) * 0.2),
    ),
  );
  return [
    sky(light, width),
    drawSun(light, subjectX + 190, 230, 92),
    cloud(width * 0.06, 170, 1),
    cloud(width * 0.74, 120, 1.2),
    hill(width, 560, 400, 520, land[0]),
    hill(width, 600, 640, 560, land[1]),
    ...trees,
    hill(width, 700, 740, 690, land[2]),
  ].join('');
};

const woods: Backdrop = (light, width, subjectX) => {
  const { land, deep } = light;
  // Spreads the trees evenly: 11 firs over a width of 1100 stand at 40, 140 and so on up to 1040.
  // Their feet are 0, 14 or 28 units below `ground`, and every second tree is larger by 0.25.
  const drawFirRow = (count: number, ground: number, scale: number, colour: string) =>
    Array.from({ length: count }, (_, index) =>
      fir(((index + 0.4) * width) / count, ground + (index % 3) * 14, scale + (index % 2) * 0.25, colour),
    ).join('');
  return [
    sky(light, width),
    drawSun(light, subjectX + 170, 210, 74),
    ...[0.08, 0.17, 0.3, 0.55, 0.68, 0.8, 0.93].map((share, index) =>
      circle(width * share, 60 + ((index * 83) % 210), 3.5, light.sun),
    ),
    hill(width, 520, 380, 560, land[0]),
    drawFirRow(11, 650, 0.7, land[1]),
    hill(width, 620, 660, 600, mixColours(land[1], deep, 0.3)),
    drawFirRow(6, 730, 1.1, mixColours(land[2], deep, 0.4)),
    hill(width, 730, 750, 720, land[2]),
  ].join('');
};

const ripples = (width: number, top: number, colour: string) =>
  Array.from({ length: 13 }, (_, index) => {
    // The remainder scatters the dashes sideways, while their rows are evenly spaced. With a width
    // of 1600 and a `top` of 520, index 2 gives 794 * 1.6 = 1270 and 520 + 26 + 58 = 604.
    const [x, y] = [((index * 397) % 1000) * (width / 1000), top + 26 + index * ((HEIGHT - top) / 13)];
    return strokePath(`M${Math.round(x)} ${Math.round(y)}h${70 + ((index * 61) % 110)}`, colour, 7);
  }).join('');

const water: Backdrop = (light, width, subjectX) => {
  const { land, deep, sun } = light;
  // The water starts at 516, 4 units above the foot of the mountains, and is painted after them,
  // so no strip of sky shows in between.
  return [
    sky(light, width),
    drawSun(light, subjectX + 180, 300, 100),
    cloud(width * 0.7, 130, 1.2),
    cloud(width * 0.03, 210, 0.9),
    fillPath(`M0 520L${width * 0.12} 400L${width * 0.22} 470L${width * 0.34} 360L${width * 0.52} 520Z`, land[0]),
    fillPath(
      `M${width * 0.6} 520L${width * 0.76} 390L${width * 0.86} 450L${width} 370V520Z`,
      mixColours(land[0], land[1], 0.35),
    ),
    `<defs>${linearGradient('water', land[1], land[2])}</defs>`,
    rect(0, 516, width, HEIGHT, 'url(#water)'),
    faded(0.5, ripples(width, 520, mixColours(sun, land[1], 0.25))),
    faded(0.25, ellipse(subjectX, HEIGHT, width * 0.9, 160, deep)),
  ].join('');
};

/**
 * The leaves repeat in threes, with tips 250, 284 and 318 units from the middle of the pot's base.
 * The pot is painted after them and so stays in front.
 */
const plant = (x: number, ground: number, scale: number, leaf: string) =>
  placedAt(
    x,
    ground,
    scale,
    ...[-62, -34, -8, 18, 44, 70].map((angle, index) =>
      rotated(
        angle,
        fillPath(
          `M0 -70C-34 -130 -26 -${210 + (index % 3) * 30} 0 -${250 + (index % 3) * 34}C26 -${210 + (index % 3) * 30} 34 -130 0 -70Z`,
          mixColours(leaf, '#fff6d8', (index % 3) * 0.12),
        ),
      ),
    ),
    fillPath('M-46 -84H46L36 0H-36Z', '#f2795c'),
    rect(-52, -96, 104, 20, '#d9614a', 6),
  );

/**
 * The lines between the boards run closer together at the back: with a width of 1000, the share
 * 0.1 goes from 200 at the wall to 100 at the front edge, and the share 1 from 875 to 1000.
 */
const floor = (width: number, light: Light, colour: string) =>
  [
    `<defs>${linearGradient('floor', mixColours(colour, light.sun, 0.12), mixColours(colour, light.deep, 0.35))}</defs>`,
    rect(0, 660, width, 240, 'url(#floor)'),
    ...[-0.5, -0.2, 0.1, 0.4, 0.7, 1, 1.3, 1.6].map((share) =>
      faded(0.2, strokePath(`M${width * (0.5 + (share - 0.5) * 0.75)} 660L${width * share} 900`, light.deep, 4)),
    ),
  ].join('');

/** A room with tall windows. */
const studio: Backdrop = (light, width, subjectX) => {
  const { land, deep, sun } = light;
  const wall = mixColours(deep, land[2], 0.5);
  // The clip path is 14 units smaller than the dark shape on all sides, and that margin is the
  // window frame. Its id comes from `left`, because with a shared id the views would all be cut to
  // one pane's outline.
  const drawPane = (left: number) =>
    [
      rect(left, 90, 300, 480, mixColours(deep, '#000000', 0.15), 150),
      `<clipPath id="pane${Math.round(left)}"><rect x="${left + 14}" y="104" width="272" height="452" rx="136"/></clipPath>`,
      `<g clip-path="url(#pane${Math.round(left)})">`,
      rect(left, 90, 300, 480, 'url(#sky)'),
      circle(left + 190, 250, 150, 'url(#halo)'),
      circle(left + 190, 250, 46, sun),
      ellipse(left + 60, 560, 420, 240, land[0]),
      ellipse(left + 250, 590, 420, 220, land[1]),
      '</g>',
      strokePath(`M${left + 150} 100V556M${left + 14} 330H${left + 286}`, mixColours(deep, '#000000', 0.15), 8),
    ].join('');
  const middlePaneLeft = subjectX - 150;
  // Windows are 380 apart, which leaves 80 units of wall between them. The filter drops those
  // fully outside the picture: with a width of 1600 and the subject at 800, the window at 1790
  // goes, while the one at -110 stays because part of it is visible.
  const paneLefts = [
    middlePaneLeft - 760,
    middlePaneLeft - 380,
    middlePaneLeft,
    middlePaneLeft + 380,
    middlePaneLeft + 760,
    middlePaneLeft + 1140,
  ].filter((left) => left > -300 && left < width);
  // The panes need the `sky` gradient, but this backdrop doesn't call `sky`, so it is defined
  // here. The strip at 644 comes after the floor to cover its seam with the wall at 660.
  return [
    `<defs>${linearGradient('sky', ...light.sky)}${radialGradient('halo', sun)}${linearGradient('wall', mixColours(wall, deep, 0.3), wall)}</defs>`,
    rect(0, 0, width, HEIGHT, 'url(#wall)'),
    ...paneLefts.map(drawPane),
    floor(width, light, '#d8a26c'),
    ...paneLefts.map((left) =>
      faded(0.2, fillPath(`M${left + 20} 660H${left + 280}L${left + 180} 900H${left - 160}Z`, sun)),
    ),
    rect(0, 644, width, 18, mixColours(deep, '#000000', 0.2)),
    plant(subjectX + 420, 716, 1, land[1]),
    plant(subjectX - 450, 716, 0.9, land[2]),
  ].join('');
};

const dumbbell = (colour: string) =>
  rect(-42, -7, 84, 14, '#c9d6d6', 7) + [-58, 34].map((left) => rect(left, -26, 24, 52, colour, 8)).join('');

/** Racks of weights along the wall, in front of two slanting stripes. */
const gym: Backdrop = (light, width, subjectX) => {
  const { land, deep, sun } = light;
  const wall = mixColours(deep, '#22343c', 0.5);
  // The numbers in the lists are offsets from the subject, and no rack stands between -170 and
  // 300. The weights reach 26 * 0.75 = 19.5 units below their centres at 448 and 550, so they end
  // just above the shelves at 470 and 572.
  return [
    `<defs>${radialGradient('halo', sun, 0.55)}${linearGradient('wall', mixColours(wall, '#000000', 0.2), mixColours(wall, land[2], 0.35))}</defs>`,
    rect(0, 0, width, HEIGHT, 'url(#wall)'),
    fillPath(`M${subjectX - 560} 660L${subjectX - 40} 0H${subjectX + 240}L${subjectX - 280} 660Z`, land[2]),
    fillPath(`M${subjectX - 200} 660L${subjectX + 320} 0H${subjectX + 400}L${subjectX - 120} 660Z`, '#f5b94a'),
    circle(subjectX, 300, 460, 'url(#halo)'),
    ...[-640, -320, 0, 320, 640, 960].map(
      (left) =>
        strokePath(`M${subjectX + left + 60} 0V70`, '#0b1f24', 6) +
        fillPath(
          `M${subjectX + left + 14} 108C${subjectX + left + 14} 50 ${subjectX + left + 106} 50 ${subjectX + left + 106} 108Z`,
          '#fbf1dc',
        ),
    ),
    floor(width, light, '#5b7f83'),
    ...[-720, -420, 300, 600, 900].flatMap((left) => [
      rect(subjectX + left, 470, 250, 12, '#0b1f24', 4),
      rect(subjectX + left, 572, 250, 12, '#0b1f24', 4),
      rect(subjectX + left + 12, 440, 12, 236, '#0b1f24'),
      rect(subjectX + left + 226, 440, 12, 236, '#0b1f24'),
      ...[0, 1].flatMap((row) =>
        [0, 1].map((column) =>
          placedAt(
            subjectX + left + 78 + column * 98,
            448 + row * 102,
            0.75,
            dumbbell(row === column ? '#f2795c' : '#8fd3bd'),
          ),
        ),
      ),
    ]),
  ].join('');
};

const court: Backdrop = (light, width, subjectX) => {
  const { land, deep, sun } = light;
  // The pale band at 418 is painted last and covers the upper ends of the net's threads, which
  // start at 430. The threads are 40 apart, so a width of 1000 gives 25 of them, from 0 to 960.
  return [
    `<defs>${radialGradient('halo', sun, 0.5)}${linearGradient('wall', deep, mixColours(deep, land[1], 0.55))}${linearGradient('ground', land[1], land[2])}</defs>`,
    rect(0, 0, width, HEIGHT, 'url(#wall)'),
    ...[-700, -350, 0, 350, 700, 1050].map(
      (left) =>
        faded(0.9, rect(subjectX + left - 80, 60, 200, 16, sun, 8)) +
        circle(subjectX + left + 20, 70, 240, 'url(#halo)'),
    ),
    rect(0, 560, width, 340, 'url(#ground)'),
    strokePath(
      `M0 600H${width}M${subjectX - 620} 900L${subjectX - 330} 600M${subjectX + 760} 900L${subjectX + 470} 600M0 800H${width}`,
      '#fbf1dc',
      8,
    ),
    faded(
      0.85,
      Array.from({ length: Math.ceil(width / 40) }, (_, index) =>
        strokePath(`M${index * 40} 430V560`, '#dfeee8', 2),
      ).join(''),
      strokePath(`M0 462H${width}M0 496H${width}M0 530H${width}`, '#dfeee8', 2),
    ),
    rect(0, 418, width, 20, '#fbf1dc'),
  ].join('');
};

/** A table for objects to lie on, with leaves behind it. */
const table: Backdrop = (light, width, subjectX) => {
  const { land, deep, sun } = light;
  // A `side` of -1 mirrors the fan, so the leaf at -70 degrees goes to 70.
  const drawLeaves = (side: number) =>
    [-70, -40, -12, 18].map((angle, index) =>
      rotated(
        side * angle,
        fillPath(
          'M0 0C-60 -140 -50 -300 0 -420C50 -300 60 -140 0 0Z',
          mixColours(land[index % 2 ? 1 : 2], deep, 0.15 + 0.12 * (index % 3)),
        ),
      ),
    );
  // The second ellipse is the same shape 20 units lower, so a rim of the first shows along the
  // table's far edge. The minimum radius of 1600 keeps that edge nearly flat in narrow pictures: a
  // width of 600 alone would give 1020.
  return [
    `<defs>${radialGradient('halo', sun, 0.75)}${linearGradient('wall', mixColours(land[2], deep, 0.35), land[1])}</defs>`,
    rect(0, 0, width, HEIGHT, 'url(#wall)'),
    placedAt(subjectX - 440, 720, 1.2, ...drawLeaves(1)),
    placedAt(subjectX + 470, 720, 1.3, ...drawLeaves(-1)),
    placedAt(width - 60, 740, 1.1, ...drawLeaves(1)),
    circle(subjectX, 430, 520, 'url(#halo)'),
    ellipse(subjectX, 830, Math.max(width * 1.7, 1600), 330, '#e9c9a0'),
    ellipse(subjectX, 850, Math.max(width * 1.7, 1600), 330, '#d8a877'),
    faded(0.2, ellipse(subjectX, 730, 520, 56, deep)),
  ].join('');
};

/** A wooden wall, from the floor to the ceiling. */
const sauna: Backdrop = ({ sun, deep }, width, subjectX) => {
  const wood = '#b9754a';
  // Planks are 63 high in steps of 66, so 3 units of the wall behind show between them. Fourteen
  // reach down to 13 * 66 + 63 = 921, just past the picture's height; a greater `HEIGHT` needs
  // more.
  const planks = Array.from({ length: 14 }, (_, index) =>
    rect(0, index * 66, width, 63, mixColours(wood, deep, 0.3 - (index % 3) * 0.05), 3),
  );
  return [
    `<defs>${radialGradient('halo', sun)}</defs>`,
    rect(0, 0, width, HEIGHT, mixColours(wood, deep, 0.65)),
    ...planks,
    circle(subjectX, 330, 520, 'url(#halo)'),
  ].join('');
};

const climbingWall: Backdrop = (light, width, subjectX) => {
  const { land, deep } = light;
  const holdColours: ColourList = ['#f2795c', '#f5b94a', '#fbf1dc', '#8fd3bd'];
  return [
    `<defs>${linearGradient('wall', land[1], mixColours(land[2], deep, 0.3))}</defs>`,
    rect(0, 0, width, HEIGHT, 'url(#wall)'),
    fillPath(
      `M${subjectX + 260} 0L${subjectX + 420} 420L${subjectX + 240} 900H${width}V0Z`,
      mixColours(land[2], deep, 0.45),
    ),
    fillPath(
      `M0 0H${subjectX - 330}L${subjectX - 420} 380L${subjectX - 300} 900H0Z`,
      mixColours(land[1], '#ffffff', 0.14),
    ),
    ...Array.from({ length: 46 }, (_, index) => {
      // 617 shares no factor with 1000, nor 353 with 840, so no two of the 46 holds have the same
      // column or height. Index 3 gives 851 thousandths of the width and 40 + 219 = 259.
      const [left, top] = [((index * 617) % 1000) * (width / 1000), 40 + ((index * 353) % 840)];
      return placedAt(
        left,
        top,
        0.7 + (index % 3) * 0.2,
        rotated(
          index * 47,
          fillPath(
            'M-26 0C-26 -22 10 -26 22 -10C34 6 12 22 -6 18C-18 18 -26 12 -26 0Z',
            pickColour(holdColours, index),
          ),
        ),
      );
    }),
  ].join('');
};

/**
 * `height` leaves out the roof, which adds 90. The lowest windows end 40 + 2 * 84 + 50 = 258 units
 * below the eaves, so a house must be higher than that; `quay` passes 270 or more.
 */
const drawHouse = (left: number, width: number, height: number, colour: string, light: Light, groundY: number) => {
  const windows = [0, 1, 2].flatMap((row) =>
    [0.16, 0.6].map((share) =>
      rect(
        left + width * share,
        groundY - height + 40 + row * 84,
        width * 0.24,
        50,
        row === 1 ? '#ffe3a3' : mixColours(light.deep, colour, 0.3),
        4,
      ),
    ),
  );
  return [
    rect(left, groundY - height, width, height, colour),
    fillPath(
      `M${left - 8} ${groundY - height}L${left + width / 2} ${groundY - height - 90}L${left + width + 8} ${groundY - height}Z`,
      mixColours(colour, light.deep, 0.5),
    ),
    ...windows,
  ].join('');
};

/** Houses and lit lamps by the water. */
const quay: Backdrop = (light, width, subjectX) => {
  const colours: ColourList = ['#f2795c', '#f5b94a', '#1e856c', '#fbf1dc', '#c1666b', '#8fd3bd', '#e98a67'];
  // Two more than the width needs, because the first house can start almost 255 units left of the
  // picture.
  const count = Math.ceil(width / 170) + 2;
  // Goes back from the subject in whole steps, so that one house stands right behind it. With the
  // subject at 800, the first starts at 800 - 850 - 85 = -135 and the sixth at 715.
  const firstHouseLeft = subjectX - Math.ceil(subjectX / 170) * 170 - 85;
  return [
    sky(light, width),
    drawSun(light, subjectX + 230, 170, 60),
    ...Array.from({ length: count }, (_, index) =>
      drawHouse(firstHouseLeft + index * 170, 162, 270 + ((index * 53) % 90), pickColour(colours, index), light, 640),
    ),
    `<defs>${linearGradient('water', light.land[1], light.deep)}</defs>`,
    rect(0, 640, width, 34, mixColours('#8a7a6c', light.deep, 0.3)),
    rect(0, 674, width, 230, 'url(#water)'),
    faded(0.55, ripples(width, 690, '#ffe3a3')),
    ...[-560, -280, 0, 280, 560, 840].map(
      (left) =>
        circle(subjectX + left, 478, 110, 'url(#halo)') +
        strokePath(`M${subjectX + left} 650V500`, '#0d2c38', 9) +
        circle(subjectX + left, 484, 20, '#fff3c4'),
    ),
  ].join('');
};

const pool: Backdrop = (light, width, subjectX) => {
  const { land, deep, sun } = light;
  // The floats start 44 units apart, and one extra takes the rope past the right edge: a width of
  // 1000 gives 24, the last at 1012.
  const drawLaneRope = (y: number) =>
    Array.from({ length: Math.ceil(width / 44) + 1 }, (_, index) =>
      limb({ x: index * 44, y }, 9, { x: index * 44 + 20, y }, 9, index % 2 ? '#fbf1dc' : '#f2795c'),
    ).join('');
  return [
    `<defs>${linearGradient('water', mixColours(land[0], sun, 0.2), land[1], land[2])}${radialGradient('halo', sun, 0.5)}</defs>`,
    rect(0, 0, width, HEIGHT, 'url(#water)'),
    circle(subjectX + 260, 80, 620, 'url(#halo)'),
    ...[110, 780].map(drawLaneRope),
    faded(0.35, ripples(width, 130, '#ffffff')),
    faded(0.12, rect(0, 400, width, 90, deep)),
  ].join('');
};

/**
 * The leaves grow from 960 and 980, below the bottom edge at 900, so the point where they meet
 * stays out of the picture. The upright one is 420 * 1.6 = 672 units long and ends at 288.
 */
const portraitWall: Backdrop = ({ land, deep, sun, sky: [top] }, width, subjectX) =>
  [
    `<defs>${radialGradient('halo', sun, 0.5)}${linearGradient('wall', top, land[1])}</defs>`,
    rect(0, 0, width, HEIGHT, 'url(#wall)'),
    circle(subjectX, 420, 390, mixColours(top, sun, 0.35)),
    placedAt(
      subjectX - 390,
      960,
      1.6,
      ...[-30, 0, 26].map((angle) =>
        rotated(angle, fillPath('M0 0C-60 -140 -50 -300 0 -420C50 -300 60 -140 0 0Z', mixColours(land[2], deep, 0.2))),
      ),
    ),
    placedAt(
      subjectX + 400,
      980,
      1.5,
      mirrored(
        ...[-34, -4, 24].map((angle) =>
          rotated(angle, fillPath('M0 0C-60 -140 -50 -300 0 -420C50 -300 60 -140 0 0Z', land[2])),
        ),
      ),
    ),
  ].join('');

/**
 * Several backdrops define the same ids, such as `wall`, `halo` and `water`, so an SVG document
 * should hold only one of them: a repeated id leads to its first definition.
 */
export const backdrops = {
  hills,
  woods,
  water,
  studio,
  gym,
  court,
  table,
  sauna,
  climbingWall,
  quay,
  pool,
  portraitWall,
};
