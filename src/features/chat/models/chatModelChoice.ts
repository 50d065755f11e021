const saving = new Map<string, Promise<boolean>>();

/** Until a room's chosen mode is saved, an answer would be written, and paid, by the one before. */
export const chatModelChoice = {
  isBeingSaved: (chatId: string) => saving.has(chatId),
  /** Whether the mode that the reader chose last holds; true when nothing was chosen. */
  whenSaved: (chatId: string) => saving.get(chatId) ?? Promise.resolve(true),
  save(chatId: string, work: Promise<unknown>) {
    const isSaved = work.then(
      () => true,
      () => false,
    );
    saving.set(chatId, isSaved);
    void isSaved.then(() => {
      if (saving.get(chatId) === isSaved) saving.delete(chatId);
    });
  },
};
