export const hasMouse = () => false;

/** Native gestures cancel the press themselves. */
export const preventNextClick = () => {};
