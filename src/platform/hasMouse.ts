/**
 * Answers no without asking the device, whatever is attached to it.
 */
export const hasMouse = () => false;
