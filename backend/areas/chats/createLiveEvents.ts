type Events = "imageCollected";
type Listener = (roomId: string, event: Events) => void;

/** Tells the clients in a chat room what has happened outside its conversation. */
export function createLiveEvents() {
  const listeners = new Set<Listener>();
  return {
    listen: (listener: Listener) => void listeners.add(listener),
    tell(roomId: string, event: Events) {
      for (const listener of listeners) listener(roomId, event);
    },
  };
}
