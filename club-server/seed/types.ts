/*
 * Supplies customer types, consent types and profile questions as plain lists. Customer types and
 * questions are numbered by position, while consent types state their ids.
 */
import type { ConsentType, Named, OwnDefinedParameter } from '@/foundation/models/records';

export const customerTypes = (): Named[] =>
  ['Regular', 'Student', 'Pensioner', 'Company', 'Employee', 'Youth'].map((name, index) => ({ id: index + 1, name }));

/**
 * The text is made from the name, so 'Post' gives "You agree to: post." in a paragraph.
 */
const consentType = (id: number, name: string, type: string, canBeGivenInAPI = true, canBeTakenBackInAPI = true) => ({
  id,
  name,
  title: name,
  type,
  canBeGivenInAPI,
  canBeTakenBackInAPI,
  text: `<p>You agree to: ${name.toLowerCase()}.</p>`,
});

/**
 * The flags are positional: "Photos" has to pass true for giving before it can pass false for
 * taking back.
 */
export const consentTypes = (): (ConsentType & { text: string })[] => [
  consentType(1, 'Post', 'MAIL'),
  consentType(2, 'E-mail', 'EMAIL'),
  consentType(3, 'Text messages', 'SMS'),
  consentType(4, 'Photos', 'OTHER', true, false),
  consentType(5, 'Health questions', 'OTHER'),
  consentType(6, 'Newspaper', 'OTHER', false, false),
];

/**
 * Used by both list questions. In `questions` the spread comes last, so "Shoe size" becomes
 * required and "Locker key" is not used on a person.
 */
const colours = [{ name: 'Green' }, { name: 'Blue' }, { name: 'Yellow' }];

/** What the club asks its members. */
export const questions = (): OwnDefinedParameter[] =>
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
