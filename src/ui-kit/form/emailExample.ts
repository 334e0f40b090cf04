/** The placeholder of e-mail fields in every language. */
export const EMAIL_EXAMPLE = 'name@example.com';
