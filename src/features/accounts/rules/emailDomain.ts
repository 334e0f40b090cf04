/** Returns the domain of an e-mail address. Returns an empty string for a member number, which members can enter
 * instead. */
export const getEmailDomain = (email: string) => email.split('@')[1] ?? '';

/** Returns the address to which an e-mail was sent, with everything but the domain hidden. */
export const getMaskedEmail = (domain?: string) => (domain ? `******@${domain}` : '******');
