let isOpen = false;

/** Lets a single step through screens that hold their reader. */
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
