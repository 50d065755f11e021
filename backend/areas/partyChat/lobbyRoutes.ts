import type { Area } from "../../core/Area";
import { notFound } from "../../core/HttpError";
import { paginate } from "../../core/paginate";
import { listParties } from "./listParties";
import { lobbyBanners } from "./lobbyBanners";
import { presentParty } from "./presentParty";

/** What the lobby and invitations show, to guests as well. */
export const lobbyRoutes: Area = ({ world, services: { gen, tavio } }) => {
  tavio.open.get("/banners", ({ query }) => ({ banners: query.home === "partyChat" ? lobbyBanners : [] }));

  gen.open.get("/party-chats", ({ user, query }) => {
    const found = listParties(world, user, query);
    // A story's few parties come at once.
    if (query.storyId !== undefined) return { partyChats: found };
    const { items, nextCursor } = paginate(found, query, 10);
    return { partyChats: items, nextCursor };
  });

  gen.open.get("/party-chats/:id", ({ user, params }) => {
    const party = world.parties.get(params.id);
    if (!party) throw notFound("party");
    return presentParty(world, party, user);
  });
};
