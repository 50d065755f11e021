import type { Namespace } from "socket.io";
import type { World } from "../../world";
import { failure, success } from "../chats/acks";
import { type Acknowledge, openRooms } from "../chats/openRooms";
import { acts } from "./acts";
import { playCompanions } from "./companions";
import type { Party, Place } from "./createParties";
import { createPartyLine } from "./createPartyLine";

// biome-ignore lint/suspicious/noExplicitAny: each act names what it reads
type Request = { partyChatId: string } & any;

/** The parties' live connection. */
export function connectPartyChats(namespace: Namespace, world: World) {
  world.part(createPartyLine).open(namespace);
  const companions = playCompanions(world);

  openRooms<Place & Pick<Party, "_id">, Request>(namespace, world, {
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
      for (const [name, act] of Object.entries(acts))
        socket.on(name, (request: Request, acknowledge?: Acknowledge) => {
          const place = findRoom(request);
          acknowledge?.(place ? act(world, place, request) : failure(404, "파티챗을 찾을 수 없어요"));
        });
    },
  });
}
