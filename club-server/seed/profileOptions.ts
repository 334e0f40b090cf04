/*
 * Creates the choices behind a member's profile: customer types, consent types and questions.
 * Other seed data refers to them by id, and the ids of customer types and questions come from
 * their position, so new entries belong at the end.
 */
import type { ConsentType, Named, OwnDefinedParameter } from '@/foundation/models/records';

/**
 * Student gets id 2, which the "Student Monthly" subscription names in its `customerTypes`.
 */
export const createCustomerTypes = (): Named[] =>
  ['Regular', 'Student', 'Pensioner', 'Company', 'Employee', 'Youth'].map((name, index) => ({ id: index + 1, name }));

/**
 * Both flags default to true, and the `= {}` lets callers leave out the whole last argument. The
 * name also serves as the title.
 */
const consentType = (
  id: number,
  name: string,
  type: string,
  text: string,
  { canBeGivenInAPI = true, canBeTakenBackInAPI = true } = {},
) => ({ id, name, title: name, type, canBeGivenInAPI, canBeTakenBackInAPI, text: `<p>${text}</p>` });

/**
 * Members hold these ids in their `consents`, and the "Neck Massage" service requires number 5.
 */
export const createConsentTypes = (): (ConsentType & { text: string })[] => [
  consentType(1, 'Post', 'MAIL', 'A letter now and then, and a card on your birthday.'),
  consentType(2, 'E-mail', 'EMAIL', 'News from the club, once a month and never on a Monday.'),
  consentType(3, 'Text messages', 'SMS', 'A short message when a class moves, or when there is cake.'),
  consentType(4, 'Photos', 'OTHER', 'You may be seen in our pictures. What hangs on the wall stays on the wall.', {
    canBeTakenBackInAPI: false,
  }),
  consentType(5, 'Health questions', 'OTHER', 'We ask about your back and your allergies, and tell nobody else.'),
  consentType(6, 'Newspaper', 'OTHER', 'Four pages, four times a year. Ask for it at the desk.', {
    canBeGivenInAPI: false,
    canBeTakenBackInAPI: false,
  }),
];

/**
 * Both list questions share this array. An answer repeats the chosen option as an object, for
 * example `{ name: 'Green' }`.
 */
const colours = [{ name: 'Green' }, { name: 'Blue' }, { name: 'Yellow' }];

/** The questions that the club asks its members, which the API calls own-defined parameters. */
export const createQuestions = (): OwnDefinedParameter[] =>
  [
    { name: 'Nickname', type: 'TEXT' as const },
    { name: 'What makes you smile?', type: 'TEXT_AREA' as const },
    { name: 'Shoe size', type: 'NUMBER' as const, required: true },
    { name: 'First swim', type: 'DAY' as const },
    { name: 'Do you like rain?', type: 'BOOLEAN' as const },
    { name: 'Favourite colour', type: 'LIST' as const, options: colours },
    { name: 'Colours of your towels', type: 'MULTI_LIST' as const, options: colours },
    { name: 'Locker key', type: 'TEXT' as const, usedOnPerson: false },
  ].map((question, index) => ({
    id: index + 1,
    required: false,
    usedOnPerson: true,
    sortIndex: index + 1,
    ...question,
  }));
