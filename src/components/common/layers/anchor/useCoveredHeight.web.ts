/** A panel takes the focus, which closes the keyboard. */
export const useCoveredHeight = () => 0;
