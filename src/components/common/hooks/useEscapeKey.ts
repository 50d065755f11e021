/** Phones have their back button. */
export const useEscapeKey = (_onPress: () => void) => {};
