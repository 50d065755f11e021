let isOpen = false;

/** Lets a single step through screens that hold their reader, or ask before they are left. */
export const freePassage = {
  isOpen: () => isOpen,
  take(step: () => void) {
    isOpen = true;
    try {
      step();
    } finally {
      isOpen = false;
    }
  },
};
