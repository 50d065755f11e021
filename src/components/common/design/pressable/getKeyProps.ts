/** Phones press what has the focus by themselves. */
export const getKeyProps = (_role?: string): object => ({});
