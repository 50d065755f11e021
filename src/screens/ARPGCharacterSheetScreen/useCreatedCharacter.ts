/*
 * Posts the draft on mount and writes the new card's id into the route's params, where it marks
 * the draft as done. Meanwhile the draft is kept in unseenCharacters, until there is an id or the
 * request has failed.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { unseenCharacters } from "@/features/arpg/cards/unseenCharacters";
import { usePostARPGCharacterCard } from "@/features/arpg/sheet/usePostARPGCharacterCard";
import type { AppParamList } from "@/services/navigation/routes";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

export type Draft = Extract<AppParamList["ARPGCharacterSheetScreen"], { mode: "create" }>;

/** Has the draft's character made, unless that has been done: the browser's "forward" opens the same page again. */
export function useCreatedCharacter(draft: Draft) {
  const { characterData, creationKey, cardId } = draft;
  const navigation = useRootNavigation();
  const [isLate, setLate] = useState(false);
  const { mutate, isError } = usePostARPGCharacterCard(
    (card) => navigation.setParams("ARPGCharacterSheetScreen", { cardId: card._id }),
    () => setLate(true),
  );
  const hasBegun = useRef(false);
  const create = useEffectEvent(() => {
    // The id stops a repeat when the page is opened again; the ref stops one when the effect runs
    // twice in the same mount, as in Strict Mode.
    if (cardId || hasBegun.current) return;
    hasBegun.current = true;
    unseenCharacters.add(draft);
    mutate({ characterData, creationKey });
  });
  useEffect(() => create(), []);
  const isSettled = cardId !== undefined || isError;
  useEffect(() => {
    if (isSettled) unseenCharacters.remove({ creationKey });
  }, [isSettled, creationKey]);
  return { hasFailed: isError, isLate };
}
