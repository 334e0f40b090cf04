import {
  at,
  blend,
  box,
  type Colours,
  type Drawing,
  disc,
  faint,
  glow,
  limb,
  line,
  mirrored,
  mix,
  oval,
  pick,
  shape,
  turned,
} from './shapes';

/** The light of a place: the sky from top to bottom, what shines, and the land from far to near. */
export type Light = { sky: [string, string]; sun: string; land: [string, string, string]; deep: string };

export const lights = {
  day: { sky: ['#8fd8c8', '#f4f3d6'], sun: '#fffbe6', land: ['#84c9b1', '#43a287', '#1e856c'], deep: '#0f4a3f' },
  dawn: { sky: ['#f79d6e', '#fde6b5'], sun: '#fff6d8', land: ['#e58a70', '#4c9583', '#1b7160'], deep: '#0f443b' },
  dusk: { sky: ['#34507c', '#f59a80'], sun: '#ffe0a8', land: ['#7c6a94', '#35637a', '#18505a'], deep: '#0d2c38' },
  night: { sky: ['#0d1d3a', '#2d6480'], sun: '#fdf1c9', land: ['#234d68', '#173a50', '#102a3c'], deep: '#0a1a28' },
  sea: { sky: ['#7fd0d8', '#fdf0d3'], sun: '#fffbe6', land: ['#7fc0c0', '#2f94a0', '#16707f'], deep: '#0c4250' },
  snow: { sky: ['#7db4d6', '#f3e9ea'], sun: '#fffdf2', land: ['#c3dcea', '#e6f1f6', '#f8fbfc'], deep: '#1d4f6b' },
} satisfies Record<string, Light>;

/** Height of every picture in its own units; the width follows from its sides. */
export const HEIGHT = 900;
export const GROUND = 770;

export type Place = (light: Light, width: number, x: number) => Drawing;

const sky = ({ sky: colours, sun }: Light, width: number) =>
  `<defs>${blend('sky', ...colours)}${glow('halo', sun)}</defs>${box(0, 0, width, HEIGHT, 'url(#sky)')}`;

const sunAt = ({ sun }: Light, x: number, y: number, radius: number) =>
  disc(x, y, radius * 3.4, 'url(#halo)') + disc(x, y, radius, sun);

const cloud = (x: number, y: number, scale: number) =>
  faint(
    0.55,
    at(
      x,
      y,
      scale,
      limb({ x: 0, y: 0 }, 24, { x: 190, y: 0 }, 20, '#ffffff'),
      disc(70, -18, 36, '#ffffff'),
      disc(116, -10, 28, '#ffffff'),
    ),
  );

export const leafyTree = (x: number, ground: number, scale: number, leaves: string, wood = '#6b4a36') =>
  at(
    x,
    ground,
    scale,
    limb({ x: 0, y: 0 }, 12, { x: 0, y: -150 }, 7, wood),
    line('M0 -90L34 -140M0 -110L-30 -156', wood, 8),
    disc(-44, -176, 62, leaves),
    disc(46, -172, 58, mix(leaves, '#0f443b', 0.12)),
    disc(0, -232, 70, mix(leaves, '#fff6d8', 0.12)),
  );

export const fir = (x: number, ground: number, scale: number, colour: string) =>
  at(x, ground, scale, box(-7, -30, 14, 34, '#4a382e'), shape('M0 -250L58 -130H30L78 -24H-78L-30 -130H-58Z', colour));

const hill = (width: number, start: number, peak: number, end: number, fill: string) =>
  shape(
    `M0 ${start}C${width * 0.25} ${peak} ${width * 0.45} ${peak} ${width * 0.62} ${(peak + end) / 2}S${width * 0.9} ${end - 20} ${width} ${end}V${HEIGHT}H0Z`,
    fill,
  );

const hills: Place = (light, width, x) => {
  const { land, deep } = light;
  const trees = [0.04, 0.13, 0.78, 0.88, 0.97].map((share, index) =>
    leafyTree(
      width * share,
      690 + (index % 2) * 26,
      0.8 + (index % 3) * 0.22,
      mix(land[1], deep, 0.15 + (index % 2) * 0.2),
    ),
  );
  return [
    sky(light, width),
    sunAt(light, x + 190, 230, 92),
    cloud(width * 0.06, 170, 1),
    cloud(width * 0.74, 120, 1.2),
    hill(width, 560, 400, 520, land[0]),
    hill(width, 600, 640, 560, land[1]),
    ...trees,
    hill(width, 700, 740, 690, land[2]),
  ].join('');
};

const woods: Place = (light, width, x) => {
  const { land, deep } = light;
  const row = (count: number, ground: number, scale: number, colour: string) =>
    Array.from({ length: count }, (_, index) =>
      fir(((index + 0.4) * width) / count, ground + (index % 3) * 14, scale + (index % 2) * 0.25, colour),
    ).join('');
  return [
    sky(light, width),
    sunAt(light, x + 170, 210, 74),
    ...[0.08, 0.17, 0.3, 0.55, 0.68, 0.8, 0.93].map((share, index) =>
      disc(width * share, 60 + ((index * 83) % 210), 3.5, light.sun),
    ),
    hill(width, 520, 380, 560, land[0]),
    row(11, 650, 0.7, land[1]),
    hill(width, 620, 660, 600, mix(land[1], deep, 0.3)),
    row(6, 730, 1.1, mix(land[2], deep, 0.4)),
    hill(width, 730, 750, 720, land[2]),
  ].join('');
};

const ripples = (width: number, top: number, colour: string) =>
  Array.from({ length: 13 }, (_, index) => {
    const [x, y] = [((index * 397) % 1000) * (width / 1000), top + 26 + index * ((HEIGHT - top) / 13)];
    return line(`M${Math.round(x)} ${Math.round(y)}h${70 + ((index * 61) % 110)}`, colour, 7);
  }).join('');

const water: Place = (light, width, x) => {
  const { land, deep, sun } = light;
  return [
    sky(light, width),
    sunAt(light, x + 180, 300, 100),
    cloud(width * 0.7, 130, 1.2),
    cloud(width * 0.03, 210, 0.9),
    shape(`M0 520L${width * 0.12} 400L${width * 0.22} 470L${width * 0.34} 360L${width * 0.52} 520Z`, land[0]),
    shape(`M${width * 0.6} 520L${width * 0.76} 390L${width * 0.86} 450L${width} 370V520Z`, mix(land[0], land[1], 0.35)),
    `<defs>${blend('water', land[1], land[2])}</defs>`,
    box(0, 516, width, HEIGHT, 'url(#water)'),
    faint(0.5, ripples(width, 520, mix(sun, land[1], 0.25))),
    faint(0.25, oval(x, HEIGHT, width * 0.9, 160, deep)),
  ].join('');
};

const plant = (x: number, ground: number, scale: number, leaf: string) =>
  at(
    x,
    ground,
    scale,
    ...[-62, -34, -8, 18, 44, 70].map((angle, index) =>
      turned(
        angle,
        shape(
          `M0 -70C-34 -130 -26 -${210 + (index % 3) * 30} 0 -${250 + (index % 3) * 34}C26 -${210 + (index % 3) * 30} 34 -130 0 -70Z`,
          mix(leaf, '#fff6d8', (index % 3) * 0.12),
        ),
      ),
    ),
    shape('M-46 -84H46L36 0H-36Z', '#f2795c'),
    box(-52, -96, 104, 20, '#d9614a', 6),
  );

const floor = (width: number, light: Light, colour: string) =>
  [
    `<defs>${blend('floor', mix(colour, light.sun, 0.12), mix(colour, light.deep, 0.35))}</defs>`,
    box(0, 660, width, 240, 'url(#floor)'),
    ...[-0.5, -0.2, 0.1, 0.4, 0.7, 1, 1.3, 1.6].map((share) =>
      faint(0.2, line(`M${width * (0.5 + (share - 0.5) * 0.75)} 660L${width * share} 900`, light.deep, 4)),
    ),
  ].join('');

/** A room with tall windows, the morning or the evening behind them. */
const studio: Place = (light, width, x) => {
  const { land, deep, sun } = light;
  const wall = mix(deep, land[2], 0.5);
  const pane = (left: number) =>
    [
      box(left, 90, 300, 480, mix(deep, '#000000', 0.15), 150),
      `<clipPath id="pane${Math.round(left)}"><rect x="${left + 14}" y="104" width="272" height="452" rx="136"/></clipPath>`,
      `<g clip-path="url(#pane${Math.round(left)})">`,
      box(left, 90, 300, 480, 'url(#sky)'),
      disc(left + 190, 250, 150, 'url(#halo)'),
      disc(left + 190, 250, 46, sun),
      oval(left + 60, 560, 420, 240, land[0]),
      oval(left + 250, 590, 420, 220, land[1]),
      '</g>',
      line(`M${left + 150} 100V556M${left + 14} 330H${left + 286}`, mix(deep, '#000000', 0.15), 8),
    ].join('');
  const first = x - 150;
  const panes = [first - 760, first - 380, first, first + 380, first + 760, first + 1140].filter(
    (left) => left > -300 && left < width,
  );
  return [
    `<defs>${blend('sky', ...light.sky)}${glow('halo', sun)}${blend('wall', mix(wall, deep, 0.3), wall)}</defs>`,
    box(0, 0, width, HEIGHT, 'url(#wall)'),
    ...panes.map(pane),
    floor(width, light, '#d8a26c'),
    ...panes.map((left) => faint(0.2, shape(`M${left + 20} 660H${left + 280}L${left + 180} 900H${left - 160}Z`, sun))),
    box(0, 644, width, 18, mix(deep, '#000000', 0.2)),
    plant(x + 420, 716, 1, land[1]),
    plant(x - 450, 716, 0.9, land[2]),
  ].join('');
};

const dumbbell = (colour: string) =>
  box(-42, -7, 84, 14, '#c9d6d6', 7) + [-58, 34].map((left) => box(left, -26, 24, 52, colour, 8)).join('');

/** Weights along the wall, below a broad stripe in the club's colour. */
const gym: Place = (light, width, x) => {
  const { land, deep, sun } = light;
  const wall = mix(deep, '#22343c', 0.5);
  return [
    `<defs>${glow('halo', sun, 0.55)}${blend('wall', mix(wall, '#000000', 0.2), mix(wall, land[2], 0.35))}</defs>`,
    box(0, 0, width, HEIGHT, 'url(#wall)'),
    shape(`M${x - 560} 660L${x - 40} 0H${x + 240}L${x - 280} 660Z`, land[2]),
    shape(`M${x - 200} 660L${x + 320} 0H${x + 400}L${x - 120} 660Z`, '#f5b94a'),
    disc(x, 300, 460, 'url(#halo)'),
    ...[-640, -320, 0, 320, 640, 960].map(
      (left) =>
        line(`M${x + left + 60} 0V70`, '#0b1f24', 6) +
        shape(`M${x + left + 14} 108C${x + left + 14} 50 ${x + left + 106} 50 ${x + left + 106} 108Z`, '#fbf1dc'),
    ),
    floor(width, light, '#5b7f83'),
    ...[-720, -420, 300, 600, 900].flatMap((left) => [
      box(x + left, 470, 250, 12, '#0b1f24', 4),
      box(x + left, 572, 250, 12, '#0b1f24', 4),
      box(x + left + 12, 440, 12, 236, '#0b1f24'),
      box(x + left + 226, 440, 12, 236, '#0b1f24'),
      ...[0, 1].flatMap((row) =>
        [0, 1].map((column) =>
          at(x + left + 78 + column * 98, 448 + row * 102, 0.75, dumbbell(row === column ? '#f2795c' : '#8fd3bd')),
        ),
      ),
    ]),
  ].join('');
};

const court: Place = (light, width, x) => {
  const { land, deep, sun } = light;
  return [
    `<defs>${glow('halo', sun, 0.5)}${blend('wall', deep, mix(deep, land[1], 0.55))}${blend('ground', land[1], land[2])}</defs>`,
    box(0, 0, width, HEIGHT, 'url(#wall)'),
    ...[-700, -350, 0, 350, 700, 1050].map(
      (left) => faint(0.9, box(x + left - 80, 60, 200, 16, sun, 8)) + disc(x + left + 20, 70, 240, 'url(#halo)'),
    ),
    box(0, 560, width, 340, 'url(#ground)'),
    line(`M0 600H${width}M${x - 620} 900L${x - 330} 600M${x + 760} 900L${x + 470} 600M0 800H${width}`, '#fbf1dc', 8),
    faint(
      0.85,
      Array.from({ length: Math.ceil(width / 40) }, (_, index) => line(`M${index * 40} 430V560`, '#dfeee8', 2)).join(
        '',
      ),
      line(`M0 462H${width}M0 496H${width}M0 530H${width}`, '#dfeee8', 2),
    ),
    box(0, 418, width, 20, '#fbf1dc'),
  ].join('');
};

/** Where things lie for the eye: a table before leaves. */
const table: Place = (light, width, x) => {
  const { land, deep, sun } = light;
  const leaves = (side: number) =>
    [-70, -40, -12, 18].map((angle, index) =>
      turned(
        side * angle,
        shape(
          'M0 0C-60 -140 -50 -300 0 -420C50 -300 60 -140 0 0Z',
          mix(land[index % 2 ? 1 : 2], deep, 0.15 + 0.12 * (index % 3)),
        ),
      ),
    );
  return [
    `<defs>${glow('halo', sun, 0.75)}${blend('wall', mix(land[2], deep, 0.35), land[1])}</defs>`,
    box(0, 0, width, HEIGHT, 'url(#wall)'),
    at(x - 440, 720, 1.2, ...leaves(1)),
    at(x + 470, 720, 1.3, ...leaves(-1)),
    at(width - 60, 740, 1.1, ...leaves(1)),
    disc(x, 430, 520, 'url(#halo)'),
    oval(x, 830, Math.max(width * 1.7, 1600), 330, '#e9c9a0'),
    oval(x, 850, Math.max(width * 1.7, 1600), 330, '#d8a877'),
    faint(0.2, oval(x, 730, 520, 56, deep)),
  ].join('');
};

/** Planks from the floor to the ceiling. */
const sauna: Place = ({ sun, deep }, width, x) => {
  const wood = '#b9754a';
  const planks = Array.from({ length: 14 }, (_, index) =>
    box(0, index * 66, width, 63, mix(wood, deep, 0.3 - (index % 3) * 0.05), 3),
  );
  return [
    `<defs>${glow('halo', sun)}</defs>`,
    box(0, 0, width, HEIGHT, mix(wood, deep, 0.65)),
    ...planks,
    disc(x, 330, 520, 'url(#halo)'),
  ].join('');
};

const climbingWall: Place = (light, width, x) => {
  const { land, deep } = light;
  const holds: Colours = ['#f2795c', '#f5b94a', '#fbf1dc', '#8fd3bd'];
  return [
    `<defs>${blend('wall', land[1], mix(land[2], deep, 0.3))}</defs>`,
    box(0, 0, width, HEIGHT, 'url(#wall)'),
    shape(`M${x + 260} 0L${x + 420} 420L${x + 240} 900H${width}V0Z`, mix(land[2], deep, 0.45)),
    shape(`M0 0H${x - 330}L${x - 420} 380L${x - 300} 900H0Z`, mix(land[1], '#ffffff', 0.14)),
    ...Array.from({ length: 46 }, (_, index) => {
      const [left, top] = [((index * 617) % 1000) * (width / 1000), 40 + ((index * 353) % 840)];
      return at(
        left,
        top,
        0.7 + (index % 3) * 0.2,
        turned(
          index * 47,
          shape('M-26 0C-26 -22 10 -26 22 -10C34 6 12 22 -6 18C-18 18 -26 12 -26 0Z', pick(holds, index)),
        ),
      );
    }),
  ].join('');
};

const house = (left: number, width: number, height: number, colour: string, light: Light, base: number) => {
  const windows = [0, 1, 2].flatMap((row) =>
    [0.16, 0.6].map((share) =>
      box(
        left + width * share,
        base - height + 40 + row * 84,
        width * 0.24,
        50,
        row === 1 ? '#ffe3a3' : mix(light.deep, colour, 0.3),
        4,
      ),
    ),
  );
  return [
    box(left, base - height, width, height, colour),
    shape(
      `M${left - 8} ${base - height}L${left + width / 2} ${base - height - 90}L${left + width + 8} ${base - height}Z`,
      mix(colour, light.deep, 0.5),
    ),
    ...windows,
  ].join('');
};

/** Houses by the water, the lamps lit. */
const quay: Place = (light, width, x) => {
  const colours: Colours = ['#f2795c', '#f5b94a', '#1e856c', '#fbf1dc', '#c1666b', '#8fd3bd', '#e98a67'];
  const count = Math.ceil(width / 170) + 2;
  const first = x - Math.ceil(x / 170) * 170 - 85;
  return [
    sky(light, width),
    sunAt(light, x + 230, 170, 60),
    ...Array.from({ length: count }, (_, index) =>
      house(first + index * 170, 162, 270 + ((index * 53) % 90), pick(colours, index), light, 640),
    ),
    `<defs>${blend('water', light.land[1], light.deep)}</defs>`,
    box(0, 640, width, 34, mix('#8a7a6c', light.deep, 0.3)),
    box(0, 674, width, 230, 'url(#water)'),
    faint(0.55, ripples(width, 690, '#ffe3a3')),
    ...[-560, -280, 0, 280, 560, 840].map(
      (left) =>
        disc(x + left, 478, 110, 'url(#halo)') +
        line(`M${x + left} 650V500`, '#0d2c38', 9) +
        disc(x + left, 484, 20, '#fff3c4'),
    ),
  ].join('');
};

const pool: Place = (light, width, x) => {
  const { land, deep, sun } = light;
  const rope = (y: number) =>
    Array.from({ length: Math.ceil(width / 44) + 1 }, (_, index) =>
      limb({ x: index * 44, y }, 9, { x: index * 44 + 20, y }, 9, index % 2 ? '#fbf1dc' : '#f2795c'),
    ).join('');
  return [
    `<defs>${blend('water', mix(land[0], sun, 0.2), land[1], land[2])}${glow('halo', sun, 0.5)}</defs>`,
    box(0, 0, width, HEIGHT, 'url(#water)'),
    disc(x + 260, 80, 620, 'url(#halo)'),
    ...[110, 780].map(rope),
    faint(0.35, ripples(width, 130, '#ffffff')),
    faint(0.12, box(0, 400, width, 90, deep)),
  ].join('');
};

/** A wall in one colour, for a face before it. */
const portraitWall: Place = ({ land, deep, sun, sky: [top] }, width, x) =>
  [
    `<defs>${glow('halo', sun, 0.5)}${blend('wall', top, land[1])}</defs>`,
    box(0, 0, width, HEIGHT, 'url(#wall)'),
    disc(x, 420, 390, mix(top, sun, 0.35)),
    at(
      x - 390,
      960,
      1.6,
      ...[-30, 0, 26].map((angle) =>
        turned(angle, shape('M0 0C-60 -140 -50 -300 0 -420C50 -300 60 -140 0 0Z', mix(land[2], deep, 0.2))),
      ),
    ),
    at(
      x + 400,
      980,
      1.5,
      mirrored(
        ...[-34, -4, 24].map((angle) =>
          turned(angle, shape('M0 0C-60 -140 -50 -300 0 -420C50 -300 60 -140 0 0Z', land[2])),
        ),
      ),
    ),
  ].join('');

export const places = { hills, woods, water, studio, gym, court, table, sauna, climbingWall, quay, pool, portraitWall };
