/*
 * Connects the party chat's socket namespace to the actions and the companions. `openRooms` calls
 * the three functions below: one resolves a user's request to a membership, one greets a socket
 * that has entered, and one registers a listener for each action. The listeners look the
 * membership up for every request, so an action works on the party as it is at that moment.
 */
import type { Namespace } from "socket.io";
import type { World } from "../../world";
import { type Acknowledge, openRooms } from "../chats/openRooms";
import { failure, success } from "../chats/requests";
import { actions } from "./actions";
import { createCompanions } from "./companions";
import type { Membership, Party } from "./parties";
import { createPartyEvents } from "./partyEvents";

// biome-ignore lint/suspicious/noExplicitAny: each action has its own fields
type Request = { partyChatId: string } & any;

export function connectPartyChats(namespace: Namespace, world: World) {
  world.part(createPartyEvents).connect(namespace);
  const companions = createCompanions(world);

  openRooms<Membership & Pick<Party, "_id">, Request>(namespace, world, {
    find(userId, request) {
      const partyId = String(request?.partyChatId);
      const membership = world.parties.findMembership(userId, partyId);
      // A member who has left and a deleted party both give undefined, which clients see as a 404.
      const isOpen = membership?.member.status === "entered" && membership.party.status !== "deleted";
      return isOpen ? { ...membership, _id: partyId } : undefined;
    },
    onEntered(socket, { party }) {
      // Tells the client the state of the current turn before companions add to it.
      socket.emit("currentTurnMessageCount", success({ count: party.turnCount }));
      companions.resume(party);
    },
    connect(socket, findRoom) {
      for (const [name, action] of Object.entries(actions))
        socket.on(name, (request: Request, acknowledge?: Acknowledge) => {
          const membership = findRoom(request);
          acknowledge?.(
            membership ? action(world, membership, request) : failure(404, "파티챗을 찾을 수 없어요"),
          );
        });
    },
  });
}
