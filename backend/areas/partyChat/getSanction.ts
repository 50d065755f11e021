/*
 * Derives a ban from one operator flag: getSanction reports it with its period, and checkSanction
 * turns it into a 403 error.
 */
import { HttpError } from "../../core/HttpError";
import type { World } from "../../world";

const DAY_MS = 24 * 60 * 60 * 1000;
const BAR_DAYS = 3;

/** Whether people may use parties, and from when to when they may not. */
export function getSanction({ operator }: World) {
  if (!operator.state.barsFromParties) return { isSanctioned: false };
  const startAt = new Date();
  // Three days are 3 * 86,400,000 = 259,200,000 ms, counted from the moment of this call.
  const endAt = new Date(startAt.getTime() + BAR_DAYS * DAY_MS);
  return {
    isSanctioned: true,
    sanctionDetails: { startAt: startAt.toISOString(), endAt: endAt.toISOString() },
  };
}

export function checkSanction(world: World) {
  if (getSanction(world).isSanctioned)
    throw new HttpError(403, "Barred from parties", { userMessage: "파티챗 이용이 정지되었어요" });
}
