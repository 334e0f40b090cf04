/** Empty for a member number: the club takes that as well, and writes to the address it knows. */
export const getEmailDomain = (email: string) => email.split('@')[1] ?? '';

/** Says where a letter went without telling whose address it is. */
export const maskEmail = (domain?: string) => (domain ? `******@${domain}` : '******');
