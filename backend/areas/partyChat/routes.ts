import type { Area } from "../../core/Area";
import { parties } from "../../seed/parties";
import { mayRead } from "../content/mayRead";
import { createMemberships } from "./createMemberships";
import { membershipRoutes } from "./membershipRoutes";
import { presentParty } from "./presentParty";

const DAY_MS = 24 * 60 * 60 * 1000;
const BAR_DAYS = 3;

export const partyChatRoutes: Area = (backend) => {
  const {
    world,
    services: { tavio, gen },
  } = backend;
  membershipRoutes(backend);

  gen.open.get("/party-chats", ({ user, query }) => ({
    partyChats: parties.flatMap((party) => {
      const story = world.catalogue.stories.get(party.storyId);
      const isClosed = world.part(createMemberships).isClosed(party.id);
      const isWanted = !isClosed && (query.storyId === undefined || query.storyId === party.storyId);
      return story && isWanted && mayRead(world, user, story)
        ? [presentParty(world, party, story, user)]
        : [];
    }),
  }));

  tavio.get("/profile-sanctions/check", ({ query }) => {
    if (query.sanctionType !== "PARTY_CHAT_BLOCK" || !world.operator.state.barsFromParties)
      return { isSanctioned: false };
    const startAt = new Date();
    const endAt = new Date(startAt.getTime() + BAR_DAYS * DAY_MS);
    return {
      isSanctioned: true,
      sanctionDetails: { startAt: startAt.toISOString(), endAt: endAt.toISOString() },
    };
  });
};
