/** What a list of chats tells each of its rows. */
export type ChatRoomRowContext = {
  /** Rows are picked instead of opened. */
  isEditing: boolean;
  /** Whose title is being edited; the empty text when none is. */
  currentlyEditingId: string;
  setCurrentlyEditingId: (chatId: string) => void;
};
