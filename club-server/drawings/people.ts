/*
 * Draws people from two independent descriptions: a `Person` gives the colours and clothes, a
 * `Pose` the angles of the body. `drawPerson` starts at the hips and finds each joint from the one
 * before it with `movePoint`, up the back to the head and out along the arms and legs. It then
 * joins the parts from far to near, so that nearer ones cover the others. Angles are absolute, so
 * turning an upper arm doesn't turn the forearm.
 */
import {
  circle,
  type Drawing,
  ellipse,
  fillPath,
  limb,
  mixColours,
  movePoint,
  type Point,
  placedAt,
  strokePath,
} from './shapes';

/** The directions of the upper and the lower half of an arm or a leg. */
type LimbDirections = [number, number];

/** How a person stands or moves. Each part of the body points away from the hips or the shoulder, at an angle in
 * degrees: 0 is up, 90 is right. */
export type Pose = {
  /**
   * Also sets the line of the shoulders and hips, which is at a right angle to the back. At 0 the
   * chest is at (0, -128), at 90 it is at (128, 0).
   */
  back: number;
  /**
   * Follows `back` if left out.
   */
  head?: number;
  /**
   * [180, 90] lets the upper arm hang down and points the forearm to the right.
   */
  farArm: LimbDirections;
  nearArm: LimbDirections;
  /** Undefined if the legs are hidden, or drawn separately. */
  farLeg?: LimbDirections;
  /**
   * The piece that joins the hips is also drawn only if this is set.
   */
  nearLeg?: LimbDirections;
  /** The directions in which the feet point, the far foot first. */
  feet?: [number, number];
  /** How far the person faces the viewer, from 0 (seen from the side) to 1 (seen from the front). */
  front?: number;
};

/**
 * Colours must have the format `#rrggbb`, since most of them go through `mixColours`.
 */
export type Person = {
  skin: string;
  hair: string;
  hairdo: 'bun' | 'short' | 'tail' | 'bob' | 'curls' | 'cap';
  top: string;
  legs: string;
  shoes: string;
  /**
   * A sleeve covers 50 of the upper arm's 86 units; without it, just the shoulder is covered.
   */
  sleeves?: boolean;
  /**
   * The cloth ends 92 along the thigh of 126, and the rest of the leg has the colour of the skin.
   */
  shorts?: boolean;
  /** What the person holds in the near hand. */
  heldObject?: Drawing;
};

const SHADE_COLOUR = '#12303a';

/**
 * Shapes are relative to the centre of a head that looks right, and are painted over the face. The
 * functions may use `hairdos` itself because they run after it has been set.
 */
const hairdos: Record<Person['hairdo'], (colour: string) => Drawing> = {
  // `bun` and `tail` build on this shape, so a change here alters all three.
  short: (colour) =>
    fillPath('M-37 0C-42 -44 -14 -52 4 -50C32 -48 42 -26 37 -2C30 -14 24 -22 8 -22C-10 -20 -26 -20 -37 0Z', colour),
  // The hair colour becomes the colour of the cap, and the peak sticks out to x = 62, past the
  // face's edge at 35.
  cap: (colour) =>
    fillPath('M-38 -6C-38 -60 38 -60 38 -6Z', colour) +
    fillPath('M10 -14L62 -12C62 -2 40 -4 10 -4Z', mixColours(colour, SHADE_COLOUR, 0.25)),
  bun: (colour) => circle(-14, -56, 19, colour) + hairdos.short(colour),
  tail: (colour) => fillPath('M-28 -30C-70 -40 -84 4 -66 44C-58 20 -50 4 -30 -2Z', colour) + hairdos.short(colour),
  bob: (colour) =>
    fillPath('M-34 -4C-46 -58 44 -62 39 -8C36 -18 30 -24 22 -26C2 -22 -14 -12 -18 34C-42 38 -46 16 -34 -4Z', colour),
  // Each row is x, y and radius.
  curls: (colour) =>
    [
      [-32, -12, 17],
      [-28, -34, 19],
      [-8, -46, 20],
      [16, -44, 19],
      [32, -26, 16],
      [-36, 8, 13],
    ]
      .map(([x = 0, y = 0, radius = 0]) => circle(x, y, radius, colour))
      .join(''),
};

function drawHead({ x, y }: Point, tilt: number, { skin, hair, hairdo }: Person): Drawing {
  const smile = strokePath('M10 14Q19 22 27 12', mixColours(skin, '#5a1f1f', 0.55), 3.5);
  const face = ellipse(0, 0, 70, 80, skin) + circle(12, -2, 3.4, '#22303a') + circle(28, -3, 3.4, '#22303a') + smile;
  // The translation comes first, so the head tilts about its own centre and not about the hips.
  return `<g transform="translate(${Math.round(x)} ${Math.round(y)}) rotate(${Math.round(tilt)})">${face}${hairdos[hairdo](hair)}</g>`;
}

/** Draws a person whose hips are at the origin. A standing person is about 500 units tall. */
export function drawPerson(person: Person, pose: Pose): Drawing {
  const { back, head = back, farArm, nearArm, farLeg, nearLeg, feet = [90, 90], front = 0.5 } = pose;
  const hips = { x: 0, y: 0 };
  // The centre of the head ends up 128 + 34 + 50 = 212 from the hips if back and head line up.
  // These lengths and those of the legs set the person's height.
  const chest = movePoint(hips, back, 128);
  const neck = movePoint(chest, back, 34);
  // At a `front` of 0 both shoulders fall on the chest; at 0.5 they are 46 apart, at 1 they are 92
  // apart.
  const moveSideways = (centre: Point, distance: number) => movePoint(centre, back + 90, distance * front);

  const drawArm = ([upper, lower]: LimbDirections, shoulder: Point, shadeShare: number, heldObject = '') => {
    const skin = mixColours(person.skin, SHADE_COLOUR, shadeShare);
    const elbow = movePoint(shoulder, upper, 86);
    const hand = movePoint(elbow, lower, 80);
    const sleeve = limb(
      shoulder,
      24,
      movePoint(shoulder, upper, person.sleeves ? 50 : 4),
      person.sleeves ? 22 : 23,
      mixColours(person.top, SHADE_COLOUR, shadeShare),
    );
    // The held object goes before the hand, which covers the place where it is gripped. It moves
    // with the hand but doesn't turn with the forearm. The sleeve comes last to cover the
    // shoulder.
    return (
      limb(shoulder, 21, elbow, 16, skin) +
      limb(elbow, 16, hand, 11, skin) +
      placedAt(hand.x, hand.y, 1, heldObject) +
      circle(hand.x, hand.y, 14, skin) +
      sleeve
    );
  };
  const drawLeg = ([upper, lower]: LimbDirections, hip: Point, toes: number, shadeShare: number) => {
    const cloth = mixColours(person.legs, SHADE_COLOUR, shadeShare);
    const calf = person.shorts ? mixColours(person.skin, SHADE_COLOUR, shadeShare) : cloth;
    const knee = movePoint(hip, upper, 126);
    const ankle = movePoint(knee, lower, 118);
    // The foot starts 10 beyond the ankle, along the shin, and then points towards `toes`.
    const sole = movePoint(ankle, lower, 10);
    // The thigh overlaps the knee, and for shorts the cloth must follow the bare thigh.
    return (
      limb(knee, 24, ankle, 14, calf) +
      (person.shorts
        ? limb(hip, 36, knee, 24, calf) + limb(hip, 38, movePoint(hip, upper, 92), 31, cloth)
        : limb(hip, 38, knee, 25, cloth)) +
      limb(sole, 15, movePoint(sole, toes, 34), 11, mixColours(person.shoes, SHADE_COLOUR, shadeShare))
    );
  };

  // Far parts are mixed with more of the shade colour the more the person is seen from the side:
  // the far arm gets 0.2 at a `front` of 0 and 0.04 at 1. The near arm comes last, so it can pass
  // in front of the body and the face.
  return [
    drawArm(farArm, moveSideways(chest, -46), 0.2 - 0.16 * front),
    farLeg ? drawLeg(farLeg, moveSideways(hips, -22), feet[0], 0.26 - 0.2 * front) : '',
    nearLeg ? drawLeg(nearLeg, moveSideways(hips, 22), feet[1], 0) : '',
    limb(neck, 16, movePoint(neck, head, 20), 15, mixColours(person.skin, SHADE_COLOUR, 0.14)),
    nearLeg ? limb(moveSideways(hips, -12), 40, moveSideways(hips, 12), 40, person.legs) : '',
    limb(moveSideways(chest, -26), 34, movePoint(hips, back, 48), 35, person.top),
    limb(moveSideways(chest, 26), 34, movePoint(hips, back, 48), 35, person.top),
    drawHead(movePoint(neck, head, 50), head, person),
    drawArm(nearArm, moveSideways(chest, 46), 0, person.heldObject),
  ].join('');
}

const skins = { rose: '#f0b99a', honey: '#d99a6c', umber: '#8d5a3c', sand: '#f3cba5', clay: '#b5734a' };

/**
 * `satisfies` checks every entry but keeps the names, so a misspelt person is a type error.
 */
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
