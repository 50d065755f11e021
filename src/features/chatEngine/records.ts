/** What the messages of every kind of chat have. */
export type EngineMessage = {
  /** Absent on placeholders only. */
  _id?: string;
  role: string;
  content: string;
  /** The own id of the request that it came from; missing with services that don't know it. */
  requestId?: string;
  /** The client's own: a placeholder that an answer streams into. */
  hasStreamed?: boolean;
  /** The client's own: the generation that wrote it while the room is open; the list's stable key. */
  streamingId?: string;
};

/** What somebody hears who enters a room; nothing from services that don't tell. */
export type EnteredRoom = {
  /** An answer is being written: its end will be told, too. */
  isAnswering: boolean;
  newestMessageId?: string;
};

/** The receipt of a request that the server had got before: nothing was stored or paid again. */
export type KnownRequest<Message = EngineMessage> = {
  isKnown: true;
  /** Its answer is still being written. */
  isRunning: boolean;
  /** As it was stored then. */
  message?: Message;
};
