/** The fields that messages of every kind of chat share. */
export type EngineMessage = {
  /** Absent on placeholders only. */
  _id?: string;
  role: string;
  content: string;
  /** Local: a placeholder whose answer is being written. */
  hasStreamed?: boolean;
  /** Local: the generation that wrote the message while the room is open. The list uses it as a key. */
  streamingId?: string;
};
