/*
 * Builds the props of the pictures, from a balloon to the club house, as strings of SVG code made
 * with the helpers of `./shapes`. Each string is a fragment in its own coordinates, where negative
 * y is up and standing things such as the stove and the gift have their base at y = 0. A caller
 * puts it in place by wrapping it in a group that moves, scales or turns it. SVG paints in
 * document order, so the order of the parts decides what covers what. The card, the bottle, the
 * phone and the club house share one small otter face.
 */
import {
  circle,
  type Drawing,
  ellipse,
  faded,
  fillPath,
  limb,
  mixColours,
  pickColour,
  placedAt,
  rect,
  rotated,
  strokePath,
} from './shapes';

/**
 * Palette colours need the six-digit `#rrggbb` form: `mixColours` cuts off the first character and
 * reads the rest as pairs of hex digits.
 */
const CREAM = '#fbf1dc';
const CORAL = '#f2795c';
/**
 * The rings in `racket` and `key` are raw SVG with this value written out, so a new amber has to
 * go there too.
 */
const AMBER = '#f5b94a';
const MINT = '#8fd3bd';
const GREEN = '#1e856c';
/**
 * `rolledMat` repeats this value in its raw circle.
 */
const DARK = '#12343a';

/** The club's mascot, sitting on the origin. */
export const otter = (): Drawing => {
  const [fur, belly] = ['#8a5a3c', '#e9c9a0'];
  // The ears must come before the head in the list below, because the head's ellipse covers their
  // lower part.
  const ear = (x: number) => circle(x, -352, 24, fur) + circle(x, -350, 12, '#5f3b28');
  // `side` flips x, and `drop` counts half at the inner end, so the whiskers fan out: on the
  // right, drops of -8 and 20 start at y = -272 and -258 but end at -284 and -256.
  const whiskers = [-1, 1].flatMap((side) =>
    [-8, 6, 20].map((drop) => strokePath(`M${side * 42} ${-268 + drop / 2}L${side * 108} ${-276 + drop}`, CREAM, 4)),
  );
  // Goes from back to front. The first two limbs are mixed with DARK, so they recede behind the
  // body, and the coral band has to follow the head but precede the muzzle and the eyes.
  return [
    limb({ x: 60, y: -30 }, 34, { x: 190, y: -60 }, 12, mixColours(fur, DARK, 0.2)),
    limb({ x: -64, y: -160 }, 24, { x: -150, y: -290 }, 20, mixColours(fur, DARK, 0.12)),
    limb({ x: 0, y: -86 }, 92, { x: 0, y: -220 }, 64, fur),
    limb({ x: 0, y: -82 }, 62, { x: 0, y: -200 }, 42, belly),
    limb({ x: 64, y: -160 }, 24, { x: 150, y: -250 }, 20, fur),
    ellipse(-52, -6, 92, 40, fur),
    ellipse(52, -6, 92, 40, fur),
    ear(-70),
    ear(70),
    ellipse(0, -300, 196, 166, fur),
    fillPath('M-94 -330C-60 -352 60 -352 94 -330L96 -304C60 -326 -60 -326 -96 -304Z', CORAL),
    ellipse(0, -262, 112, 78, belly),
    circle(-40, -296, 9, DARK),
    circle(40, -296, 9, DARK),
    ellipse(0, -282, 38, 26, DARK),
    strokePath('M0 -270V-256M-20 -254Q-10 -240 0 -254Q10 -240 20 -254', DARK, 5),
    ...whiskers,
  ].join('');
};

/**
 * The face is centred on the origin and 76 wide, so `placedAt` can scale it in place: at 1.25 it
 * becomes 95 wide. The colour applies to the ears and the head, while the eyes, nose and mouth
 * stay DARK.
 */
const otterFace = (colour: string): Drawing =>
  [
    circle(-26, -26, 12, colour),
    circle(26, -26, 12, colour),
    ellipse(0, 0, 76, 66, colour),
    circle(-13, -4, 4, DARK),
    circle(13, -4, 4, DARK),
    ellipse(0, 8, 15, 10, DARK),
    strokePath('M-7 18Q0 24 7 18', DARK, 3),
  ].join('');

/**
 * The point (x, y) is the centre of the balloon, not the end of its string. The string starts at y
 * + 60, one unit below the ellipse, and ends at y + 240.
 */
export const balloon = (x: number, y: number, colour: string): Drawing =>
  strokePath(`M${x} ${y + 60}Q${x + 20} ${y + 150} ${x - 6} ${y + 240}`, CREAM, 3) +
  ellipse(x, y, 96, 118, colour) +
  faded(0.4, ellipse(x - 18, y - 24, 18, 34, '#ffffff'));

/**
 * The wheel is three filled circles of shrinking radius, which show as rings only because the
 * largest comes first. Its lower edge is at -96 + 88 = -8, just above the feet of the frame.
 */
export const bike = (): Drawing =>
  [
    strokePath('M-190 0H-60M90 0H210M-126 0L-70 -150M150 0L96 -190', DARK, 20),
    circle(120, -96, 88, mixColours(GREEN, DARK, 0.35)),
    circle(120, -96, 66, AMBER),
    circle(120, -96, 26, DARK),
    strokePath('M-96 -270L-20 -100L96 -120L100 -300', CORAL, 22),
    strokePath('M-20 -100L-80 -60', DARK, 12),
    circle(-20, -100, 34, DARK),
    limb({ x: -140, y: -282 }, 15, { x: -56, y: -278 }, 9, DARK),
    strokePath('M98 -290L112 -336L166 -346', DARK, 15),
  ].join('');

/**
 * `side` is 1 or -1 and mirrors the centre of each plate; subtracting 11, half the width, then
 * gives the left edge. For side -1 and index 1, the centre is -222, so the plate starts at x =
 * -233 and is 110 high, from y = -55 to 55.
 */
const plates = (side: number) =>
  [0, 1, 2]
    .map((index) =>
      rect(
        side * (196 + index * 26) - 11,
        -(70 - index * 15),
        22,
        2 * (70 - index * 15),
        pickColour([CORAL, AMBER, MINT], index),
        8,
      ),
    )
    .join('');
/**
 * The origin is the middle of the bar, so the largest plates reach 70 below it. To rest the
 * barbell on a floor, place it 70 higher.
 */
export const barbell = (): Drawing => rect(-290, -7, 580, 14, '#dfe8e8', 7) + plates(1) + plates(-1);

/**
 * Both lists hold left edges, not centres, which is why they look uneven. The inner weights cover
 * -92 to -60 and 60 to 92, the outer ones -108 to -92 and 92 to 108.
 */
export const dumbbell = (colour = CORAL): Drawing =>
  rect(-60, -9, 120, 18, '#dfe8e8', 9) +
  [-92, 60].map((left) => rect(left, -38, 32, 76, colour, 10)).join('') +
  [-108, 92].map((left) => rect(left, -26, 16, 52, mixColours(colour, DARK, 0.25), 6)).join('');

/**
 * The handle comes first, so the ball hides its two ends. The ball's centre is one radius above
 * the ground, so it touches y = 0.
 */
export const kettlebell = (colour: string): Drawing =>
  strokePath('M-30 -104C-40 -170 40 -170 30 -104', mixColours(colour, DARK, 0.3), 18) +
  circle(0, -62, 62, colour) +
  rect(-40, -14, 80, 14, mixColours(colour, DARK, 0.3), 6) +
  faded(0.3, ellipse(-22, -84, 26, 40, '#ffffff'));

/**
 * This hangs instead of standing: the rope runs up to y = -900 and the bag ends at -60. The shade
 * comes last to darken the cream bands as well, and its right edge, 20 + 42, matches the bag's.
 */
export const boxingBag = (): Drawing =>
  [
    strokePath('M0 -900V-430M-34 -380L0 -440L34 -380', '#c9d6d6', 7),
    rect(-62, -390, 124, 330, CORAL, 34),
    rect(-62, -300, 124, 26, CREAM),
    rect(-62, -150, 124, 26, CREAM),
    faded(0.18, rect(20, -390, 42, 330, DARK, 20)),
  ].join('');

/**
 * The point (x, y) is the centre of the large circle. The small one stays up and to the left of
 * it, so a glove for the other side has to be mirrored.
 */
export const glove = (x: number, y: number): Drawing =>
  circle(x, y, 30, AMBER) + circle(x - 12, y - 20, 15, mixColours(AMBER, DARK, 0.12));

/**
 * The origin is the lower end of the grip. The frame is raw SVG because `ellipse` can only fill,
 * and it follows the strings to cover the ends of the horizontal ones.
 */
export const racket = (): Drawing =>
  [
    strokePath('M0 0V-110', DARK, 12),
    strokePath('M0 0V-46', CORAL, 16),
    faded(
      0.8,
      strokePath(
        'M-30 -196V-130M-10 -210V-118M10 -210V-118M30 -196V-130M-42 -180H42M-46 -160H46M-40 -140H40',
        CREAM,
        2.5,
      ),
    ),
    '<ellipse cx="0" cy="-164" rx="46" ry="56" fill="none" stroke="#f5b94a" stroke-width="9"/>',
  ].join('');

/**
 * The feathers point up from the origin, and the coral circle comes last to cover their narrow
 * end.
 */
export const shuttlecock = (): Drawing =>
  fillPath('M-10 0L-34 -62H34L10 0Z', CREAM) +
  strokePath('M-12 -8L-20 -60M0 -8V-60M12 -8L20 -60', '#c9d6d6', 3) +
  circle(0, 4, 14, CORAL);

/**
 * The back edge is 50 shorter on either side: a width of 560 gives a front edge from -280 to 280
 * and a back edge from -230 to 230. The width must stay above 100, or the back edge shrinks to
 * nothing and then crosses over. The mat's thickness lies below y = 0.
 */
export const mat = (colour: string, width = 560): Drawing =>
  fillPath(`M${-width / 2} 0H${width / 2}L${width / 2 - 50} -38H${50 - width / 2}Z`, colour) +
  rect(-width / 2, 0, width, 12, mixColours(colour, DARK, 0.3), 4);

/**
 * The corner of 46 is half the height, so the ends are half circles, and the lighter circle at 190
 * - 46 = 144 fits the right one exactly. The two inner circles repeat that 144, so a new length
 * must change them too.
 */
export const rolledMat = (colour: string): Drawing =>
  rect(-190, -92, 380, 92, colour, 46) +
  circle(190 - 46, -46, 46, mixColours(colour, '#ffffff', 0.25)) +
  '<circle cx="144" cy="-46" r="27" fill="none" stroke="#12343a" stroke-width="5" opacity=".35"/>' +
  circle(144, -46, 9, mixColours(colour, DARK, 0.4)) +
  [-110, 40].map((left) => rect(left, -96, 22, 100, CREAM, 5)).join('');

/**
 * The legs reach up to y = -150 and the seat down to -146, so the seat has to come later to cover
 * the joints. Its top is at y = -186.
 */
export const bench = (): Drawing =>
  strokePath('M-200 0L-150 -150M200 0L150 -150M-200 0L150 -150M200 0L-150 -150', '#c9a074', 14) +
  rect(-270, -186, 540, 40, CREAM, 18) +
  rect(-270, -158, 540, 16, mixColours(CREAM, DARK, 0.2), 8);

/**
 * The hull reaches 60 below the origin. The faint ellipse comes last and covers y = 49 to 83, so
 * it darkens the bottom of the hull as well as what lies under it.
 */
export const boat = (): Drawing =>
  [
    fillPath('M-330 -70H330C290 30 230 60 150 60H-170C-250 60 -300 20 -330 -70Z', CORAL),
    fillPath('M-330 -70H330L320 -44H-320Z', CREAM),
    faded(0.35, ellipse(0, 66, 640, 34, DARK)),
  ].join('');

/**
 * The stick and the handle start just below the rim at y = -122, so the body must follow them to
 * hide their ends.
 */
export const bucket = (): Drawing =>
  [
    strokePath('M40 -120L120 -250', '#b8733a', 14),
    strokePath('M-66 -118C-66 -210 66 -210 66 -118', '#5b4636', 8),
    fillPath('M-76 -122H76L60 0H-60Z', '#d9a066'),
    strokePath('M-71 -88H71M-64 -32H64', '#5b4636', 9),
    strokePath('M-26 -118L-20 -4M26 -118L20 -4', '#b8733a', 4),
  ].join('');

/** The stove of a sauna, with hot stones and steam. */
export const stove = (): Drawing =>
  [
    ...[-60, 0, 60].map((x, index) =>
      faded(0.4, strokePath(`M${x} ${-250 - (index % 2) * 40}q-36 -44 0 -84t0 -84`, CREAM, 15)),
    ),
    ...[-66, -22, 24, 66, -44, 2, 46].map((x, index) =>
      ellipse(x, index < 4 ? -190 : -214, 56, 44, mixColours(DARK, CREAM, 0.3 + (index % 3) * 0.1)),
    ),
    rect(-100, -190, 200, 190, DARK, 16),
    rect(-62, -140, 124, 84, CORAL, 12),
    fillPath('M-40 -60C-50 -100 -20 -96 -14 -126C16 -110 40 -90 34 -60Z', AMBER),
  ].join('');

/**
 * The panels share the top at (-20, -270). The dark opening and the cream flap lie over the two
 * sides and meet at x = 30, so moving the top means changing all four paths.
 */
export const tent = (): Drawing =>
  [
    fillPath('M-230 0L-20 -270L90 0Z', AMBER),
    fillPath('M-20 -270L250 -40L210 0H90Z', mixColours(AMBER, CORAL, 0.55)),
    fillPath('M-110 0L-20 -270L30 0Z', mixColours(DARK, AMBER, 0.12)),
    fillPath('M-20 -270L30 0H90Z', CREAM),
    strokePath('M-230 0L-290 20M230 -24L300 16', CREAM, 4),
  ].join('');

/**
 * The small flame must follow the large one, and the crossed logs come last to cover the foot of
 * both.
 */
export const fire = (): Drawing =>
  fillPath('M0 0C-50 -10 -50 -60 -16 -90C-14 -70 0 -70 4 -120C50 -80 56 -20 0 0Z', CORAL) +
  fillPath('M0 0C-26 -8 -24 -40 2 -62C26 -40 28 -8 0 0Z', '#ffe3a3') +
  strokePath('M-50 4L50 -8M-50 -8L50 4', '#6b4a36', 14);

/**
 * The handle is at the origin and the rest hangs down to y = 100, so the lantern can be placed at
 * a hand. The glow needs a gradient with the id `halo` in the same SVG, or its circle has no fill.
 */
export const lantern = (): Drawing =>
  [
    circle(0, 60, 190, 'url(#halo)'),
    strokePath('M-22 6C-22 -22 22 -22 22 6', CREAM, 5),
    rect(-34, 4, 68, 12, CORAL, 4),
    rect(-28, 16, 56, 74, '#ffe9a8', 8),
    strokePath('M0 18V88', CORAL, 4),
    rect(-34, 88, 68, 12, CORAL, 4),
  ].join('');

/**
 * The pancakes go from bottom to top, 40 apart and 42 high, so they overlap by 2, and odd ones
 * shift 14 to the right. The highest surface is at -44 - 4 * 40 = -204. The syrup, butter and
 * berries have fixed heights to match, so another pancake means moving them up by 40.
 */
export const pancakes = (): Drawing =>
  [
    ellipse(0, 6, 560, 76, CREAM),
    ellipse(0, -4, 460, 50, '#e3d6bd'),
    ...[0, 1, 2, 3, 4].map(
      (index) =>
        rect(-190 + (index % 2) * 14, -44 - index * 40, 366, 42, '#b8733a', 21) +
        ellipse(-7 + (index % 2) * 14, -44 - index * 40, 352, 44, '#eab566'),
    ),
    fillPath(
      'M-130 -216C-60 -246 80 -240 130 -210C140 -180 110 -170 104 -130C98 -104 76 -110 74 -140C70 -176 40 -176 20 -168C4 -158 6 -110 -14 -110C-34 -112 -26 -160 -50 -172C-80 -182 -110 -186 -130 -216Z',
      '#c4552d',
    ),
    rect(-36, -256, 72, 40, '#ffe9a8', 8),
    ...[-96, 100, 70].map((x, index) => circle(x, -232 - index * 6, 19, index % 2 ? '#3b5b92' : '#c1343f')),
  ].join('');

/**
 * The origin is the centre of the card. The clip path keeps the large pale circles inside the
 * rounded corners; its id is fixed, which works for several cards in one SVG as long as they share
 * this size. `mark` is inserted as it is, on top and unclipped, so it must be SVG code in the
 * card's coordinates. The fields of `stamps` fit: their centres run from x = -34 to 174.
 */
export const clubCard = (colour: string, mark = ''): Drawing =>
  [
    faded(0.25, rect(-214, -118, 440, 268, DARK, 30)),
    rect(-220, -134, 440, 268, colour, 30),
    `<clipPath id="card"><rect x="-220" y="-134" width="440" height="268" rx="30"/></clipPath>`,
    `<g clip-path="url(#card)">${faded(0.22, circle(160, 130, 210, '#ffffff'), circle(190, 150, 130, '#ffffff'))}</g>`,
    placedAt(-142, -52, 1.1, otterFace(CREAM)),
    strokePath('M-180 66H-40M-180 96H-90', CREAM, 11),
    mark,
  ].join('');

/** The ten fields of a stamp card, of which the first `stampCount` are stamped. */
export const stamps = (stampCount: number): Drawing =>
  Array.from({ length: 10 }, (_, index) =>
    circle(-34 + (index % 5) * 52, -68 + Math.floor(index / 5) * 56, 18, index < stampCount ? AMBER : '#5c8078'),
  ).join('');

/**
 * The lid overlaps the box by 18 and juts out 20 on either side. The ribbon has to follow both,
 * and the knot covers the point where the loops of the bow meet.
 */
export const gift = (colour: string): Drawing =>
  [
    rect(-170, -220, 340, 220, colour, 14),
    rect(-190, -272, 380, 70, mixColours(colour, '#ffffff', 0.18), 14),
    rect(-30, -272, 60, 272, AMBER),
    fillPath('M0 -272C-40 -380 -170 -370 -150 -300C-140 -268 -50 -268 0 -272Z', AMBER),
    fillPath('M0 -272C40 -380 170 -370 150 -300C140 -268 50 -268 0 -272Z', mixColours(AMBER, DARK, 0.12)),
    circle(0, -276, 24, mixColours(AMBER, '#ffffff', 0.3)),
  ].join('');

/**
 * The first colour is at the bottom. Each further towel is 24 narrower and 76 higher, which leaves
 * a gap of 4 above its height of 72: the third starts at x = -156 and y = -230 and is 312 wide.
 */
export const towels = (): Drawing =>
  [CORAL, CREAM, MINT]
    .map(
      (colour, index) =>
        rect(-180 + index * 12, -78 - index * 76, 360 - index * 24, 72, colour, 34) +
        faded(0.25, strokePath(`M${-140 + index * 12} ${-42 - index * 76}H${130 - index * 12}`, DARK, 5)),
    )
    .join('');

/**
 * The body overlaps the neck by 8 and hides its lower corners. The highlight comes last, so it
 * runs across the label too.
 */
export const bottle = (colour: string): Drawing =>
  [
    rect(-34, -372, 68, 50, DARK, 12),
    rect(-22, -400, 44, 36, CORAL, 10),
    rect(-66, -330, 132, 330, colour, 36),
    rect(-66, -210, 132, 92, CREAM),
    placedAt(0, -162, 0.85, otterFace(mixColours(colour, DARK, 0.2))),
    faded(0.35, rect(-50, -306, 18, 270, '#ffffff', 9)),
  ].join('');

/**
 * The straw comes before the glass, so it shows through the pale fill. The fruit slice is centred
 * near the left corner of the rim and needs to come after the glass.
 */
export const drink = (): Drawing =>
  [
    strokePath('M30 -240L84 -390L130 -400', CORAL, 12),
    faded(0.4, fillPath('M-96 -300H96L70 0H-70Z', '#ffffff')),
    fillPath('M-88 -230H88L68 -8H-68Z', AMBER),
    faded(0.33, circle(-24, -190, 20, '#ffffff'), circle(30, -140, 24, '#ffffff'), circle(-14, -80, 18, '#ffffff')),
    circle(-92, -296, 54, CORAL),
    circle(-92, -296, 40, '#ffd9a0'),
    strokePath('M-92 -336V-256M-132 -296H-52M-120 -324L-64 -268M-64 -324L-120 -268', CORAL, 4),
  ].join('');

/**
 * The parts are laid out as a level key, and the rotation then lifts the right end. It turns about
 * the origin, not the key's middle, so a new angle also moves the key.
 */
export const key = (): Drawing =>
  rotated(
    -28,
    '<circle cx="-120" cy="-110" r="66" fill="none" stroke="#f5b94a" stroke-width="36"/>',
    rect(-64, -128, 300, 36, AMBER, 10),
    rect(150, -100, 30, 62, AMBER, 6),
    rect(200, -100, 30, 46, AMBER, 6),
    rect(-330, -150, 130, 80, CORAL, 22),
    circle(-222, -110, 11, DARK),
  );

/**
 * The screen leaves a border of 14 on all four sides of the case; change both rectangles together.
 */
export const phone = (): Drawing =>
  [
    rect(-120, -430, 240, 430, DARK, 38),
    rect(-106, -416, 212, 402, '#12493f', 28),
    placedAt(0, -310, 1.25, otterFace(CREAM)),
    rect(-78, -214, 156, 52, GREEN, 26),
    faded(0.2, rect(-78, -146, 156, 26, '#ffffff', 13), rect(-78, -106, 110, 26, '#ffffff', 13)),
  ].join('');

export const socks = (): Drawing => {
  // Both socks share this shape, with the foot pointing right and the sole at y = 0. The stripes
  // and the toe follow the base, since they lie on top of it.
  const sock = (colour: string) =>
    [
      fillPath('M-50 -330H50V-130C50 -100 150 -90 150 -40C150 0 120 0 90 0H-10C-50 0 -50 -40 -50 -80Z', colour),
      rect(-56, -340, 112, 46, CREAM, 14),
      fillPath('M-50 -240H50V-212H-50ZM-50 -180H50V-152H-50Z', CREAM),
      fillPath('M104 -84C150 -70 150 -40 150 -40C150 0 120 0 90 0C84 -40 90 -60 104 -84Z', CREAM),
    ].join('');
  // The darker sock is drawn first, slightly smaller and 16 higher, so it appears to lie behind
  // the other one.
  return placedAt(-90, 0, 0.95, sock(mixColours(CORAL, DARK, 0.2))) + placedAt(40, 16, 1, sock(CORAL));
};

/**
 * The boards point in opposite directions, with their tips at x = 160 and x = -150. Both follow
 * the post to cover it.
 */
export const signpost = (): Drawing =>
  [
    rect(-11, -440, 22, 440, '#8a5f42', 6),
    fillPath('M-150 -420H120L160 -380L120 -340H-150Z', AMBER),
    fillPath('M150 -310H-110L-150 -270L-110 -230H150Z', CORAL),
    strokePath('M-100 -380H70M-60 -270H100', CREAM, 12),
  ].join('');

/**
 * The box spans x = -150 to 150 and y = -160 to 0, and only the tail goes lower. `mark` uses the
 * same coordinates, so its middle belongs near (0, -80).
 */
export const bubble = (colour: string, mark: string): Drawing =>
  fillPath(
    'M-120 -160H120Q150 -160 150 -130V-30Q150 0 120 0H20L-40 56V0H-120Q-150 0 -150 -30V-130Q-150 -160 -120 -160Z',
    colour,
  ) + mark;
/**
 * The last stroke is just 2 long, but its round ends turn it into the dot.
 */
export const questionMark = strokePath('M-26 -104C-26 -140 30 -140 28 -104C26 -80 0 -82 0 -56M0 -28V-26', CREAM, 15);
/**
 * The base overlaps the bulb by 4, so no gap shows. The whole spans y = -126 to -28, around the
 * middle of a `bubble`.
 */
export const lightBulb = circle(0, -92, 34, CREAM) + rect(-15, -62, 30, 34, CREAM, 6);

/** The building of the club, with its mascot on the gable. */
export const clubHouse = (): Drawing =>
  [
    rect(-290, -300, 580, 300, CREAM),
    fillPath('M-330 -290L0 -470L330 -290Z', GREEN),
    rect(-70, -170, 140, 170, '#12493f', 70),
    strokePath('M0 -160V0', CREAM, 5),
    ...[-230, 130].map(
      (left) =>
        rect(left, -220, 100, 110, '#ffe3a3', 50) +
        strokePath(`M${left + 50} -216V-112M${left + 4} -164H${left + 96}`, CREAM, 7),
    ),
    placedAt(0, -340, 1.15, otterFace(CREAM)),
  ].join('');

/**
 * The offsets count from the point (x, ground) and grow with `scale`: at (400, 700) and 0.5, the
 * first apple is at (365, 605) with a radius of 6.
 */
export const apples = (x: number, ground: number, scale: number): Drawing =>
  placedAt(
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
    ].map(([left = 0, top = 0]) => circle(left, top, 12, '#d9414a')),
  );
