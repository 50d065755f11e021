import type { Namespace } from "socket.io";
import type { PartyChatEvents } from "@/features/partyChat/records";
import { sendToRoom } from "../../core/sendToRoom";
import { failure, success } from "../chats/requests";

export type PartyEvent = keyof PartyChatEvents;
type Data<Event extends PartyEvent> = PartyChatEvents[Event]["data"];
type Listener = (partyId: string, event: PartyEvent, data: unknown) => void;

/** Tells whoever is in a party's room what happens there. */
export function createPartyEvents() {
  let namespace: Namespace | undefined;
  const listeners = new Set<Listener>();
  const findSockets = (partyId: string) =>
    [...(namespace?.adapter.rooms.get(partyId) ?? [])].flatMap((id) => namespace?.sockets.get(id) ?? []);
  const inform: Listener = (...event) => {
    for (const listener of listeners) listener(...event);
  };
  return {
    open(opened: Namespace) {
      namespace = opened;
    },
    /** For those who are played by the backend. */
    listen: (listener: Listener) => void listeners.add(listener),
    /** `personal` gives each person their own version, or null to those whom it doesn't concern. */
    tell<Event extends PartyEvent>(
      partyId: string,
      event: Event,
      data?: Data<Event>,
      personal: (userId: string) => Data<Event> | null = () => data,
    ) {
      if (namespace)
        sendToRoom(namespace, partyId, event, (userId) => {
          const own = personal(userId);
          return own === null ? undefined : success(own);
        });
      inform(partyId, event, data);
    },
    fail(partyId: string, ...reason: Parameters<typeof failure>) {
      if (namespace) sendToRoom(namespace, partyId, "generationError", failure(...reason));
      inform(partyId, "generationError", undefined);
    },
    /** All who are there come back, and ask for everything anew. */
    restart: (partyId: string) => namespace?.to(partyId).emit("disconnectServer"),
    /** Somebody has no place here any more. */
    dismiss(partyId: string, userId: string) {
      for (const socket of findSockets(partyId)) if (socket.data.userId === userId) socket.leave(partyId);
    },
    /** Whether anybody real is there. */
    isHeard: (partyId: string) => findSockets(partyId).length > 0,
  };
}
