export const ownOrigin: string = location.origin;
