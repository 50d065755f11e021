import type { LegendListRef } from "@legendapp/list/react-native";

/** Offsets are rounded. */
const TOLERANCE = 2;

/** Rows that were never drawn may be higher than was guessed: then the way goes on at its end. */
export async function scrollToNewest(list: LegendListRef | null) {
  await list?.scrollToEnd({ animated: true });
  if (list && list.getState().distanceFromEnd > TOLERANCE) await list.scrollToEnd({ animated: false });
}
