import type { World } from "../../world";

const REWARDS: Record<string, number> = { attendance: 350, welcomeMission6: 300, welcomePebbit: 500 };

const ANNOUNCEMENT = "contents-common-attendance-mission-pebbit-quantity";

/** Number of pebbits of a reward. For attendance, the feature flag overrides it. */
export function getReward({ operator }: World, type: string): number {
  const { isOn, payload } = operator.state.flags[ANNOUNCEMENT] ?? {};
  const announced = type === "attendance" && isOn ? (payload as { quantity?: unknown })?.quantity : undefined;
  return typeof announced === "number" && announced >= 0 ? announced : (REWARDS[type] ?? 0);
}
