import dayjs from "dayjs";
import type { World } from "../../world";

export const GROWN_UP = 19;

/** Whether somebody is no grown-up by the birth date of their profile. */
export function isYoungReader(world: World, userId: string): boolean {
  const zorliUid = world.accounts.find(userId)?.zorliUid ?? "";
  const birth = world.profiles.ofAccount(zorliUid)?.birth;
  return birth !== undefined && dayjs(birth).add(GROWN_UP, "year").isAfter(dayjs());
}
