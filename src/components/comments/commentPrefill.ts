/*
 * Carries a guest's unsent text across sign-in by storing it in the pending redirect, and reads or
 * clears it only if that redirect leads to the same thread.
 */
import type { CommentTarget } from "@/features/comments/threads";
import { type RedirectTarget, useRedirectUrlStore } from "@/services/session/guestStores";

type PrefillTarget = CommentTarget & { parentId?: string };

/**
 * No screen is named for feeds, so text there is matched through parentId, for replies.
 */
const SCREENS = { stories: "StoryInfoScreen", characters: "CharacterInfoScreen", feeds: undefined } as const;

function isRedirectTo(
  target: RedirectTarget | null,
  { targetType, targetId, parentId }: PrefillTarget,
): boolean {
  const params = (target?.params ?? {}) as { characterId?: string; commentId?: string };
  // A reply is matched by its parent comment alone.
  if (parentId) return target?.screen === "CommentReplyScreen" && params.commentId === parentId;
  return target !== null && target.screen === SCREENS[targetType] && params.characterId === targetId;
}

/** Adds a guest's text to the redirect after sign-in. Returns the function that stops this. */
export const saveTextForSignIn = (target: PrefillTarget, getText: () => string) =>
  useRedirectUrlStore.subscribe(({ redirectUrl, setRedirectUrl }) => {
    const prefillText = getText();
    // Setting the redirect runs this subscriber again; the prefillText already present then ends
    // the loop. It also means the first text saved is kept.
    if (!prefillText || !redirectUrl || redirectUrl.prefillText || !isRedirectTo(redirectUrl, target)) return;
    setRedirectUrl({ ...redirectUrl, prefillText });
  });

/** The text that a guest typed before signing in. */
export function readCommentPrefill(target: PrefillTarget): string {
  const { redirectUrl } = useRedirectUrlStore.getState();
  return (isRedirectTo(redirectUrl, target) && redirectUrl?.prefillText) || "";
}

export function clearCommentRedirect(target: PrefillTarget) {
  const { redirectUrl, clearRedirectUrl } = useRedirectUrlStore.getState();
  if (isRedirectTo(redirectUrl, target)) clearRedirectUrl();
}
