import { newcomer } from "../../seed/newcomer";
import type { World } from "../../world";

/** Adds somebody without a profile, who holds nothing. */
export function plantNewcomer(world: World) {
  const { id, ...details } = newcomer;
  const userId = `user-${id}`;
  world.accounts.add({
    ...details,
    id: userId,
    zorliUid: id,
    email: `${id}@reader.example`,
    createdAt: new Date().toISOString(),
    userVersion: "2",
  });
  Object.assign(world.wallets.of(userId), { rows: [], payments: [] });
}
