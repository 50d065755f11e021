import type { Area } from "../../core/createService";
import { refuse } from "../../core/HttpError";
import { paginate } from "../../core/input";
import { announceWork } from "../builder/announceWork";
import { findListedWork } from "../content/findListedWork";
import { findOwnWork } from "../content/findOwnWork";
import { createSeries } from "../series/createSeries";
import { sortWorks } from "../series/sortWorks";
import { getCreatorCash } from "../wallet/cashStoreRoutes";
import { changeVisibility } from "./changeVisibility";
import { findOwnWorks, getType, presentOwnWork } from "./ownWorks";

export const myContentRoutes: Area = ({ world, services: { tavio } }) => {
  tavio.get("/content/me", ({ user, query }) => {
    const wanted = findOwnWorks(world, user).filter(
      (work) =>
        (!query.type || query.type === getType(work)) &&
        (!query.visibility || query.visibility === work.visibility),
    );
    const sorted = sortWorks(wanted, query.sort ?? "createdAt.desc");
    const { items, nextCursor } = paginate(sorted, query);
    return {
      contents: items.map((work) => presentOwnWork(world, work, user)),
      totalCount: sorted.length,
      nextCursor,
    };
  });

  tavio.delete("/content/:entryId", ({ user, params }) => {
    const work = findListedWork(world, user, params.entryId);
    if (work.original?.isOriginal) throw refuse("타비오 오리지널 작품은 삭제할 수 없어요", 403);
    // Existing chats stay.
    work.status = "deleted";
    world.part(createSeries).removeStory(work._id);
  });

  tavio.patch("/characters/:id/visibility", ({ user, params, body }) => {
    const character = findOwnWork(world, user, "character", params.id);
    changeVisibility(world, character, body);
    announceWork(world, character);
  });

  tavio.get("/creators/cash", ({ user }) => ({ balance: getCreatorCash(world, user) }));
};
