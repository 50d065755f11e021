/** Whoever points with one has a keyboard beside it, but can't swipe. */
export const hasMouse = () => window.matchMedia("(pointer: fine)").matches;
