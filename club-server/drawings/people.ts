import { at, type Drawing, disc, limb, line, mix, oval, type Point, shape, step } from './shapes';

/** Directions of the upper and the lower half. */
type Limb = [number, number];

/** Compass directions, from the hips outwards. */
export type Pose = {
  back: number;
  head?: number;
  farArm: Limb;
  nearArm: Limb;
  /** Who sits, or stands in something, shows none. */
  farLeg?: Limb;
  nearLeg?: Limb;
  /** Where the toes point, the farther ones first. */
  feet?: [number, number];
  /** 1 faces us, 0 shows the side. */
  front?: number;
};

export type Person = {
  skin: string;
  hair: string;
  hairdo: 'bun' | 'short' | 'tail' | 'bob' | 'curls' | 'cap';
  top: string;
  legs: string;
  shoes: string;
  sleeves?: boolean;
  shorts?: boolean;
  /** In the nearer hand. */
  holds?: Drawing;
};

const SHADE = '#12303a';

const hairdos: Record<Person['hairdo'], (colour: string) => Drawing> = {
  short: (colour) =>
    shape('M-37 0C-42 -44 -14 -52 4 -50C32 -48 42 -26 37 -2C30 -14 24 -22 8 -22C-10 -20 -26 -20 -37 0Z', colour),
  cap: (colour) =>
    shape('M-38 -6C-38 -60 38 -60 38 -6Z', colour) +
    shape('M10 -14L62 -12C62 -2 40 -4 10 -4Z', mix(colour, SHADE, 0.25)),
  bun: (colour) => disc(-14, -56, 19, colour) + hairdos.short(colour),
  tail: (colour) => shape('M-28 -30C-70 -40 -84 4 -66 44C-58 20 -50 4 -30 -2Z', colour) + hairdos.short(colour),
  bob: (colour) =>
    shape('M-34 -4C-46 -58 44 -62 39 -8C36 -18 30 -24 22 -26C2 -22 -14 -12 -18 34C-42 38 -46 16 -34 -4Z', colour),
  curls: (colour) =>
    [
      [-32, -12, 17],
      [-28, -34, 19],
      [-8, -46, 20],
      [16, -44, 19],
      [32, -26, 16],
      [-36, 8, 13],
    ]
      .map(([x = 0, y = 0, radius = 0]) => disc(x, y, radius, colour))
      .join(''),
};

function drawHead({ x, y }: Point, tilt: number, { skin, hair, hairdo }: Person): Drawing {
  const smile = line('M10 14Q19 22 27 12', mix(skin, '#5a1f1f', 0.55), 3.5);
  const face = oval(0, 0, 70, 80, skin) + disc(12, -2, 3.4, '#22303a') + disc(28, -3, 3.4, '#22303a') + smile;
  return `<g transform="translate(${Math.round(x)} ${Math.round(y)}) rotate(${Math.round(tilt)})">${face}${hairdos[hairdo](hair)}</g>`;
}

/** A person whose hips are at the origin, about 500 units tall when standing. */
export function drawPerson(person: Person, pose: Pose): Drawing {
  const { back, head = back, farArm, nearArm, farLeg, nearLeg, feet = [90, 90], front = 0.5 } = pose;
  const hips = { x: 0, y: 0 };
  const chest = step(hips, back, 128);
  const neck = step(chest, back, 34);
  const side = (centre: Point, reach: number) => step(centre, back + 90, reach * front);

  const drawArm = ([upper, lower]: Limb, shoulder: Point, shade: number, held = '') => {
    const skin = mix(person.skin, SHADE, shade);
    const elbow = step(shoulder, upper, 86);
    const hand = step(elbow, lower, 80);
    const sleeve = limb(
      shoulder,
      24,
      step(shoulder, upper, person.sleeves ? 50 : 4),
      person.sleeves ? 22 : 23,
      mix(person.top, SHADE, shade),
    );
    return (
      limb(shoulder, 21, elbow, 16, skin) +
      limb(elbow, 16, hand, 11, skin) +
      at(hand.x, hand.y, 1, held) +
      disc(hand.x, hand.y, 14, skin) +
      sleeve
    );
  };
  const drawLeg = ([upper, lower]: Limb, hip: Point, toes: number, shade: number) => {
    const cloth = mix(person.legs, SHADE, shade);
    const calf = person.shorts ? mix(person.skin, SHADE, shade) : cloth;
    const knee = step(hip, upper, 126);
    const ankle = step(knee, lower, 118);
    const sole = step(ankle, lower, 10);
    return (
      limb(knee, 24, ankle, 14, calf) +
      (person.shorts
        ? limb(hip, 36, knee, 24, calf) + limb(hip, 38, step(hip, upper, 92), 31, cloth)
        : limb(hip, 38, knee, 25, cloth)) +
      limb(sole, 15, step(sole, toes, 34), 11, mix(person.shoes, SHADE, shade))
    );
  };

  return [
    drawArm(farArm, side(chest, -46), 0.2 - 0.16 * front),
    farLeg ? drawLeg(farLeg, side(hips, -22), feet[0], 0.26 - 0.2 * front) : '',
    nearLeg ? drawLeg(nearLeg, side(hips, 22), feet[1], 0) : '',
    limb(neck, 16, step(neck, head, 20), 15, mix(person.skin, SHADE, 0.14)),
    nearLeg ? limb(side(hips, -12), 40, side(hips, 12), 40, person.legs) : '',
    limb(side(chest, -26), 34, step(hips, back, 48), 35, person.top),
    limb(side(chest, 26), 34, step(hips, back, 48), 35, person.top),
    drawHead(step(neck, head, 50), head, person),
    drawArm(nearArm, side(chest, 46), 0, person.holds),
  ].join('');
}

const skins = { rose: '#f0b99a', honey: '#d99a6c', umber: '#8d5a3c', sand: '#f3cba5', clay: '#b5734a' };

/** The members one meets in the club. */
export const people = {
  greta: { skin: skins.rose, hair: '#c4552d', hairdo: 'bun', top: '#f5b94a', legs: '#12493f', shoes: '#fbf1dc' },
  milo: {
    skin: skins.umber,
    hair: '#231a18',
    hairdo: 'short',
    top: '#fbf1dc',
    legs: '#1d3557',
    shoes: '#f2795c',
    sleeves: true,
    shorts: true,
  },
  olive: { skin: skins.honey, hair: '#2c1f1d', hairdo: 'tail', top: '#f2795c', legs: '#17324a', shoes: '#fbf1dc' },
  anna: { skin: skins.sand, hair: '#6b3a23', hairdo: 'bob', top: '#8fd3bd', legs: '#12493f', shoes: '#f5b94a' },
  bo: { skin: skins.honey, hair: '#7a4a2b', hairdo: 'curls', top: '#1d5f7d', legs: '#1d3557', shoes: '#fbf1dc' },
  ravi: {
    skin: skins.clay,
    hair: '#1b1b22',
    hairdo: 'curls',
    top: '#f2795c',
    legs: '#243b45',
    shoes: '#fbf1dc',
    sleeves: true,
    shorts: true,
  },
  sven: {
    skin: skins.rose,
    hair: '#e2b354',
    hairdo: 'short',
    top: '#1e856c',
    legs: '#1d3557',
    shoes: '#f5b94a',
    sleeves: true,
  },
} satisfies Record<string, Person>;
