/** Shows in an empty e-mail field how an address looks; the same in every language. */
export const EMAIL_EXAMPLE = 'name@example.com';
