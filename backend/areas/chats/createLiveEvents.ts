type Events = "imageCollected" | "roomChanged";
type Listener = (roomId: string, event: Events) => void;

/** Tells the clients in a chat room or a game what has happened outside its conversation. */
export function createLiveEvents() {
  const listeners = new Set<Listener>();
  return {
    listen: (listener: Listener) => void listeners.add(listener),
    tell(roomId: string, event: Events) {
      for (const listener of listeners) listener(roomId, event);
    },
    /** Calls `onGone` once when the thing in the room no longer exists. Returns a function that stops watching. */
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
