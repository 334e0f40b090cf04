import { HEIGHT, lights, places } from './backdrops';
import { at, mirrored } from './shapes';
import { subjects } from './subjects';

type Scene = {
  subject: keyof typeof subjects;
  place: keyof typeof places;
  light: keyof typeof lights;
  /** Where the subject stands, in percent of the width and height. */
  x: number;
  y: number;
  turned?: boolean;
  /** Its cards show a start time above: there, people keep their heads below it. */
  isTimed?: boolean;
};

const scene = (
  subject: Scene['subject'],
  place: Scene['place'],
  light: Scene['light'],
  x = 36,
  y = 48,
  turned = false,
): Scene => ({ subject, place, light, x, y, turned });

const timed = (...picture: Parameters<typeof scene>): Scene => ({ ...scene(...picture), isTimed: true });

/** What the club shows, by the names of its records. */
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

  'sunrise-stretch': timed('stretch', 'hills', 'dawn', 38),
  'easy-cycling': timed('cycling', 'studio', 'sea', 40),
  'garden-yoga': timed('treePose', 'hills', 'day', 34),
  'garden-yoga-mat': scene('rolledMat', 'table', 'day', 50, 76),
  'garden-yoga-tree': scene('lotus', 'hills', 'sea', 50, 62),
  'family-dance': timed('dance', 'studio', 'dusk', 58),
  'box-and-smile': timed('boxing', 'gym', 'dusk', 42),
  'quiet-breathing': timed('lotus', 'water', 'dusk', 40, 58),

  'friendly-start': timed('coach', 'gym', 'day', 40),
  'neck-massage': timed('massage', 'studio', 'dusk', 60, 52),
  badminton: timed('badminton', 'court', 'sea', 60, 42, true),
  'sauna-hour': timed('sauna', 'sauna', 'dusk', 40),
  'boat-trip': timed('rowing', 'water', 'sea', 38, 65),
  'winter-swim': timed('winterSwim', 'woods', 'snow', 42, 66),

  'picnic-run': timed('running', 'hills', 'day', 60, 50, true),
  'climbing-evenings': timed('climbing', 'climbingWall', 'day', 40, 40),
  'pancake-brunch': scene('pancakes', 'table', 'dawn', 58, 62),
  'island-weekend': timed('camping', 'woods', 'dusk', 40, 65),
  'family-quiz': timed('quiz', 'studio', 'day', 42, 42),
  'lantern-walk': timed('lanternWalk', 'woods', 'night', 38),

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

export type SceneName = keyof typeof scenes;

/** The focal point, in percent of the width and height. A square is cut around its subject already. */
export const findFocus = (name: SceneName, width: number, height: number) => ({
  x: width > height ? scenes[name].x : 50,
  y: scenes[name].y,
});

export const isScene = (name: string): name is SceneName => Object.hasOwn(scenes, name);

const CARD_WIDTH = 320;

/** Drawn in units of its own, and so sharp at every size. */
export function drawScene(name: SceneName, width: number, height: number): string {
  const { subject, place, light, turned, isTimed }: Scene = scenes[name];
  const drawn = subjects[subject];
  const across = Math.round((HEIGHT * width) / height);
  const focus = Math.round((across * findFocus(name, width, height).x) / 100);
  const size = isTimed && width <= CARD_WIDTH ? 0.8 : 1;
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${across} ${HEIGHT}">`,
    places[place](lights[light], across, focus),
    at(focus, (1 - size) * HEIGHT, size, turned ? mirrored(drawn) : drawn),
    '</svg>',
  ].join('');
}
