export const useArrowKeys = (_turn: (step: 1 | -1) => void) => {};
