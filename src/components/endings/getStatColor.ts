const DEFAULT_COLOR = "#C7C5BD";

/** A creator's colour, to which two digits for its opacity can be added; a grey for anything else. */
export const getStatColor = (color?: string): string =>
  color && /^#[\da-f]{6}$/i.test(color) ? color : DEFAULT_COLOR;
