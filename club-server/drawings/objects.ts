import { at, box, type Drawing, disc, faint, limb, line, mix, oval, pick, shape, turned } from './shapes';

const CREAM = '#fbf1dc';
const CORAL = '#f2795c';
const AMBER = '#f5b94a';
const MINT = '#8fd3bd';
const GREEN = '#1e856c';
const DARK = '#12343a';

/** The club's animal, sitting on the origin. */
export const otter = (): Drawing => {
  const [fur, belly] = ['#8a5a3c', '#e9c9a0'];
  const ear = (x: number) => disc(x, -352, 24, fur) + disc(x, -350, 12, '#5f3b28');
  const whiskers = [-1, 1].flatMap((side) =>
    [-8, 6, 20].map((drop) => line(`M${side * 42} ${-268 + drop / 2}L${side * 108} ${-276 + drop}`, CREAM, 4)),
  );
  return [
    limb({ x: 60, y: -30 }, 34, { x: 190, y: -60 }, 12, mix(fur, DARK, 0.2)),
    limb({ x: -64, y: -160 }, 24, { x: -150, y: -290 }, 20, mix(fur, DARK, 0.12)),
    limb({ x: 0, y: -86 }, 92, { x: 0, y: -220 }, 64, fur),
    limb({ x: 0, y: -82 }, 62, { x: 0, y: -200 }, 42, belly),
    limb({ x: 64, y: -160 }, 24, { x: 150, y: -250 }, 20, fur),
    oval(-52, -6, 92, 40, fur),
    oval(52, -6, 92, 40, fur),
    ear(-70),
    ear(70),
    oval(0, -300, 196, 166, fur),
    shape('M-94 -330C-60 -352 60 -352 94 -330L96 -304C60 -326 -60 -326 -96 -304Z', CORAL),
    oval(0, -262, 112, 78, belly),
    disc(-40, -296, 9, DARK),
    disc(40, -296, 9, DARK),
    oval(0, -282, 38, 26, DARK),
    line('M0 -270V-256M-20 -254Q-10 -240 0 -254Q10 -240 20 -254', DARK, 5),
    ...whiskers,
  ].join('');
};

const otterFace = (colour: string): Drawing =>
  [
    disc(-26, -26, 12, colour),
    disc(26, -26, 12, colour),
    oval(0, 0, 76, 66, colour),
    disc(-13, -4, 4, DARK),
    disc(13, -4, 4, DARK),
    oval(0, 8, 15, 10, DARK),
    line('M-7 18Q0 24 7 18', DARK, 3),
  ].join('');

export const balloon = (x: number, y: number, colour: string): Drawing =>
  line(`M${x} ${y + 60}Q${x + 20} ${y + 150} ${x - 6} ${y + 240}`, CREAM, 3) +
  oval(x, y, 96, 118, colour) +
  faint(0.4, oval(x - 18, y - 24, 18, 34, '#ffffff'));

export const bike = (): Drawing =>
  [
    line('M-190 0H-60M90 0H210M-126 0L-70 -150M150 0L96 -190', DARK, 20),
    disc(120, -96, 88, mix(GREEN, DARK, 0.35)),
    disc(120, -96, 66, AMBER),
    disc(120, -96, 26, DARK),
    line('M-96 -270L-20 -100L96 -120L100 -300', CORAL, 22),
    line('M-20 -100L-80 -60', DARK, 12),
    disc(-20, -100, 34, DARK),
    limb({ x: -140, y: -282 }, 15, { x: -56, y: -278 }, 9, DARK),
    line('M98 -290L112 -336L166 -346', DARK, 15),
  ].join('');

const plates = (side: number) =>
  [0, 1, 2]
    .map((index) =>
      box(
        side * (196 + index * 26) - 11,
        -(70 - index * 15),
        22,
        2 * (70 - index * 15),
        pick([CORAL, AMBER, MINT], index),
        8,
      ),
    )
    .join('');
export const barbell = (): Drawing => box(-290, -7, 580, 14, '#dfe8e8', 7) + plates(1) + plates(-1);

export const dumbbell = (colour = CORAL): Drawing =>
  box(-60, -9, 120, 18, '#dfe8e8', 9) +
  [-92, 60].map((left) => box(left, -38, 32, 76, colour, 10)).join('') +
  [-108, 92].map((left) => box(left, -26, 16, 52, mix(colour, DARK, 0.25), 6)).join('');

export const kettlebell = (colour: string): Drawing =>
  line('M-30 -104C-40 -170 40 -170 30 -104', mix(colour, DARK, 0.3), 18) +
  disc(0, -62, 62, colour) +
  box(-40, -14, 80, 14, mix(colour, DARK, 0.3), 6) +
  faint(0.3, oval(-22, -84, 26, 40, '#ffffff'));

export const boxingBag = (): Drawing =>
  [
    line('M0 -900V-430M-34 -380L0 -440L34 -380', '#c9d6d6', 7),
    box(-62, -390, 124, 330, CORAL, 34),
    box(-62, -300, 124, 26, CREAM),
    box(-62, -150, 124, 26, CREAM),
    faint(0.18, box(20, -390, 42, 330, DARK, 20)),
  ].join('');

export const glove = (x: number, y: number): Drawing =>
  disc(x, y, 30, AMBER) + disc(x - 12, y - 20, 15, mix(AMBER, DARK, 0.12));

export const racket = (): Drawing =>
  [
    line('M0 0V-110', DARK, 12),
    line('M0 0V-46', CORAL, 16),
    faint(
      0.8,
      line('M-30 -196V-130M-10 -210V-118M10 -210V-118M30 -196V-130M-42 -180H42M-46 -160H46M-40 -140H40', CREAM, 2.5),
    ),
    '<ellipse cx="0" cy="-164" rx="46" ry="56" fill="none" stroke="#f5b94a" stroke-width="9"/>',
  ].join('');

export const shuttlecock = (): Drawing =>
  shape('M-10 0L-34 -62H34L10 0Z', CREAM) +
  line('M-12 -8L-20 -60M0 -8V-60M12 -8L20 -60', '#c9d6d6', 3) +
  disc(0, 4, 14, CORAL);

export const mat = (colour: string, width = 560): Drawing =>
  shape(`M${-width / 2} 0H${width / 2}L${width / 2 - 50} -38H${50 - width / 2}Z`, colour) +
  box(-width / 2, 0, width, 12, mix(colour, DARK, 0.3), 4);

export const rolledMat = (colour: string): Drawing =>
  box(-190, -92, 380, 92, colour, 46) +
  disc(190 - 46, -46, 46, mix(colour, '#ffffff', 0.25)) +
  '<circle cx="144" cy="-46" r="27" fill="none" stroke="#12343a" stroke-width="5" opacity=".35"/>' +
  disc(144, -46, 9, mix(colour, DARK, 0.4)) +
  [-110, 40].map((left) => box(left, -96, 22, 100, CREAM, 5)).join('');

export const bench = (): Drawing =>
  line('M-200 0L-150 -150M200 0L150 -150M-200 0L150 -150M200 0L-150 -150', '#c9a074', 14) +
  box(-270, -186, 540, 40, CREAM, 18) +
  box(-270, -158, 540, 16, mix(CREAM, DARK, 0.2), 8);

export const boat = (): Drawing =>
  [
    shape('M-330 -70H330C290 30 230 60 150 60H-170C-250 60 -300 20 -330 -70Z', CORAL),
    shape('M-330 -70H330L320 -44H-320Z', CREAM),
    faint(0.35, oval(0, 66, 640, 34, DARK)),
  ].join('');

export const bucket = (): Drawing =>
  [
    line('M40 -120L120 -250', '#b8733a', 14),
    line('M-66 -118C-66 -210 66 -210 66 -118', '#5b4636', 8),
    shape('M-76 -122H76L60 0H-60Z', '#d9a066'),
    line('M-71 -88H71M-64 -32H64', '#5b4636', 9),
    line('M-26 -118L-20 -4M26 -118L20 -4', '#b8733a', 4),
  ].join('');

/** Hot stones in a basket, and what becomes of the water on them. */
export const stove = (): Drawing =>
  [
    ...[-60, 0, 60].map((x, index) =>
      faint(0.4, line(`M${x} ${-250 - (index % 2) * 40}q-36 -44 0 -84t0 -84`, CREAM, 15)),
    ),
    ...[-66, -22, 24, 66, -44, 2, 46].map((x, index) =>
      oval(x, index < 4 ? -190 : -214, 56, 44, mix(DARK, CREAM, 0.3 + (index % 3) * 0.1)),
    ),
    box(-100, -190, 200, 190, DARK, 16),
    box(-62, -140, 124, 84, CORAL, 12),
    shape('M-40 -60C-50 -100 -20 -96 -14 -126C16 -110 40 -90 34 -60Z', AMBER),
  ].join('');

export const tent = (): Drawing =>
  [
    shape('M-230 0L-20 -270L90 0Z', AMBER),
    shape('M-20 -270L250 -40L210 0H90Z', mix(AMBER, CORAL, 0.55)),
    shape('M-110 0L-20 -270L30 0Z', mix(DARK, AMBER, 0.12)),
    shape('M-20 -270L30 0H90Z', CREAM),
    line('M-230 0L-290 20M230 -24L300 16', CREAM, 4),
  ].join('');

export const fire = (): Drawing =>
  shape('M0 0C-50 -10 -50 -60 -16 -90C-14 -70 0 -70 4 -120C50 -80 56 -20 0 0Z', CORAL) +
  shape('M0 0C-26 -8 -24 -40 2 -62C26 -40 28 -8 0 0Z', '#ffe3a3') +
  line('M-50 4L50 -8M-50 -8L50 4', '#6b4a36', 14);

export const lantern = (): Drawing =>
  [
    disc(0, 60, 190, 'url(#halo)'),
    line('M-22 6C-22 -22 22 -22 22 6', CREAM, 5),
    box(-34, 4, 68, 12, CORAL, 4),
    box(-28, 16, 56, 74, '#ffe9a8', 8),
    line('M0 18V88', CORAL, 4),
    box(-34, 88, 68, 12, CORAL, 4),
  ].join('');

export const pancakes = (): Drawing =>
  [
    oval(0, 6, 560, 76, CREAM),
    oval(0, -4, 460, 50, '#e3d6bd'),
    ...[0, 1, 2, 3, 4].map(
      (index) =>
        box(-190 + (index % 2) * 14, -44 - index * 40, 366, 42, '#b8733a', 21) +
        oval(-7 + (index % 2) * 14, -44 - index * 40, 352, 44, '#eab566'),
    ),
    shape(
      'M-130 -216C-60 -246 80 -240 130 -210C140 -180 110 -170 104 -130C98 -104 76 -110 74 -140C70 -176 40 -176 20 -168C4 -158 6 -110 -14 -110C-34 -112 -26 -160 -50 -172C-80 -182 -110 -186 -130 -216Z',
      '#c4552d',
    ),
    box(-36, -256, 72, 40, '#ffe9a8', 8),
    ...[-96, 100, 70].map((x, index) => disc(x, -232 - index * 6, 19, index % 2 ? '#3b5b92' : '#c1343f')),
  ].join('');

export const clubCard = (colour: string, mark = ''): Drawing =>
  [
    faint(0.25, box(-214, -118, 440, 268, DARK, 30)),
    box(-220, -134, 440, 268, colour, 30),
    `<clipPath id="card"><rect x="-220" y="-134" width="440" height="268" rx="30"/></clipPath>`,
    `<g clip-path="url(#card)">${faint(0.22, disc(160, 130, 210, '#ffffff'), disc(190, 150, 130, '#ffffff'))}</g>`,
    at(-142, -52, 1.1, otterFace(CREAM)),
    line('M-180 66H-40M-180 96H-90', CREAM, 11),
    mark,
  ].join('');

/** Ten places for stamps, some of them taken. */
export const stamps = (taken: number): Drawing =>
  Array.from({ length: 10 }, (_, index) =>
    disc(-34 + (index % 5) * 52, -68 + Math.floor(index / 5) * 56, 18, index < taken ? AMBER : '#5c8078'),
  ).join('');

export const gift = (colour: string): Drawing =>
  [
    box(-170, -220, 340, 220, colour, 14),
    box(-190, -272, 380, 70, mix(colour, '#ffffff', 0.18), 14),
    box(-30, -272, 60, 272, AMBER),
    shape('M0 -272C-40 -380 -170 -370 -150 -300C-140 -268 -50 -268 0 -272Z', AMBER),
    shape('M0 -272C40 -380 170 -370 150 -300C140 -268 50 -268 0 -272Z', mix(AMBER, DARK, 0.12)),
    disc(0, -276, 24, mix(AMBER, '#ffffff', 0.3)),
  ].join('');

export const towels = (): Drawing =>
  [CORAL, CREAM, MINT]
    .map(
      (colour, index) =>
        box(-180 + index * 12, -78 - index * 76, 360 - index * 24, 72, colour, 34) +
        faint(0.25, line(`M${-140 + index * 12} ${-42 - index * 76}H${130 - index * 12}`, DARK, 5)),
    )
    .join('');

export const bottle = (colour: string): Drawing =>
  [
    box(-34, -372, 68, 50, DARK, 12),
    box(-22, -400, 44, 36, CORAL, 10),
    box(-66, -330, 132, 330, colour, 36),
    box(-66, -210, 132, 92, CREAM),
    at(0, -162, 0.85, otterFace(mix(colour, DARK, 0.2))),
    faint(0.35, box(-50, -306, 18, 270, '#ffffff', 9)),
  ].join('');

export const drink = (): Drawing =>
  [
    line('M30 -240L84 -390L130 -400', CORAL, 12),
    faint(0.4, shape('M-96 -300H96L70 0H-70Z', '#ffffff')),
    shape('M-88 -230H88L68 -8H-68Z', AMBER),
    faint(0.33, disc(-24, -190, 20, '#ffffff'), disc(30, -140, 24, '#ffffff'), disc(-14, -80, 18, '#ffffff')),
    disc(-92, -296, 54, CORAL),
    disc(-92, -296, 40, '#ffd9a0'),
    line('M-92 -336V-256M-132 -296H-52M-120 -324L-64 -268M-64 -324L-120 -268', CORAL, 4),
  ].join('');

export const key = (): Drawing =>
  turned(
    -28,
    '<circle cx="-120" cy="-110" r="66" fill="none" stroke="#f5b94a" stroke-width="36"/>',
    box(-64, -128, 300, 36, AMBER, 10),
    box(150, -100, 30, 62, AMBER, 6),
    box(200, -100, 30, 46, AMBER, 6),
    box(-330, -150, 130, 80, CORAL, 22),
    disc(-222, -110, 11, DARK),
  );

export const phone = (): Drawing =>
  [
    box(-120, -430, 240, 430, DARK, 38),
    box(-106, -416, 212, 402, '#12493f', 28),
    at(0, -310, 1.25, otterFace(CREAM)),
    box(-78, -214, 156, 52, GREEN, 26),
    faint(0.2, box(-78, -146, 156, 26, '#ffffff', 13), box(-78, -106, 110, 26, '#ffffff', 13)),
  ].join('');

export const socks = (): Drawing => {
  const sock = (colour: string) =>
    [
      shape('M-50 -330H50V-130C50 -100 150 -90 150 -40C150 0 120 0 90 0H-10C-50 0 -50 -40 -50 -80Z', colour),
      box(-56, -340, 112, 46, CREAM, 14),
      shape('M-50 -240H50V-212H-50ZM-50 -180H50V-152H-50Z', CREAM),
      shape('M104 -84C150 -70 150 -40 150 -40C150 0 120 0 90 0C84 -40 90 -60 104 -84Z', CREAM),
    ].join('');
  return at(-90, 0, 0.95, sock(mix(CORAL, DARK, 0.2))) + at(40, 16, 1, sock(CORAL));
};

export const signpost = (): Drawing =>
  [
    box(-11, -440, 22, 440, '#8a5f42', 6),
    shape('M-150 -420H120L160 -380L120 -340H-150Z', AMBER),
    shape('M150 -310H-110L-150 -270L-110 -230H150Z', CORAL),
    line('M-100 -380H70M-60 -270H100', CREAM, 12),
  ].join('');

export const bubble = (colour: string, mark: string): Drawing =>
  shape(
    'M-120 -160H120Q150 -160 150 -130V-30Q150 0 120 0H20L-40 56V0H-120Q-150 0 -150 -30V-130Q-150 -160 -120 -160Z',
    colour,
  ) + mark;
export const questionMark = line('M-26 -104C-26 -140 30 -140 28 -104C26 -80 0 -82 0 -56M0 -28V-26', CREAM, 15);
export const lightBulb = disc(0, -92, 34, CREAM) + box(-15, -62, 30, 34, CREAM, 6);

/** The house of a club, between apple trees. */
export const clubHouse = (): Drawing =>
  [
    box(-290, -300, 580, 300, CREAM),
    shape('M-330 -290L0 -470L330 -290Z', GREEN),
    box(-70, -170, 140, 170, '#12493f', 70),
    line('M0 -160V0', CREAM, 5),
    ...[-230, 130].map(
      (left) =>
        box(left, -220, 100, 110, '#ffe3a3', 50) +
        line(`M${left + 50} -216V-112M${left + 4} -164H${left + 96}`, CREAM, 7),
    ),
    at(0, -340, 1.15, otterFace(CREAM)),
  ].join('');

export const apples = (x: number, ground: number, scale: number): Drawing =>
  at(
    x,
    ground,
    scale,
    ...[
      [-70, -190],
      [-30, -150],
      [40, -190],
      [80, -160],
      [-6, -250],
      [30, -270],
      [-40, -240],
    ].map(([left = 0, top = 0]) => disc(left, top, 12, '#d9414a')),
  );
