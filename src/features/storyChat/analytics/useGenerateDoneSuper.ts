/*
 * Links the two persisted stores to Airbridge: each call raises the count, and a count of 30, 60,
 * 100 or 150 sends one event unless its flag is already set. The hook calls no React hooks and
 * returns the same function each time, so its identity is stable in dependency lists.
 */
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import type { EventProperties } from "@/services/analytics/Analytics";
import { useGenerateDoneCountStore } from "./useGenerateDoneCountStore";
import { useGenerateDoneSuperStore } from "./useGenerateDoneSuperStore";

const MILESTONES = [30, 60, 100, 150];
const LAST_MILESTONE = 150;

function countGeneratedAnswer(properties: EventProperties) {
  const { getGenerateDoneCount, incrementGenerateDoneCount } = useGenerateDoneCountStore.getState();
  const { isGenerateDoneMilestoneAchieved, setGenerateDoneMilestone } = useGenerateDoneSuperStore.getState();
  const count = getGenerateDoneCount() + 1;
  // Ends before the increment, so this function stores no count above 150.
  if (count > LAST_MILESTONE) return;
  incrementGenerateDoneCount();
  const key = String(count);
  if (!MILESTONES.includes(count) || isGenerateDoneMilestoneAchieved(key)) return;
  // At count 60 the flag "60" is set first, then `generate_done_super_60` is sent.
  setGenerateDoneMilestone(key, true);
  AirbridgeController.trackEvent(`generate_done_super_${key}`, undefined, properties);
}

/** Counts a generated answer, and reports each milestone once. */
export const useGenerateDoneSuper = () => countGeneratedAnswer;
