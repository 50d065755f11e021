/** Phones select by a long press, which is no press. */
export const hasSelectedText = () => false;
