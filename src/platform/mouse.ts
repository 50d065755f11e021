export const hasMouse = () => false;

/** Phones cancel a press themselves when a drag starts. */
export const preventClickAfterDrag = () => {};
