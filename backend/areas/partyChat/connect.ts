import type { Namespace } from "socket.io";
import type { World } from "../../world";
import { type Acknowledge, openRooms } from "../chats/openRooms";
import { failure, success } from "../chats/requests";
import { actions } from "./actions";
import { createCompanions } from "./companions";
import type { Membership, Party } from "./parties";
import { createPartyEvents } from "./partyEvents";

// biome-ignore lint/suspicious/noExplicitAny: each act names what it reads
type Request = { partyChatId: string } & any;

/** The parties' live connection. */
export function connectPartyChats(namespace: Namespace, world: World) {
  world.part(createPartyEvents).open(namespace);
  const companions = createCompanions(world);

  openRooms<Membership & Pick<Party, "_id">, Request>(namespace, world, {
    find(userId, request) {
      const partyId = String(request?.partyChatId);
      const place = world.parties.findPlace(userId, partyId);
      const isOpen = place?.member.status === "entered" && place.party.status !== "deleted";
      return isOpen ? { ...place, _id: partyId } : undefined;
    },
    onEntered(socket, { party }) {
      socket.emit("currentTurnMessageCount", success({ count: party.turnCount }));
      companions.welcome(party);
    },
    connect(socket, findRoom) {
      for (const [name, act] of Object.entries(actions))
        socket.on(name, (request: Request, acknowledge?: Acknowledge) => {
          const place = findRoom(request);
          acknowledge?.(place ? act(world, place, request) : failure(404, "파티챗을 찾을 수 없어요"));
        });
    },
  });
}
