/** The server may answer with no body where it has nothing to list. */
export const asList = async <Item>(answer: Promise<Item[]>) => (await answer) || [];
