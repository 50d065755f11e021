/*
 * Delivers party events to the socket.io room named by the party id and to listeners inside the
 * backend. The two paths are separate: until `connect` supplies a namespace, clients are skipped
 * while listeners still hear of the event. Looking up sockets, sending and removing clients share
 * that one namespace.
 */
import type { Namespace } from "socket.io";
import type { PartyChatEvents } from "@/features/partyChat/records";
import { sendToRoom } from "../../core/sendToRoom";
import { failure, success } from "../chats/requests";

type PartyEvent = keyof PartyChatEvents;
type Data<Event extends PartyEvent> = PartyChatEvents[Event]["data"];
type Listener = (partyId: string, event: PartyEvent, data: unknown) => void;

/** Sends events to the clients of a party and to listeners in the backend. */
export function createPartyEvents() {
  let namespace: Namespace | undefined;
  const listeners = new Set<Listener>();
  // The adapter keeps socket ids per room, so an id is looked up in the namespace; an unknown id,
  // a missing room or no namespace adds nothing to the list.
  const findSockets = (partyId: string) =>
    [...(namespace?.adapter.rooms.get(partyId) ?? [])].flatMap((id) => namespace?.sockets.get(id) ?? []);
  const notifyListeners: Listener = (...event) => {
    for (const listener of listeners) listener(...event);
  };
  return {
    connect(connected: Namespace) {
      namespace = connected;
    },
    subscribe: (listener: Listener) => void listeners.add(listener),
    /** `getDataFor` returns data for one user, or null to send nothing. */
    emit<Event extends PartyEvent>(
      partyId: string,
      event: Event,
      data?: Data<Event>,
      getDataFor: (userId: string) => Data<Event> | null = () => data,
    ) {
      if (namespace)
        sendToRoom(namespace, partyId, event, (userId) => {
          // Null and undefined differ here: undefined data is still wrapped in `success`, so an
          // event without data goes out.
          const own = getDataFor(userId);
          return own === null ? undefined : success(own);
        });
      // Listeners get the shared `data`, not what `getDataFor` made for one user.
      notifyListeners(partyId, event, data);
    },
    emitError(partyId: string, ...error: Parameters<typeof failure>) {
      if (namespace) sendToRoom(namespace, partyId, "generationError", failure(...error));
      notifyListeners(partyId, "generationError", undefined);
    },
    /** Makes all clients connect and load the party again. */
    reconnectClients: (partyId: string) => namespace?.to(partyId).emit("disconnectServer"),
    removeClients(partyId: string, userId: string) {
      // The sockets leave the room but stay connected, and a user with two open tabs loses both.
      for (const socket of findSockets(partyId)) if (socket.data.userId === userId) socket.leave(partyId);
    },
    hasClients: (partyId: string) => findSockets(partyId).length > 0,
  };
}
