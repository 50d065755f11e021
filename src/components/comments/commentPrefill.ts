import type { CommentTarget } from "@/features/comments/threads/getCommentThread";
import { type RedirectTarget, useRedirectUrlStore } from "@/services/session/useRedirectUrlStore";

type Place = CommentTarget & { parentId?: string };

const SCREENS = { stories: "StoryInfoScreen", characters: "CharacterInfoScreen", feeds: undefined } as const;

function leadsTo(target: RedirectTarget | null, { targetType, targetId, parentId }: Place): boolean {
  const params = (target?.params ?? {}) as { characterId?: string; commentId?: string };
  if (parentId) return target?.screen === "CommentReplyScreen" && params.commentId === parentId;
  return target !== null && target.screen === SCREENS[targetType] && params.characterId === targetId;
}

/** Hands what a guest has typed to the screen that they come back to, if it takes it. */
export const addCommentPrefill = (target: RedirectTarget, text: string, place: Place): RedirectTarget =>
  text && leadsTo(target, place) ? { ...target, prefillText: text } : target;

/** What a guest had typed here before signing in. */
export function readCommentPrefill(place: Place): string {
  const { redirectUrl } = useRedirectUrlStore.getState();
  return (leadsTo(redirectUrl, place) && redirectUrl?.prefillText) || "";
}

export function clearCommentRedirect(place: Place) {
  const { redirectUrl, clearRedirectUrl } = useRedirectUrlStore.getState();
  if (leadsTo(redirectUrl, place)) clearRedirectUrl();
}
