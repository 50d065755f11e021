type Events = {
  /** A character has written of its own accord. */
  contactMessageCreated: object;
  imageCollected: undefined;
  /** Its settings, or it is gone. */
  roomChanged: undefined;
  messageChanged: { messageId: string };
  messageDeleted: { messageId: string };
};
type Listener = (roomId: string, event: keyof Events, data?: object) => void;

/** Tells whoever is in a chat room what has happened outside its conversation, in other windows too. */
export function createLiveEvents() {
  const listeners = new Set<Listener>();
  return {
    listen: (listener: Listener) => void listeners.add(listener),
    tell<Event extends keyof Events>(
      roomId: string,
      event: Event,
      ...[data]: undefined extends Events[Event] ? [] : [data: Events[Event]]
    ) {
      for (const listener of listeners) listener(roomId, event, data);
    },
    /** Calls once when something that is being made in a room has lost its place there. Answers what ends the watch. */
    whenGone(roomId: string, isThere: () => boolean, onGone: () => void) {
      const listener: Listener = (changedId) => {
        if (changedId !== roomId || isThere()) return;
        listeners.delete(listener);
        onGone();
      };
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export type LiveEvents = ReturnType<typeof createLiveEvents>;
