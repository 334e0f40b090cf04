/*
 * Serves what a member can see and change: profile, answers to questions, visits and phones,
 * besides door access and the public personal number services. Handlers parse the input, call a
 * rule or a record collection, and return the result. Routes on a member's data mostly use the
 * logged-in `member` from the handler's context, and single answers and phones pass an ownership
 * check before they change. The routes are grouped by subject and joined into one list at the end.
 */
import { loginOptional, loginRequired, noLogin } from '../core/access';
import { throwHttpError } from '../core/httpErrors';
import { anything, number, optional, parseFields, parsePeriod, text } from '../core/parseFields';
import { createPictureResponse } from '../core/pictures';
import { del, get, post, put, type Route } from '../core/router';
import { isWithin } from '../core/time';
import type { SceneName } from '../drawings/scenes';
import { parseAnswer } from '../rules/answers';
import { deleteMember } from '../rules/deleteMember';
import { validateMemberData } from '../rules/memberData';
import { getOwnRecords, requireOwnRecord } from '../rules/ownership';
import { lookUpPerson, validatePersonalNumber } from '../rules/personalNumbers';
import { registerMember, updateMember } from '../rules/updateMember';
import { countVisitsPerMonth } from '../rules/workoutYears';

const personalNumberFields = { ssn: text, businessUnit: optional(number) };
/**
 * The visit summary takes plain years under the same names that other routes use for points in
 * time.
 */
const yearFields = { 'period.start': number, 'period.end': number };
const deviceFields = {
  deviceId: text,
  deviceModel: text,
  platform: text,
  manufaturer: text, // the API spells it like this
  firebaseToken: text,
};

/** The scene to draw for each profile image, by image id. */
const portraitScenes: Record<number, SceneName> = { 1: 'anna-applegate', 2: 'bo-buttons' };

/**
 * Creating and updating a member both run `validateMemberData` first and hand its result on, so
 * nothing is stored if it throws. An update also passes the current member, which a registration
 * does not have.
 */
const profileRoutes: Route[] = [
  get('/customers/{customer}', loginRequired, ({ member }) => member),
  put('/customers/{customer}', loginRequired, ({ club, member, body }) =>
    updateMember(club, member, validateMemberData(club, body, member)),
  ),
  del('/customers/{customer}', loginRequired, ({ club, member }) => deleteMember(club, member)),
  post('/customers', noLogin, ({ club, body }) => registerMember(club, validateMemberData(club, body))),
  post('/services/validate/customers', noLogin, ({ club, body }) => {
    // The result is dropped on purpose: the route answers with an error if validation throws, and
    // otherwise with no data.
    validateMemberData(club, body);
  }),
  put('/services/validate/customers/{customer}', loginRequired, ({ club, member, body }) => {
    validateMemberData(club, body, member);
  }),
  get('/customers/{customer}/profileimages/{image}', noLogin, ({ club, params }) => {
    const { profileImage } = club.records.members.get(params.customer);
    // The image must be the one the member has now. A member without a profile image gives
    // undefined, which also ends in a 404, as does an image id without a scene.
    if (profileImage?.id !== params.image) throwHttpError(404, 'ID_NOT_FOUND');
    return createPictureResponse(portraitScenes[params.image] ?? throwHttpError(404, 'ID_NOT_FOUND'), 240, 240);
  }),
  get('/customertypes', noLogin, ({ club }) => club.records.customerTypes.all()),
  get('/services/personlookup', noLogin, ({ club, query }) => {
    const { ssn, businessUnit } = parseFields(query, personalNumberFields);
    return lookUpPerson(club, ssn, businessUnit);
  }),
  get('/services/validate/ssn', noLogin, ({ club, query }) => {
    const { ssn, businessUnit } = parseFields(query, personalNumberFields);
    return validatePersonalNumber(club, ssn, businessUnit);
  }),
  get('/consenttypes', noLogin, ({ club }) => club.records.consentTypes.all().map(({ text: _, ...type }) => type)),
  get('/consents/{type}', noLogin, ({ club, params }) => {
    // The list of consent types leaves `text` out; it is returned here as the `body` of a list
    // with one entry.
    const { title, text: body } = club.records.consentTypes.get(params.type);
    return [{ title, body }];
  }),
];

const questionRoutes: Route[] = [
  get('/owndefinedparameters', loginOptional, ({ club }) => club.records.questions.all()),
  get('/customers/{customer}/owndefinedparametervalues', loginRequired, ({ club, member }) =>
    getOwnRecords(member, club.records.answers),
  ),
  post('/customers/{customer}/owndefinedparametervalues', loginRequired, ({ club, member, body }) => {
    const { answers } = club.records;
    // `id` and `owner` come after the parsed answer, so that nothing in the request can replace
    // them.
    return answers.add({ ...parseAnswer(club, body), id: answers.nextId(), owner: member.id });
  }),
  put('/customers/{customer}/owndefinedparametervalues/{answer}', loginRequired, ({ club, member, params, body }) => {
    // Ownership is checked before the new answer is parsed. Reusing the `id` and `owner` keeps it
    // the same answer, with a new value.
    const { id, owner } = requireOwnRecord(member, club.records.answers.get(params.answer));
    return club.records.answers.add({ ...parseAnswer(club, body), id, owner });
  }),
];

const visitRoutes: Route[] = [
  get('/customers/{customer}/workouts', loginRequired, ({ club, member, query }) => {
    const period = parsePeriod(query);
    return club.records.workouts
      .where(({ owner, timepoint }) => owner === member.id && isWithin(period, timepoint))
      .map(({ timepoint }) => ({ timepoint }));
  }),
  get('/customers/{customer}/workoutssummary', loginRequired, ({ club, member, query }) => {
    // Both years are included: 2023 to 2025 gives a length of 3 and the years 2023, 2024 and 2025.
    // If the last year is before the first, the list is empty, because `Array.from` treats a
    // negative length as zero.
    const { 'period.start': firstYear, 'period.end': lastYear } = parseFields(query, yearFields);
    const workouts = getOwnRecords(member, club.records.workouts);
    return Array.from({ length: lastYear - firstYear + 1 }, (_, index) =>
      countVisitsPerMonth(firstYear + index, workouts),
    );
  }),
];

const deviceAndDoorRoutes: Route[] = [
  get('/customers/{customer}/devices', loginRequired, ({ club, member }) =>
    getOwnRecords(member, club.records.devices),
  ),
  post('/customers/{customer}/devices', loginRequired, ({ club, member, body }) => {
    const { devices } = club.records;
    const deviceData = parseFields(body, deviceFields);
    // A phone is recognized by its owner together with its `deviceId`, so the same phone used by
    // another member gets a record of its own.
    const existingDevice = devices.where(
      ({ owner, deviceId }) => owner === member.id && deviceId === deviceData.deviceId,
    )[0];
    // A known phone keeps its id and the time when it became primary, while the rest is taken from
    // the request. A new phone starts with null, as it has never been primary.
    const { id, lastBecamePrimary } = existingDevice ?? { id: devices.nextId(), lastBecamePrimary: null };
    return devices.add({ ...deviceData, id, lastBecamePrimary, owner: member.id });
  }),
  post('/customers/{customer}/devices/{device}/primary', loginRequired, ({ club, member, params }) => {
    // The ownership check must come first, as it returns the record that is then changed.
    requireOwnRecord(member, club.records.devices.get(params.device)).lastBecamePrimary = club.clock.instant();
  }),
  get('/passagereaders', noLogin, ({ club, query }) => {
    const { major, minor } = parseFields(query, { major: number, minor: number });
    // Both numbers must match. If no door has them, the route returns undefined instead of an
    // error.
    const door = club.records.doors.all().find((candidate) => candidate.major === major && candidate.minor === minor);
    return door && { id: door.id, name: door.name };
  }),
  post('/customers/{customer}/passagetries', loginRequired, ({ club, body }) => {
    // `printTicket` may hold any value and does not affect the result. Only a door that refuses
    // leads to an error; otherwise the answer has no data.
    const { cardReader } = parseFields(body, { cardReader: number, printTicket: anything });
    if (club.records.doors.get(cardReader).refuses) throwHttpError(409, 'FUNCTIONALITY_DISABLED');
  }),
];

export const membersRoutes: Route[] = [...profileRoutes, ...questionRoutes, ...visitRoutes, ...deviceAndDoorRoutes];
