import type { CommentTarget } from "@/features/comments/threads";
import { type RedirectTarget, useRedirectUrlStore } from "@/services/session/guestStores";

type Place = CommentTarget & { parentId?: string };

const SCREENS = { stories: "StoryInfoScreen", characters: "CharacterInfoScreen", feeds: undefined } as const;

function leadsTo(target: RedirectTarget | null, { targetType, targetId, parentId }: Place): boolean {
  const params = (target?.params ?? {}) as { characterId?: string; commentId?: string };
  if (parentId) return target?.screen === "CommentReplyScreen" && params.commentId === parentId;
  return target !== null && target.screen === SCREENS[targetType] && params.characterId === targetId;
}

/** While it runs, a guest who is sent to sign in, by whatever they press, finds what they typed when they come back. */
export const keepForSignIn = (place: Place, getText: () => string) =>
  useRedirectUrlStore.subscribe(({ redirectUrl, setRedirectUrl }) => {
    const prefillText = getText();
    if (!prefillText || !redirectUrl || redirectUrl.prefillText || !leadsTo(redirectUrl, place)) return;
    setRedirectUrl({ ...redirectUrl, prefillText });
  });

/** What a guest had typed here before signing in. */
export function readCommentPrefill(place: Place): string {
  const { redirectUrl } = useRedirectUrlStore.getState();
  return (leadsTo(redirectUrl, place) && redirectUrl?.prefillText) || "";
}

export function clearCommentRedirect(place: Place) {
  const { redirectUrl, clearRedirectUrl } = useRedirectUrlStore.getState();
  if (leadsTo(redirectUrl, place)) clearRedirectUrl();
}
