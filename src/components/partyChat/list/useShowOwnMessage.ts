import { useEffect, useEffectEvent, useRef } from "react";
import type { PartyMessage } from "@/features/partyChat/records";
import { useUserProfileStore } from "@/features/userProfile/myProfile";

/** The list has taken in the new message by then. */
const SETTLE_MS = 100;

/** Scrolls to the user's own new message, wherever the list stands. */
export function useShowOwnMessage(newest: PartyMessage | undefined, show: () => void) {
  const myUserId = useUserProfileStore(({ userProfile }) => userProfile?.userId);
  const newestId = newest?._id;
  const lastId = useRef<string | undefined>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout> | undefined>(undefined);

  const scroll = useEffectEvent(show);
  const follow = useEffectEvent(() => {
    if (newest?.userId && newest.userId === myUserId) timer.current = setTimeout(() => scroll(), SETTLE_MS);
  });
  useEffect(() => {
    const isNew = lastId.current !== undefined && lastId.current !== newestId;
    lastId.current = newestId;
    if (isNew) follow();
  }, [newestId]);
  useEffect(() => () => clearTimeout(timer.current), []);
}
