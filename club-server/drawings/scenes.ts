/*
 * Turns the name of a picture into a complete SVG document. The table `scenes` combines a subject,
 * a backdrop and a light under each name, and `drawScene` looks up the three, paints the backdrop
 * and places the subject on it at the focal point. The focal point is also available on its own,
 * computed by the same function, so both agree on where the subject stands. A name that comes in
 * as plain text has to pass `isSceneName` first, because the lookups expect an existing entry.
 */
import { backdrops, HEIGHT, lights } from './backdrops';
import { mirrored, placedAt } from './shapes';
import { subjects } from './subjects';

/**
 * The first three fields are keys of the tables they refer to, so a scene with an unknown subject,
 * backdrop or light doesn't compile.
 */
type Scene = {
  subject: keyof typeof subjects;
  backdrop: keyof typeof backdrops;
  light: keyof typeof lights;
  /** The focal point, in percent of the width and height. The subject is drawn at `x`, but `y` doesn't move it. */
  x: number;
  /**
   * `drawScene` doesn't read this; it only reaches callers through `getFocalPoint`.
   */
  y: number;
  /**
   * Flips the subject but not the backdrop.
   */
  isMirrored?: boolean;
  /** The app's cards show a start time over the top of the picture, so small pictures have a smaller subject. */
  hasTimeLabel?: boolean;
};

/**
 * The arguments are positional, so a mirrored scene has to state `x` and `y` as well, even if they
 * equal the defaults.
 */
const scene = (
  subject: Scene['subject'],
  backdrop: Scene['backdrop'],
  light: Scene['light'],
  x = 36,
  y = 48,
  isMirrored = false,
): Scene => ({ subject, backdrop, light, x, y, isMirrored });

/**
 * Takes the same arguments as `scene` and follows its signature through `Parameters`, so a new
 * argument there works here without a change.
 */
const timedScene = (...sceneArguments: Parameters<typeof scene>): Scene => ({
  ...scene(...sceneArguments),
  hasTimeLabel: true,
});

/** The club's pictures. A record gets the picture with its name, written in lower case and with hyphens. */
const scenes = {
  welcome: scene('morningRun', 'hills', 'dawn', 46),

  'opening-week': scene('openingWeek', 'studio', 'day', 40),
  'all-classes': scene('allClasses', 'studio', 'dawn'),
  yoga: scene('warrior', 'studio', 'dusk', 62),
  'coaches-and-courts': scene('badminton', 'court', 'day', 36, 42),
  'out-and-about': scene('hiking', 'hills', 'day'),
  'out-and-about-at-night': scene('hiking', 'woods', 'night', 36),
  memberships: scene('strength', 'gym', 'day', 62, 42),
  'value-cards': scene('stampCard', 'table', 'day', 38, 55),
  offers: scene('gift', 'table', 'dawn', 38, 55),
  'house-rules': scene('houseRules', 'table', 'sea', 60, 62),
  'apple-yard-tips': scene('clubHouse', 'hills', 'day', 44, 55),
  'danish-news': scene('nobody', 'quay', 'dusk', 40, 55),

  'sunrise-stretch': timedScene('stretch', 'hills', 'dawn', 38),
  'easy-cycling': timedScene('cycling', 'studio', 'sea', 40),
  'garden-yoga': timedScene('treePose', 'hills', 'day', 34),
  'garden-yoga-mat': scene('rolledMat', 'table', 'day', 50, 76),
  'garden-yoga-tree': scene('lotus', 'hills', 'sea', 50, 62),
  'family-dance': timedScene('dance', 'studio', 'dusk', 58),
  'box-and-smile': timedScene('boxing', 'gym', 'dusk', 42),
  'quiet-breathing': timedScene('lotus', 'water', 'dusk', 40, 58),

  'friendly-start': timedScene('coach', 'gym', 'day', 40),
  'neck-massage': timedScene('massage', 'studio', 'dusk', 60, 52),
  badminton: timedScene('badminton', 'court', 'sea', 60, 42, true),
  'sauna-hour': timedScene('sauna', 'sauna', 'dusk', 40),
  'boat-trip': timedScene('rowing', 'water', 'sea', 38, 65),
  'winter-swim': timedScene('winterSwim', 'woods', 'snow', 42, 66),

  'picnic-run': timedScene('running', 'hills', 'day', 60, 50, true),
  'climbing-evenings': timedScene('climbing', 'climbingWall', 'day', 40, 40),
  'pancake-brunch': scene('pancakes', 'table', 'dawn', 58, 62),
  'island-weekend': timedScene('camping', 'woods', 'dusk', 40, 65),
  'family-quiz': timedScene('quiz', 'studio', 'day', 42, 42),
  'lantern-walk': timedScene('lanternWalk', 'woods', 'night', 38),

  'ten-classes': scene('stampCard', 'table', 'dusk', 40, 55),
  'open-gift-card': scene('gift', 'table', 'day', 60, 55),
  'friends-card': scene('friendsCards', 'table', 'dawn', 40, 55),

  'every-day': scene('strength', 'gym', 'sea', 38, 42),
  'ten-weeks': scene('running', 'woods', 'dawn', 60),
  'card-monthly': scene('card', 'table', 'dawn', 40, 58),
  'newcomer-month': scene('coach', 'gym', 'dusk', 60, 48, true),
  'quay-monthly': scene('swimming', 'pool', 'sea', 42),
  'fjord-monthly': scene('rowing', 'water', 'day', 60, 65, true),
  quarterly: scene('cycling', 'studio', 'dawn', 58, 48, true),
  'student-monthly': scene('kettlebells', 'gym', 'day', 40, 68),

  'towel-service': scene('towels', 'table', 'day', 40, 62),
  'member-card': scene('card', 'table', 'sea', 60, 58),
  'locker-key': scene('key', 'table', 'dusk', 40, 60),
  'welcome-drink': scene('drink', 'table', 'sea', 60, 58),
  'app-access': scene('phone', 'table', 'dawn', 40, 55),
  'water-bottle': scene('bottle', 'table', 'dawn', 60, 58),
  'warm-socks': scene('socks', 'table', 'snow', 40, 60),
  'first-day-tour': scene('signpost', 'hills', 'day', 60, 55),

  'no-show-fee': scene('rolledMat', 'studio', 'sea', 40, 76),

  'greta-gosling': scene('greta', 'portraitWall', 'day', 38, 42),
  'milo-maple': scene('milo', 'portraitWall', 'dawn', 62, 42),
  'olive-oakley': scene('olive', 'portraitWall', 'sea', 38, 42),
  'anna-applegate': scene('anna', 'portraitWall', 'dawn', 50, 42),
  'bo-buttons': scene('bo', 'portraitWall', 'sea', 50, 42),

  'blue-room': scene('nobody', 'studio', 'sea', 40),
  'court-one': scene('nobody', 'court', 'day', 40),
  'court-two': scene('nobody', 'court', 'dusk', 60),
} satisfies Record<string, Scene>;

/**
 * The exact names survive because the table uses `satisfies`; with a type annotation of
 * `Record<string, Scene>`, this would be just `string`.
 */
export type SceneName = keyof typeof scenes;

/** Returns the focal point of a picture, in percent of the width and height. In a square picture, the subject stands
 * in the middle. */
export const getFocalPoint = (name: SceneName, width: number, height: number) => ({
  x: width > height ? scenes[name].x : 50,
  y: scenes[name].y,
});

/**
 * `Object.hasOwn` ignores inherited properties, so `toString` or `constructor` doesn't count as a
 * picture, as it would with `in`.
 */
export const isSceneName = (name: string): name is SceneName => Object.hasOwn(scenes, name);

/**
 * The limit is inclusive: a picture 320 wide gets the smaller subject, one 321 wide doesn't.
 */
const CARD_WIDTH = 320;

/**
 * `width` and `height` set the size of the result and its proportions. `height` must be above 0,
 * as the width of the view is divided by it.
 */
export function drawScene(name: SceneName, width: number, height: number): string {
  const { subject, backdrop, light, isMirrored, hasTimeLabel }: Scene = scenes[name];
  // The subject is a finished drawing, the same for each size; only the group around it differs.
  const subjectDrawing = subjects[subject];
  // The view is always `HEIGHT` units high, and its width follows the proportions: a picture of
  // 640 by 320 gets a view twice as wide as it is high. Drawings therefore keep their share of the
  // height at any size.
  const viewWidth = Math.round((HEIGHT * width) / height);
  // The percentage becomes view units: 36 in a view 1200 wide gives 432. Square and upright
  // pictures use 50 instead. The backdrop gets the same value as the subject, so it can arrange
  // itself around it.
  const focalX = Math.round((viewWidth * getFocalPoint(name, width, height).x) / 100);
  // At 0.8 the subject also moves down by 0.2 of `HEIGHT`. A point at the bottom edge then stays
  // put, since 0.2 + 0.8 = 1, and the space is gained at the top. Mirroring happens inside this
  // group, about the subject's own x = 0, so it doesn't shift the subject away from the focal
  // point.
  const scale = hasTimeLabel && width <= CARD_WIDTH ? 0.8 : 1;
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${viewWidth} ${HEIGHT}">`,
    backdrops[backdrop](lights[light], viewWidth, focalX),
    placedAt(focalX, (1 - scale) * HEIGHT, scale, isMirrored ? mirrored(subjectDrawing) : subjectDrawing),
    '</svg>',
  ].join('');
}
