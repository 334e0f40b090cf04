import { guestOrOwn, open, own } from '../core/access';
import { refuse } from '../core/httpErrors';
import { anything, number, optional, read, readPeriod, text } from '../core/parseFields';
import { drawPicture } from '../core/pictures';
import { get, post, put, type Route, remove } from '../core/router';
import { isWithin } from '../core/time';
import type { SceneName } from '../drawings/scenes';
import { readAnswer } from '../rules/answers';
import { deleteMember } from '../rules/deleteMember';
import { checkMemberData } from '../rules/memberData';
import { ownedBy, recordsOf } from '../rules/ownership';
import { lookUpPerson, validateNumber } from '../rules/personalNumbers';
import { registerMember, saveMember } from '../rules/updateMember';
import { countVisits } from '../rules/workoutYears';

const personalNumber = { ssn: text, businessUnit: optional(number) };
const years = { 'period.start': number, 'period.end': number };
const device = {
  deviceId: text,
  deviceModel: text,
  platform: text,
  manufaturer: text,
  firebaseToken: text,
};

/** By the ids of profile images. */
const portraits: Record<number, SceneName> = { 1: 'anna-applegate', 2: 'bo-buttons' };

const profile: Route[] = [
  get('/customers/{customer}', own, ({ member }) => member),
  put('/customers/{customer}', own, ({ club, member, body }) =>
    saveMember(club, member, checkMemberData(club, body, member)),
  ),
  remove('/customers/{customer}', own, ({ club, member }) => deleteMember(club, member)),
  post('/customers', open, ({ club, body }) => registerMember(club, checkMemberData(club, body))),
  post('/services/validate/customers', open, ({ club, body }) => {
    checkMemberData(club, body);
  }),
  put('/services/validate/customers/{customer}', own, ({ club, member, body }) => {
    checkMemberData(club, body, member);
  }),
  get('/customers/{customer}/profileimages/{image}', open, ({ club, params }) => {
    const { profileImage } = club.records.members.get(params.customer);
    if (profileImage?.id !== params.image) refuse(404, 'ID_NOT_FOUND');
    return drawPicture(portraits[params.image] ?? refuse(404, 'ID_NOT_FOUND'), 240, 240);
  }),
  get('/customertypes', open, ({ club }) => club.records.customerTypes.all()),
  get('/services/personlookup', open, ({ club, query }) => {
    const { ssn, businessUnit } = read(query, personalNumber);
    return lookUpPerson(club, ssn, businessUnit);
  }),
  get('/services/validate/ssn', open, ({ club, query }) => {
    const { ssn, businessUnit } = read(query, personalNumber);
    return validateNumber(club, ssn, businessUnit);
  }),
  get('/consenttypes', open, ({ club }) => club.records.consentTypes.all().map(({ text: _, ...type }) => type)),
  get('/consents/{type}', open, ({ club, params }) => {
    const { title, text: body } = club.records.consentTypes.get(params.type);
    return [{ title, body }];
  }),
];

const questions: Route[] = [
  get('/owndefinedparameters', guestOrOwn, ({ club }) => club.records.questions.all()),
  get('/customers/{customer}/owndefinedparametervalues', own, ({ club, member }) =>
    recordsOf(member, club.records.answers),
  ),
  post('/customers/{customer}/owndefinedparametervalues', own, ({ club, member, body }) => {
    const { answers } = club.records;
    return answers.add({ ...readAnswer(club, body), id: answers.nextId(), owner: member.id });
  }),
  put('/customers/{customer}/owndefinedparametervalues/{answer}', own, ({ club, member, params, body }) => {
    const { id, owner } = ownedBy(member, club.records.answers.get(params.answer));
    return club.records.answers.add({ ...readAnswer(club, body), id, owner });
  }),
];

const visits: Route[] = [
  get('/customers/{customer}/workouts', own, ({ club, member, query }) => {
    const period = readPeriod(query);
    return club.records.workouts
      .where(({ owner, timepoint }) => owner === member.id && isWithin(period, timepoint))
      .map(({ timepoint }) => ({ timepoint }));
  }),
  get('/customers/{customer}/workoutssummary', own, ({ club, member, query }) => {
    const { 'period.start': first, 'period.end': last } = read(query, years);
    const visited = recordsOf(member, club.records.workouts);
    return Array.from({ length: last - first + 1 }, (_, index) => countVisits(first + index, visited));
  }),
];

const phonesAndDoors: Route[] = [
  get('/customers/{customer}/devices', own, ({ club, member }) => recordsOf(member, club.records.devices)),
  post('/customers/{customer}/devices', own, ({ club, member, body }) => {
    const { devices } = club.records;
    const sent = read(body, device);
    const known = devices.where(({ owner, deviceId }) => owner === member.id && deviceId === sent.deviceId)[0];
    const { id, lastBecamePrimary } = known ?? { id: devices.nextId(), lastBecamePrimary: null };
    return devices.add({ ...sent, id, lastBecamePrimary, owner: member.id });
  }),
  post('/customers/{customer}/devices/{device}/primary', own, ({ club, member, params }) => {
    ownedBy(member, club.records.devices.get(params.device)).lastBecamePrimary = club.clock.instant();
  }),
  get('/passagereaders', open, ({ club, query }) => {
    const { major, minor } = read(query, { major: number, minor: number });
    const door = club.records.doors.all().find((known) => known.major === major && known.minor === minor);
    return door && { id: door.id, name: door.name };
  }),
  post('/customers/{customer}/passagetries', own, ({ club, body }) => {
    const { cardReader } = read(body, { cardReader: number, printTicket: anything });
    if (club.records.doors.get(cardReader).refuses) refuse(409, 'FUNCTIONALITY_DISABLED');
  }),
];

export const membersRoutes: Route[] = [...profile, ...questions, ...visits, ...phonesAndDoors];
