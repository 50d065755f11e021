import type { World } from "../../world";

const REWARDS: Record<string, number> = { attendance: 350, welcomeMission6: 300, welcomePebbit: 500 };

const QUANTITY_FLAG = "contents-common-attendance-mission-pebbit-quantity";

/** Number of pebbits of a reward. For attendance, the feature flag overrides it. */
export function getReward({ operator }: World, type: string): number {
  const { isOn, payload } = operator.state.flags[QUANTITY_FLAG] ?? {};
  const flagQuantity =
    type === "attendance" && isOn ? (payload as { quantity?: unknown })?.quantity : undefined;
  return typeof flagQuantity === "number" && flagQuantity >= 0 ? flagQuantity : (REWARDS[type] ?? 0);
}
