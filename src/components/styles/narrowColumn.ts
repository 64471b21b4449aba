/** As wide as a form or a short text reads well, in the middle of a tablet. */
export const NARROW = 480;

export const narrowColumn = { width: '100%', maxWidth: NARROW, alignSelf: 'center' } as const;
