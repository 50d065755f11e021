/*
 * Answers two reads about the requesting user: their verification and their account's creation
 * time.
 */
import type { Area } from "../../core/createService";

export const verificationRoutes: Area = ({ world, services: { tavio } }) => {
  tavio.get("/user/verify", ({ user }) => world.verifications.of(user.id));
  tavio.get("/user/extend", ({ user }) => ({ createdAt: user.createdAt }));
};
