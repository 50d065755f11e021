type Listener = (roomId: string, event: string) => void;

/** Tells whoever is in a chat room what has happened outside its conversation. */
export function createLiveEvents() {
  const listeners = new Set<Listener>();
  return {
    listen: (listener: Listener) => void listeners.add(listener),
    tell(roomId: string, event: "imageCollected") {
      for (const listener of listeners) listener(roomId, event);
    },
  };
}
