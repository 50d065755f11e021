import { useEffect, useEffectEvent, useRef } from "react";
import type { PartyMessage } from "@/features/partyChat/records";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";

/** By then the list has taken in the message's place. */
const SETTLE_MS = 100;

/** Whoever has just written sees it, wherever they were reading. */
export function useShowOwnMessage(newest: PartyMessage | undefined, show: () => void) {
  const myUserId = useUserProfileStore(({ userProfile }) => userProfile?.userId);
  const newestId = newest?._id;
  const isMine = newest?.userId !== undefined && newest.userId === myUserId;
  const lastId = useRef<string | undefined>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout> | undefined>(undefined);
  const scroll = useEffectEvent(show);
  useEffect(() => {
    const isNew = lastId.current !== undefined && lastId.current !== newestId;
    lastId.current = newestId;
    if (isNew && isMine) timer.current = setTimeout(() => scroll(), SETTLE_MS);
  }, [newestId, isMine]);
  useEffect(() => () => clearTimeout(timer.current), []);
}
