import { GROUND, HEIGHT, leafyTree } from './backdrops';
import * as things from './objects';
import { drawPerson, type Person, type Pose, people } from './people';
import { poses } from './poses';
import { at, box, type Drawing, disc, faint, limb, line, mix, oval, shape, turned } from './shapes';

const SIZE = 1.2;
const person = (who: Person, pose: Pose, { x = 0, lift = 0, size = SIZE, ground = GROUND } = {}) =>
  at(x, ground - lift - 252 * size, size, drawPerson(who, pose));
const shadow = (width: number, x = 0, y = GROUND + 6) => faint(0.22, oval(x, y, width, 34, '#0b2226'));
const thing = (drawing: Drawing, { x = 0, y = GROUND, size = 1, turn = 0 } = {}) =>
  at(x, y, size, turn ? turned(turn, drawing) : drawing);

const { greta, milo, olive, anna, bo, ravi, sven } = people;

const lotus = (who: Person, size = 1.35): Drawing => {
  const y = GROUND - 44 * size;
  const shin = mix(who.legs, '#ffffff', 0.06);
  const folded = [
    limb({ x: -26, y: 0 }, 40, { x: -132, y: 18 }, 28, who.legs),
    limb({ x: 26, y: 0 }, 40, { x: 132, y: 18 }, 28, who.legs),
    limb({ x: 130, y: 20 }, 26, { x: 6, y: 36 }, 15, shin),
    limb({ x: -130, y: 20 }, 26, { x: -6, y: 34 }, 15, shin),
    limb({ x: 28, y: 36 }, 13, { x: 58, y: 30 }, 10, who.skin),
    limb({ x: -28, y: 36 }, 13, { x: -58, y: 30 }, 10, who.skin),
  ].join('');
  const upperBody = drawPerson(who, poses.sit);
  return at(0, y, size, folded, upperBody);
};

const cyclist = (who: Person): Drawing =>
  shadow(520) + thing(things.bike(), { size: 1.15 }) + at(-112, GROUND - 356, 1.12, drawPerson(who, poses.ride));

const swimmer = (who: Person): Drawing =>
  at(
    0,
    450,
    1.5,
    faint(0.5, line('M-330 26Q-290 10 -250 26T-170 26M-300 56Q-260 40 -220 56', '#ffffff', 9)),
    limb({ x: -40, y: 16 }, 34, { x: -230, y: 30 }, 14, who.skin),
    limb({ x: 70, y: 0 }, 38, { x: -60, y: 14 }, 34, who.top),
    limb({ x: 80, y: -8 }, 20, { x: 70, y: -104 }, 16, who.skin),
    limb({ x: 70, y: -104 }, 16, { x: 168, y: -76 }, 12, who.skin),
    oval(136, 6, 76, 70, who.skin),
    shape('M98 4C94 -50 176 -52 174 -4Z', '#f5b94a'),
    line('M142 4H172', '#12343a', 12),
    faint(0.75, shape('M-310 58Q-180 16 -100 38T60 36T230 34Q310 52 240 78Q-40 104 -310 58Z', '#5fb5ad')),
    line('M-120 40Q-60 24 0 40T120 40T220 36', '#ffffff', 7),
    disc(200, -20, 8, '#ffffff'),
    disc(222, 2, 5, '#ffffff'),
  );

const rower =
  line('M-60 560L250 800', '#c9a074', 14) +
  at(-60, 640, 1.25, drawPerson(milo, poses.row)) +
  thing(things.boat(), { y: 730, size: 1.05 }) +
  line('M86 560L300 810', '#e9c9a0', 14) +
  limb({ x: 286, y: 794 }, 15, { x: 330, y: 846 }, 24, '#e9c9a0');

const massage = [
  shadow(620),
  at(30, GROUND - 300, 1.15, drawPerson(olive, poses.rub)),
  thing(things.bench(), { size: 1.15 }),
  at(
    0,
    GROUND - 238,
    1.15,
    limb({ x: -40, y: -6 }, 34, { x: -230, y: 4 }, 17, sven.skin),
    limb({ x: 110, y: -8 }, 36, { x: -40, y: -2 }, 34, sven.skin),
    limb({ x: 112, y: 4 }, 19, { x: 172, y: 22 }, 14, mix(sven.skin, '#12303a', 0.12)),
    oval(186, -8, 78, 68, sven.skin),
    shape('M160 -34C176 -62 232 -48 228 -4C214 -10 196 -10 186 -26Z', sven.hair),
    shape('M-170 -34C-120 -48 -60 -48 -14 -44V34H-170Z', '#8fd3bd'),
  ),
  limb({ x: -6, y: 452 }, 16, { x: 2, y: 506 }, 13, olive.skin),
  limb({ x: 104, y: 452 }, 16, { x: 92, y: 506 }, 13, olive.skin),
].join('');

const bust = (who: Person): Drawing => at(0, 1175, 3.7, drawPerson(who, poses.stand));

const child = (who: Person, x: number) => person(who, poses.jump, { x, size: 0.72, lift: 30 });

const iceHole = [
  oval(0, 760, 620, 170, '#a9cfe2'),
  oval(0, 768, 570, 140, '#1d5f7d'),
  at(0, 806, 1.35, drawPerson({ ...sven, top: sven.skin, legs: '#1d5f7d', sleeves: false }, poses.wave)),
  shape('M-90 744Q0 792 90 744V812H-90Z', '#1d5f7d'),
  line('M-84 748Q0 790 84 748M-130 776Q0 836 130 776', '#a9cfe2', 7),
].join('');

const saunaGuest = at(
  0,
  -150,
  1,
  box(-1800, GROUND - 24, 3600, 66, '#d9a066', 6),
  thing(things.stove(), { x: 340, size: 1.15 }),
  thing(things.bucket(), { x: -270, size: 1.2 }),
  lotus({ ...ravi, top: ravi.skin, legs: '#fbf1dc', sleeves: false }, 1.5),
);

const backpack = (x: number, y: number) =>
  box(x - 56, y, 56, 120, '#f2795c', 24) + box(x - 60, y - 22, 64, 32, '#f5b94a', 16);

/** What a picture is about, drawn around x = 0, with its feet on the ground. */
export const subjects = {
  nobody: '',
  treePose: shadow(360) + thing(things.mat('#f2795c', 420), { y: GROUND + 12 }) + person(greta, poses.tree),
  warrior:
    shadow(620) + thing(things.mat('#f5b94a', 640), { y: GROUND + 12 }) + person(olive, poses.warrior, { lift: -60 }),
  stretch: shadow(360) + thing(things.mat('#f5b94a', 460), { y: GROUND + 12 }) + person(anna, poses.lean),
  lotus: shadow(520) + thing(things.mat('#f2795c', 560), { y: GROUND + 12 }) + lotus(olive),
  cycling: cyclist(sven),
  dance: shadow(300) + shadow(200, 210) + person(greta, poses.jump, { x: -70, lift: 40 }) + child(anna, 190),
  allClasses:
    shadow(260, -230) +
    shadow(260, 230) +
    person(sven, poses.cheer, { x: -240, size: 1 }) +
    person(anna, poses.cheer, { x: 240, size: 1 }) +
    shadow(300, 0, GROUND + 40) +
    person(olive, poses.jump, { lift: 10, size: 1.25 }),
  boxing:
    shadow(280, -90) +
    thing(things.boxingBag(), { x: 176, y: GROUND - 60 }) +
    person(milo, poses.punch, { x: -110 }) +
    things.glove(104, GROUND - 462) +
    things.glove(16, GROUND - 440),
  strength:
    shadow(420) + person(milo, poses.press, { size: 1.15 }) + thing(things.barbell(), { y: GROUND - 588, size: 0.95 }),
  coach:
    shadow(260, -130) +
    shadow(260, 130) +
    person(sven, poses.show, { x: -150 }) +
    person({ ...anna, holds: at(0, 0, 0.6, things.dumbbell()) }, poses.curl, { x: 120 }),
  massage,
  badminton:
    shadow(380) +
    person({ ...ravi, holds: turned(28, things.racket()) }, poses.smash, { x: -40, size: 1.1 }) +
    thing(things.shuttlecock(), { x: 190, y: 170, size: 0.9, turn: 50 }),
  swimming: swimmer(anna),
  rowing: rower,
  winterSwim: iceHole,
  sauna: saunaGuest,
  running:
    shadow(300, -130) +
    shadow(300, 130) +
    person(anna, poses.run, { x: -150, lift: -20, size: 1.05 }) +
    person(milo, poses.run, { x: 120, lift: -10, size: 1.15 }),
  morningRun:
    shadow(300, -255) +
    shadow(300, -35) +
    person(greta, poses.run, { x: -275, lift: -20, size: 1.05 }) +
    person(sven, poses.run, { x: -45, lift: -10, size: 1.15 }),
  hiking:
    shadow(260, -100) +
    shadow(260, 150) +
    person(greta, poses.walk, { x: -120, size: 1.05 }) +
    backpack(-120, GROUND - 430) +
    person(ravi, poses.walk, { x: 130, size: 1.15 }) +
    backpack(118, GROUND - 470),
  lanternWalk: shadow(260, -60) + person({ ...olive, holds: things.lantern() }, poses.point, { x: -90 }),
  climbing: line(`M-20 ${-HEIGHT}L10 460`, '#fbf1dc', 7) + person(greta, poses.climb, { lift: 90, size: 1.2 }),
  pancakes: thing(things.pancakes(), { y: 730, size: 1.15 }),
  camping: shadow(560, 0, 776) + thing(things.tent(), { size: 1.25 }) + thing(things.fire(), { x: 300, y: 800 }),
  quiz:
    shadow(260, -130) +
    shadow(260, 130) +
    person(milo, poses.cheer, { x: -150, size: 1 }) +
    person(greta, poses.curl, { x: 150, size: 1 }) +
    thing(things.bubble('#f2795c', things.questionMark), { x: -150, y: 210, size: 0.8 }) +
    thing(things.bubble('#f5b94a', things.lightBulb), { x: 150, y: 240, size: 0.8 }),
  openingWeek:
    shadow(420) +
    things.balloon(-270, 330, '#f2795c') +
    things.balloon(-200, 250, '#f5b94a') +
    things.balloon(290, 300, '#8fd3bd') +
    thing(things.otter(), { size: 1.45 }),
  card: thing(things.clubCard('#c4552d'), { y: 430, turn: -8, size: 1.15 }),
  stampCard:
    thing(things.clubCard('#c4552d'), { x: -24, y: 350, turn: -16 }) +
    thing(things.clubCard('#12493f', things.stamps(4)), { x: 10, y: 470, turn: 5, size: 1.1 }),
  friendsCards:
    thing(things.clubCard('#f5b94a'), { x: -40, y: 340, turn: -14 }) +
    thing(things.clubCard('#6d597a'), { x: 30, y: 490, turn: 8, size: 1.1 }),
  gift: shadow(460, 0, 760) + thing(things.gift('#c4552d'), { y: 760, size: 1.3 }),
  houseRules:
    shadow(620, 0, 760) +
    thing(things.towels(), { x: -110, y: 760 }) +
    thing(things.bottle('#12493f'), { x: 170, y: 764 }) +
    thing(things.dumbbell('#f5b94a'), { x: -60, y: 800, size: 0.9 }),
  clubHouse:
    shadow(700) +
    leafyTree(-390, GROUND, 1.3, '#2f8f62') +
    things.apples(-390, GROUND, 1.3) +
    thing(things.clubHouse(), { size: 1.05 }) +
    leafyTree(390, GROUND + 10, 1.2, '#3d9c6b') +
    things.apples(390, GROUND + 10, 1.2),
  towels: shadow(460, 0, 760) + thing(things.towels(), { y: 760, size: 1.3 }),
  key: shadow(420, 0, 760) + thing(things.key(), { y: 620, size: 0.95 }),
  drink: shadow(300, 0, 760) + thing(things.drink(), { y: 760, size: 1.25 }),
  phone: shadow(340, 0, 760) + thing(things.phone(), { y: 764, size: 1.3 }),
  bottle: shadow(260, 0, 760) + thing(things.bottle('#1e856c'), { y: 764, size: 1.4 }),
  socks: shadow(420, 0, 760) + thing(things.socks(), { x: -20, y: 760, size: 1.25 }),
  signpost: shadow(200) + thing(things.signpost(), { size: 1.35 }),
  rolledMat: shadow(460, 0, 764) + thing(things.rolledMat('#f2795c'), { y: 764, size: 1.3 }),
  kettlebells:
    shadow(520, 0, 764) +
    thing(things.kettlebell('#f5b94a'), { x: -120, y: 764, size: 1.7 }) +
    thing(things.kettlebell('#f2795c'), { x: 130, y: 776, size: 2 }),
  greta: bust(greta),
  milo: bust(milo),
  olive: bust(olive),
  anna: bust(anna),
  bo: bust(bo) + [720, 800, 880].map((y) => disc(0, y, 13, '#f5b94a')).join(''),
} satisfies Record<string, Drawing>;
