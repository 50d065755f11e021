import type { Area } from "../../core/Area";

/** What readers have collected in each work and not looked at yet. */
export const collectionRoutes: Area = ({ world, services: { tavio } }) => {
  const answer =
    (kind: "images" | "endings") =>
    ({ user, params }: { user: { id: string }; params: { id: string } }) =>
      world.newlyCollected.has(`${user.id} ${kind} ${params.id}`);
  tavio.get("/collected-images/stories/:id/has-new", answer("images"));
  tavio.get("/collected-images/characters/:id/has-new", answer("images"));
  tavio.get("/collected-endings/stories/:id/has-new", answer("endings"));
};
