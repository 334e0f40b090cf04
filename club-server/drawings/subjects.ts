/*
 * Composes the pictures' subjects by concatenating drawings, which are strings: whatever comes
 * later in a sum or list is painted over what came before, so the order of the parts decides what
 * is in front. `placePerson` measures from the feet and `placeObject` from the object's own
 * origin, while the helpers for special poses position their parts themselves. A larger y is lower
 * in the picture. The finished drawings are collected in `subjects`, which is built once, when the
 * module loads.
 */
import { GROUND_Y, HEIGHT, leafyTree } from './backdrops';
import * as objects from './objects';
import { drawPerson, type Person, type Pose, people } from './people';
import { poses } from './poses';
import {
  circle,
  type Drawing,
  ellipse,
  faded,
  fillPath,
  limb,
  mixColours,
  placedAt,
  rect,
  rotated,
  strokePath,
} from './shapes';

/**
 * Default for `placePerson`. A figure's origin lies 252 units above its feet, so at this scale it
 * is placed 252 × 1.2 = 302.4 units above the ground. The offset grows with the size, so resizing
 * a person keeps the feet in place. A negative `lift` moves the feet below the ground line.
 */
const PERSON_SCALE = 1.2;
/** Draws a person whose feet are on the ground, or `lift` units above it. */
const placePerson = (person: Person, pose: Pose, { x = 0, lift = 0, size = PERSON_SCALE, ground = GROUND_Y } = {}) =>
  placedAt(x, ground - lift - 252 * size, size, drawPerson(person, pose));
/**
 * Belongs before the figure that casts it, or it would darken the figure. In `allClasses`, the
 * third shadow deliberately follows the two people at the back, because it lies in front of them.
 * `y` is a position in the picture, not an offset from the ground.
 */
const shadow = (width: number, x = 0, y = GROUND_Y + 6) => faded(0.22, ellipse(x, y, width, 34, '#0b2226'));
/**
 * Unlike `placePerson`, this adds no offset for feet: `y` is where the object's own origin goes.
 * The drawing is rotated before it is placed, so `angle` doesn't change the meaning of `x` and
 * `y`.
 */
const placeObject = (drawing: Drawing, { x = 0, y = GROUND_Y, size = 1, angle = 0 } = {}) =>
  placedAt(x, y, size, angle ? rotated(angle, drawing) : drawing);

/**
 * These records are shared by all pictures. A picture that needs other clothes or a held object
 * spreads the person into a new object, so the change stays in that picture.
 */
const { greta, milo, olive, anna, bo, ravi, sven } = people;

/** Draws a person who sits cross-legged on the ground. */
const drawLotusPose = (person: Person, size = 1.35): Drawing => {
  // With folded legs, the origin is only 44 units above the ground before scaling, instead of 252.
  // At the default size that is 44 × 1.35 = 59.4 units.
  const y = GROUND_Y - 44 * size;
  // A slightly lighter tone, so that the crossed shins stand out against the thighs.
  const shin = mixColours(person.legs, '#ffffff', 0.06);
  // The thighs come first, the shins cross over them, and the skin-coloured feet lie on top. The
  // second shin covers the first where they meet in the middle. Left and right mirror each other
  // around x = 0, so change both sides together.
  const folded = [
    limb({ x: -26, y: 0 }, 40, { x: -132, y: 18 }, 28, person.legs),
    limb({ x: 26, y: 0 }, 40, { x: 132, y: 18 }, 28, person.legs),
    limb({ x: 130, y: 20 }, 26, { x: 6, y: 36 }, 15, shin),
    limb({ x: -130, y: 20 }, 26, { x: -6, y: 34 }, 15, shin),
    limb({ x: 28, y: 36 }, 13, { x: 58, y: 30 }, 10, person.skin),
    limb({ x: -28, y: 36 }, 13, { x: -58, y: 30 }, 10, person.skin),
  ].join('');
  // Shares the coordinates of the folded legs, so both move and scale together.
  const upperBody = drawPerson(person, poses.sit);
  // The body comes after the legs, so that it covers the inner ends of the thighs.
  return placedAt(0, y, size, folded, upperBody);
};

/**
 * The rider is painted over the bike. Standing at this size would take an offset of 252 × 1.12 ≈
 * 282, so 356 raises the rider about 74 units. Changing the size of the bike or the rider means
 * adjusting the rider's position by hand.
 */
const drawCyclist = (person: Person): Drawing =>
  shadow(520) +
  placeObject(objects.bike(), { size: 1.15 }) +
  placedAt(-112, GROUND_Y - 356, 1.12, drawPerson(person, poses.ride));

/**
 * Built from separate limbs instead of a pose. The translucent water comes after the body, so that
 * the body shows through it, and the white foam and drops come last. Coordinates are scaled by 1.5
 * around y = 450: the hand at (168, -76) ends up at (252, 336).
 */
const drawSwimmer = (person: Person): Drawing =>
  placedAt(
    0,
    450,
    1.5,
    faded(0.5, strokePath('M-330 26Q-290 10 -250 26T-170 26M-300 56Q-260 40 -220 56', '#ffffff', 9)),
    limb({ x: -40, y: 16 }, 34, { x: -230, y: 30 }, 14, person.skin),
    limb({ x: 70, y: 0 }, 38, { x: -60, y: 14 }, 34, person.top),
    limb({ x: 80, y: -8 }, 20, { x: 70, y: -104 }, 16, person.skin),
    limb({ x: 70, y: -104 }, 16, { x: 168, y: -76 }, 12, person.skin),
    ellipse(136, 6, 76, 70, person.skin),
    fillPath('M98 4C94 -50 176 -52 174 -4Z', '#f5b94a'),
    strokePath('M142 4H172', '#12343a', 12),
    faded(0.75, fillPath('M-310 58Q-180 16 -100 38T60 36T230 34Q310 52 240 78Q-40 104 -310 58Z', '#5fb5ad')),
    strokePath('M-120 40Q-60 24 0 40T120 40T220 36', '#ffffff', 7),
    circle(200, -20, 8, '#ffffff'),
    circle(222, 2, 5, '#ffffff'),
  );

/**
 * The layers go from back to front: far oar, rower, boat, near oar with its blade. The boat
 * therefore hides the lower part of the rower, and the oars lie on either side of him. The oars
 * use picture coordinates, so they don't follow if the rower or the boat is moved.
 */
const rower =
  strokePath('M-60 560L250 800', '#c9a074', 14) +
  placedAt(-60, 640, 1.25, drawPerson(milo, poses.row)) +
  placeObject(objects.boat(), { y: 730, size: 1.05 }) +
  strokePath('M86 560L300 810', '#e9c9a0', 14) +
  limb({ x: 286, y: 794 }, 15, { x: 330, y: 846 }, 24, '#e9c9a0');

/**
 * Olive stands behind the bench, so she is painted first, and then the bench and the lying sven
 * cover her. Her forearms are drawn once more at the end, because her hands must be on top of his
 * back. Those two limbs have fixed picture coordinates and must be adjusted whenever she or the
 * bench moves.
 */
const massage = [
  shadow(620),
  placedAt(30, GROUND_Y - 300, 1.15, drawPerson(olive, poses.rub)),
  placeObject(objects.bench(), { size: 1.15 }),
  placedAt(
    0,
    GROUND_Y - 238,
    1.15,
    limb({ x: -40, y: -6 }, 34, { x: -230, y: 4 }, 17, sven.skin),
    limb({ x: 110, y: -8 }, 36, { x: -40, y: -2 }, 34, sven.skin),
    limb({ x: 112, y: 4 }, 19, { x: 172, y: 22 }, 14, mixColours(sven.skin, '#12303a', 0.12)),
    ellipse(186, -8, 78, 68, sven.skin),
    fillPath('M160 -34C176 -62 232 -48 228 -4C214 -10 196 -10 186 -26Z', sven.hair),
    fillPath('M-170 -34C-120 -48 -60 -48 -14 -44V34H-170Z', '#8fd3bd'),
  ),
  limb({ x: -6, y: 452 }, 16, { x: 2, y: 506 }, 13, olive.skin),
  limb({ x: 104, y: 452 }, 16, { x: 92, y: 506 }, 13, olive.skin),
].join('');

/** Draws a person so large that only the head and the shoulders are visible. */
const drawBust = (person: Person): Drawing => placedAt(0, 1175, 3.7, drawPerson(person, poses.stand));

/**
 * At 0.72, a child is 60% of the default size. The lift of 30 keeps the feet off the ground during
 * the jump.
 */
const drawChild = (person: Person, x: number) => placePerson(person, poses.jump, { x, size: 0.72, lift: 30 });

/**
 * The legs have the colour of the water, and a patch in the same colour is painted over the lower
 * body, so that sven seems to stand in the hole in the ice. Keep all uses of that blue equal, or
 * the patch becomes visible.
 */
const winterSwimmer = [
  ellipse(0, 760, 620, 170, '#a9cfe2'),
  ellipse(0, 768, 570, 140, '#1d5f7d'),
  placedAt(0, 806, 1.35, drawPerson({ ...sven, top: sven.skin, legs: '#1d5f7d', sleeves: false }, poses.wave)),
  fillPath('M-90 744Q0 792 90 744V812H-90Z', '#1d5f7d'),
  strokePath('M-84 748Q0 790 84 748M-130 776Q0 836 130 776', '#a9cfe2', 7),
].join('');

/**
 * The outer placement raises the whole scene by 150 units. The parts inside still use `GROUND_Y`
 * as usual, so they stay aligned with the bench.
 */
const saunaGuest = placedAt(
  0,
  -150,
  1,
  rect(-1800, GROUND_Y - 24, 3600, 66, '#d9a066', 6),
  placeObject(objects.stove(), { x: 340, size: 1.15 }),
  placeObject(objects.bucket(), { x: -270, size: 1.2 }),
  drawLotusPose({ ...ravi, top: ravi.skin, legs: '#fbf1dc', sleeves: false }, 1.5),
);

/**
 * `x` is the right edge of the bag and `y` its top. For x = -120, the bag reaches from -176 to
 * -120, and the roll on top from -180 to -116, overlapping the bag by 10 units. The size is fixed,
 * whatever the wearer's scale.
 */
const drawBackpack = (x: number, y: number) =>
  rect(x - 56, y, 56, 120, '#f2795c', 24) + rect(x - 60, y - 22, 64, 32, '#f5b94a', 16);

/** The subjects of the pictures. They are drawn around x = 0, and most of them stand on the ground. */
export const subjects = {
  nobody: '',
  treePose:
    shadow(360) + placeObject(objects.mat('#f2795c', 420), { y: GROUND_Y + 12 }) + placePerson(greta, poses.tree),
  warrior:
    shadow(620) +
    placeObject(objects.mat('#f5b94a', 640), { y: GROUND_Y + 12 }) +
    placePerson(olive, poses.warrior, { lift: -60 }),
  stretch: shadow(360) + placeObject(objects.mat('#f5b94a', 460), { y: GROUND_Y + 12 }) + placePerson(anna, poses.lean),
  lotus: shadow(520) + placeObject(objects.mat('#f2795c', 560), { y: GROUND_Y + 12 }) + drawLotusPose(olive),
  cycling: drawCyclist(sven),
  dance: shadow(300) + shadow(200, 210) + placePerson(greta, poses.jump, { x: -70, lift: 40 }) + drawChild(anna, 190),
  allClasses:
    shadow(260, -230) +
    shadow(260, 230) +
    placePerson(sven, poses.cheer, { x: -240, size: 1 }) +
    placePerson(anna, poses.cheer, { x: 240, size: 1 }) +
    shadow(300, 0, GROUND_Y + 40) +
    placePerson(olive, poses.jump, { lift: 10, size: 1.25 }),
  boxing:
    shadow(280, -90) +
    placeObject(objects.boxingBag(), { x: 176, y: GROUND_Y - 60 }) +
    placePerson(milo, poses.punch, { x: -110 }) +
    objects.glove(104, GROUND_Y - 462) +
    objects.glove(16, GROUND_Y - 440),
  strength:
    shadow(420) +
    placePerson(milo, poses.press, { size: 1.15 }) +
    placeObject(objects.barbell(), { y: GROUND_Y - 588, size: 0.95 }),
  coach:
    shadow(260, -130) +
    shadow(260, 130) +
    placePerson(sven, poses.show, { x: -150 }) +
    placePerson({ ...anna, heldObject: placedAt(0, 0, 0.6, objects.dumbbell()) }, poses.curl, { x: 120 }),
  massage,
  badminton:
    shadow(380) +
    placePerson({ ...ravi, heldObject: rotated(28, objects.racket()) }, poses.smash, { x: -40, size: 1.1 }) +
    placeObject(objects.shuttlecock(), { x: 190, y: 170, size: 0.9, angle: 50 }),
  swimming: drawSwimmer(anna),
  rowing: rower,
  winterSwim: winterSwimmer,
  sauna: saunaGuest,
  running:
    shadow(300, -130) +
    shadow(300, 130) +
    placePerson(anna, poses.run, { x: -150, lift: -20, size: 1.05 }) +
    placePerson(milo, poses.run, { x: 120, lift: -10, size: 1.15 }),
  morningRun:
    shadow(300, -255) +
    shadow(300, -35) +
    placePerson(greta, poses.run, { x: -275, lift: -20, size: 1.05 }) +
    placePerson(sven, poses.run, { x: -45, lift: -10, size: 1.15 }),
  hiking:
    shadow(260, -100) +
    shadow(260, 150) +
    placePerson(greta, poses.walk, { x: -120, size: 1.05 }) +
    drawBackpack(-120, GROUND_Y - 430) +
    placePerson(ravi, poses.walk, { x: 130, size: 1.15 }) +
    drawBackpack(118, GROUND_Y - 470),
  lanternWalk: shadow(260, -60) + placePerson({ ...olive, heldObject: objects.lantern() }, poses.point, { x: -90 }),
  climbing:
    strokePath(`M-20 ${-HEIGHT}L10 460`, '#fbf1dc', 7) + placePerson(greta, poses.climb, { lift: 90, size: 1.2 }),
  pancakes: placeObject(objects.pancakes(), { y: 730, size: 1.15 }),
  camping:
    shadow(560, 0, 776) + placeObject(objects.tent(), { size: 1.25 }) + placeObject(objects.fire(), { x: 300, y: 800 }),
  quiz:
    shadow(260, -130) +
    shadow(260, 130) +
    placePerson(milo, poses.cheer, { x: -150, size: 1 }) +
    placePerson(greta, poses.curl, { x: 150, size: 1 }) +
    placeObject(objects.bubble('#f2795c', objects.questionMark), { x: -150, y: 210, size: 0.8 }) +
    placeObject(objects.bubble('#f5b94a', objects.lightBulb), { x: 150, y: 240, size: 0.8 }),
  openingWeek:
    shadow(420) +
    objects.balloon(-270, 330, '#f2795c') +
    objects.balloon(-200, 250, '#f5b94a') +
    objects.balloon(290, 300, '#8fd3bd') +
    placeObject(objects.otter(), { size: 1.45 }),
  card: placeObject(objects.clubCard('#c4552d'), { y: 430, angle: -8, size: 1.15 }),
  stampCard:
    placeObject(objects.clubCard('#c4552d'), { x: -24, y: 350, angle: -16 }) +
    placeObject(objects.clubCard('#12493f', objects.stamps(4)), { x: 10, y: 470, angle: 5, size: 1.1 }),
  friendsCards:
    placeObject(objects.clubCard('#f5b94a'), { x: -40, y: 340, angle: -14 }) +
    placeObject(objects.clubCard('#6d597a'), { x: 30, y: 490, angle: 8, size: 1.1 }),
  gift: shadow(460, 0, 760) + placeObject(objects.gift('#c4552d'), { y: 760, size: 1.3 }),
  houseRules:
    shadow(620, 0, 760) +
    placeObject(objects.towels(), { x: -110, y: 760 }) +
    placeObject(objects.bottle('#12493f'), { x: 170, y: 764 }) +
    placeObject(objects.dumbbell('#f5b94a'), { x: -60, y: 800, size: 0.9 }),
  clubHouse:
    shadow(700) +
    leafyTree(-390, GROUND_Y, 1.3, '#2f8f62') +
    objects.apples(-390, GROUND_Y, 1.3) +
    placeObject(objects.clubHouse(), { size: 1.05 }) +
    leafyTree(390, GROUND_Y + 10, 1.2, '#3d9c6b') +
    objects.apples(390, GROUND_Y + 10, 1.2),
  towels: shadow(460, 0, 760) + placeObject(objects.towels(), { y: 760, size: 1.3 }),
  key: shadow(420, 0, 760) + placeObject(objects.key(), { y: 620, size: 0.95 }),
  drink: shadow(300, 0, 760) + placeObject(objects.drink(), { y: 760, size: 1.25 }),
  phone: shadow(340, 0, 760) + placeObject(objects.phone(), { y: 764, size: 1.3 }),
  bottle: shadow(260, 0, 760) + placeObject(objects.bottle('#1e856c'), { y: 764, size: 1.4 }),
  socks: shadow(420, 0, 760) + placeObject(objects.socks(), { x: -20, y: 760, size: 1.25 }),
  signpost: shadow(200) + placeObject(objects.signpost(), { size: 1.35 }),
  rolledMat: shadow(460, 0, 764) + placeObject(objects.rolledMat('#f2795c'), { y: 764, size: 1.3 }),
  kettlebells:
    shadow(520, 0, 764) +
    placeObject(objects.kettlebell('#f5b94a'), { x: -120, y: 764, size: 1.7 }) +
    placeObject(objects.kettlebell('#f2795c'), { x: 130, y: 776, size: 2 }),
  greta: drawBust(greta),
  milo: drawBust(milo),
  olive: drawBust(olive),
  anna: drawBust(anna),
  bo: drawBust(bo) + [720, 800, 880].map((y) => circle(0, y, 13, '#f5b94a')).join(''),
} satisfies Record<string, Drawing>;
