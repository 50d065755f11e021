/**
 * Whether a request names another price than the one that would be taken. What costs something says in `shownPrice`
 * what its reader saw; installed apps of old say nothing.
 */
export const isOtherPrice = (shownPrice: unknown, price: number): boolean =>
  shownPrice !== undefined && Number(shownPrice) !== price;
