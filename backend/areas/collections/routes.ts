import type { Area } from "../../core/Area";
import { notFound } from "../../core/HttpError";
import { describeEndings } from "./endings";

/** What readers have collected in each work and not looked at yet. */
export const collectionRoutes: Area = ({ world, services: { tavio } }) => {
  const answer =
    (kind: "images" | "endings") =>
    ({ user, params }: { user: { id: string }; params: { id: string } }) =>
      world.newlyCollected.has(`${user.id} ${kind} ${params.id}`);
  tavio.get("/collected-images/stories/:id/has-new", answer("images"));
  tavio.get("/collected-images/characters/:id/has-new", answer("images"));
  tavio.get("/collected-endings/stories/:id/has-new", answer("endings"));

  tavio.get(
    "/collected-endings/story-snapshots/:snapshotId/base-sets/:baseSetId/endings",
    async ({ user, params }) => {
      const story = world.catalogue.stories.get(params.snapshotId.replace(/-snapshot-\d+$/, ""));
      if (!story) throw notFound("story");
      const turns = world.chats.of(user.id).find((room) => room.story === story)?.messages.length ?? 0;
      return { endings: await describeEndings(story, Math.floor(turns / 12)) };
    },
  );
};
