/*
 * Adds the seeded newcomer to the accounts, created at the current time, with ids derived from the
 * seed's id.
 */
import { newcomer } from "../../seed/newcomer";
import type { World } from "../../world";

/** Adds an account without a profile. */
export function plantNewcomer(world: World) {
  const { id, ...details } = newcomer;
  world.accounts.add({
    ...details,
    id: `user-${id}`,
    zorliUid: id,
    email: `${id}@reader.example`,
    createdAt: new Date().toISOString(),
    userVersion: "2",
  });
}
