import type { Area } from "../../core/Area";
import { createDrafts } from "./createDrafts";

export const builderRoutes: Area = ({ world, services: { tavio } }) => {
  tavio.post(
    "/temp-stories",
    ({ user }) => world.part(createDrafts).add({ userId: user.id, type: "story" })._id,
  );
};
