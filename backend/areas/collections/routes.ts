import type { Area } from "../../core/Area";
import { notFound } from "../../core/HttpError";
import { describeEndings } from "./endings";
import { describeImages } from "./images";

const TURNS_FOR_AN_IMAGE = 6;

/** A snapshot is one published version of a work. */
const readWorkId = (snapshotId: string) => snapshotId.replace(/-snapshot-\d+$/, "");

/** What readers have collected in each work and not looked at yet. */
export const collectionRoutes: Area = ({ world, services: { tavio } }) => {
  const answer =
    (kind: "images" | "endings") =>
    ({ user, params }: { user: { id: string }; params: { id: string } }) =>
      world.newlyCollected.has(`${user.id} ${kind} ${params.id}`);
  tavio.get("/collected-images/stories/:id/has-new", answer("images"));
  tavio.get("/collected-images/characters/:id/has-new", answer("images"));
  tavio.get("/collected-endings/stories/:id/has-new", answer("endings"));

  for (const kind of ["stories", "characters"]) {
    tavio.post(`/collected-images/${kind}/:id/check`, ({ user, params }) => {
      world.newlyCollected.delete(`${user.id} images ${params.id}`);
    });
  }

  tavio.get("/collected-images/story-snapshots/:snapshotId/info", ({ user, params }) => {
    const story = world.catalogue.stories.get(readWorkId(params.snapshotId));
    if (!story) throw notFound("story");
    const turns = world.chats.of(user.id).find((room) => room.story === story)?.messages.length ?? 0;
    return describeImages(story, Math.floor(turns / TURNS_FOR_AN_IMAGE));
  });

  tavio.get("/collected-images/character-snapshots/:snapshotId/info", ({ params }) => {
    const character = world.catalogue.characters.get(readWorkId(params.snapshotId));
    if (!character) throw notFound("character");
    return describeImages(character, 0);
  });

  tavio.get(
    "/collected-endings/story-snapshots/:snapshotId/base-sets/:baseSetId/endings",
    async ({ user, params }) => {
      const story = world.catalogue.stories.get(readWorkId(params.snapshotId));
      if (!story) throw notFound("story");
      const turns = world.chats.of(user.id).find((room) => room.story === story)?.messages.length ?? 0;
      return { endings: await describeEndings(story, Math.floor(turns / 12)) };
    },
  );
};
