/** A mouse drags at once. */
export const getPullProps = (): object =>
  window.matchMedia("(pointer: fine)").matches
    ? { dragActivationDelay: 0, dragActivationFailOffset: Number.MAX_SAFE_INTEGER }
    : {};
