/** A mouse pulls at once: it has a wheel to scroll with. */
export const getPullProps = (): object =>
  window.matchMedia("(pointer: fine)").matches
    ? { dragActivationDelay: 0, dragActivationFailOffset: Number.MAX_SAFE_INTEGER }
    : {};
