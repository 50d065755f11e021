/*
 * Brings the brood or class query into one list shape, so a single view can show either.
 */
import { useGetARPGBrood, useGetARPGClass } from "@/features/arpg/queries";
import type { ARPGOption, ARPGOptionKind } from "@/features/arpg/records/game";

type Group = { type: string; options: ARPGOption[] };

/** Broods or classes of the game in a common format. */
export function useOptionGroups({ gameId, type }: { gameId: string; type: ARPGOptionKind }) {
  // Both hooks run for either type, as hooks can't be called conditionally.
  const broods = useGetARPGBrood({ gameId });
  const classes = useGetARPGClass({ gameId });
  const { isError, refetch } = type === "brood" ? broods : classes;
  const groups: Group[] | undefined =
    type === "brood"
      ? broods.data?.broodTypes.map((group) => ({ type: group.type, options: group.broods }))
      : classes.data?.classCategoryType.map((group) => ({
          type: group.type,
          options: group.classCategories,
        }));
  // Data that is already there outranks an error, so a failed refetch keeps the list.
  return { groups, hasFailed: isError && !groups, refetch };
}
