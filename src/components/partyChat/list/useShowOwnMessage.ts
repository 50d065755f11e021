import { useEffect, useEffectEvent, useRef } from "react";
import { partyChatDraftKey } from "@/features/chat/drafts/draftKeys";
import { useChatInputDraftStore } from "@/features/chat/drafts/useChatInputDraftStore";
import type { PartyMessage } from "@/features/partyChat/records";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";

/** By then the list has taken in the message's place. */
const SETTLE_MS = 100;

/** Whoever has just written in this window sees it, wherever they were reading. */
export function useShowOwnMessage(newest: PartyMessage | undefined, show: () => void) {
  const myUserId = useUserProfileStore(({ userProfile }) => userProfile?.userId);
  const draftKey = partyChatDraftKey(newest?.partyChatId ?? "");
  const pendingId = useChatInputDraftStore(({ drafts }) => drafts[draftKey]?.pendingId);
  const sentId = useRef<string | undefined>(undefined);
  const newestId = newest?._id;
  const lastId = useRef<string | undefined>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout> | undefined>(undefined);

  const follow = useEffectEvent(() => {
    const { userId, requestId } = newest ?? {};
    // Services that don't know the ids of requests tell only whose message it is.
    const isFromHere = requestId ? requestId === sentId.current : userId !== undefined && userId === myUserId;
    if (isFromHere) timer.current = setTimeout(() => scroll(), SETTLE_MS);
  });
  const scroll = useEffectEvent(show);
  useEffect(() => {
    if (pendingId) sentId.current = pendingId;
  }, [pendingId]);
  useEffect(() => {
    const isNew = lastId.current !== undefined && lastId.current !== newestId;
    lastId.current = newestId;
    if (isNew) follow();
  }, [newestId]);
  useEffect(() => () => clearTimeout(timer.current), []);
}
