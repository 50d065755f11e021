/** A panel takes the focus, and the keyboard goes. */
export const useCoveredHeight = () => 0;
