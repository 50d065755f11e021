/*
 * Registers the routes that change an existing party. The handlers first look up the caller's
 * membership through findOpen, or through findOwn where the host's role is required, so a failed
 * check throws before anything is modified. A new chat model is stored and announced by
 * changeModel, a kick is passed on to the membership functions, and a new snapshot is copied into
 * the party before its clients reconnect.
 */
import type { Area } from "../../core/createService";
import { HttpError, notFound } from "../../core/HttpError";
import { defaultPartyModel, findPartyModel } from "../../seed/chatModels";
import type { Account } from "../accounts/accounts";
import { copyStoryVersion } from "../content/versions";
import { announce, kick } from "./membership";
import type { Party } from "./parties";
import { createPartyEvents } from "./partyEvents";
import { presentParty } from "./presentParty";
import { readPartyModel } from "./readInput";

/** Changes of a party by its host. All members can replace a retired chat model. */
export const hostRoutes: Area = ({ world, services: { gen } }) => {
  // The lookup also finds kicked members, so the status is compared here. Strangers, kicked
  // members and deleted parties all get the same 404.
  const findOpen = (user: Account, id: string) => {
    const membership = world.parties.findMembership(user.id, id);
    if (membership?.member.status !== "entered" || membership.party.status === "deleted")
      throw new HttpError(404, "No such party", { code: "NOT_FOUND" });
    return membership;
  };
  const findOwn = (user: Account, id: string) => {
    const { party, member } = findOpen(user, id);
    if (member.role === "manager") return party;
    throw new HttpError(403, "For the host only", {
      code: "NOT_LEADER",
      userMessage: "방장만 할 수 있어요",
    });
  };
  const changeModel = (party: Party, chatModelId: string) => {
    // Choosing the current model again posts no message.
    if (party.chatModelId === chatModelId) return;
    party.chatModelId = chatModelId;
    const name = findPartyModel(chatModelId)?.name;
    announce(world, party, {
      type: "managerChangedChatModel",
      content: `대화 모드가 바뀌었어요: ${name}`,
    });
  };

  gen.patch("/party-chats/:id", ({ user, params, body }) => {
    changeModel(findOwn(user, params.id), readPartyModel(body.chatModelId));
  });

  gen.patch("/party-chats/:id/apply-replacement-model", ({ user, params }) => {
    const { party } = findOpen(user, params.id);
    const model = findPartyModel(party.chatModelId);
    // A model that is still offered stays, so this route gives members no way to switch models at
    // will.
    if (!model || model.deletedAt) changeModel(party, defaultPartyModel._id);
    return presentParty(world, party, user);
  });

  gen.post("/party-chats/:id/kick", ({ user, params, body }) => {
    const party = findOwn(user, params.id);
    const member = party.members.find(({ _id }) => _id === body.userPartyChatId);
    // Unknown ids, people who are already gone and the host all end in the same 404.
    if (member?.status !== "entered" || member.role === "manager") throw notFound("member");
    kick(world, party, member);
  });

  gen.post("/party-chats/:id/snapshot/apply", ({ user, params }) => {
    const party = findOwn(user, params.id);
    Object.assign(party, copyStoryVersion(party.story, party.baseSetId));
    world.part(createPartyEvents).reconnectClients(party._id);
  });
};
