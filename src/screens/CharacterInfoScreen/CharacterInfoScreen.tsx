/*
 * Shows the page of one character, chosen by the route's parameters. The screen reads the route
 * and mounts `CharacterInfo`, which loads the character with its actions and hands them to the
 * tabs of `WorkPage`. Until the character arrives, the page frame stands without tab renderers; a
 * closed character gets a notice in place of the page. One page view is logged per mount.
 */
import { useEffect, useRef } from "react";
import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { UnavailableCharacter } from "@/components/content/UnavailableCharacter";
import { WorkPage } from "@/components/content/WorkPage";
import type { Character } from "@/features/content/records";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { ANALYTICS_TOOL, Analytics } from "@/services/analytics/Analytics";
import type { AppParamList } from "@/services/navigation/routes";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { CommentTabView } from "./Comments";
import { InfoTabView } from "./InfoTabView";
import { useCharacterUserActions } from "./useCharacterUserActions";
import { useOnePagePerCharacter } from "./useOnePagePerCharacter";

/** Logs one page view, once the character is loaded. */
function useCharacterViewed(character?: Character, funnelId?: string) {
  // A ref keeps the flag across renders without causing one. It starts anew with each mount, so
  // another character, which remounts the page through its key, is logged again.
  const isLogged = useRef(false);
  useEffect(() => {
    // The effect runs again when the character object changes, for example after a like or a
    // refetch. The flag keeps such runs from logging another view.
    if (!character || isLogged.current) return;
    isLogged.current = true;
    const attributes = {
      character_id: character._id,
      character_name: character.name,
      creator_name: character.creator.nickname,
    };
    AirbridgeController.trackEvent("view_single_character_detail", {}, attributes);
    Analytics.logEvent(
      "view_single_character_detail",
      {
        ...attributes,
        feature_name: "single_character",
        funnel_id: funnelId,
        service_detail: "my_page",
      },
      [ANALYTICS_TOOL.FIREBASE, ANALYTICS_TOOL.MIXPANEL, ANALYTICS_TOOL.POMARO],
    );
  }, [character, funnelId]);
}

const TITLE = "캐릭터 정보";

function CharacterInfo(params: AppParamList["CharacterInfoScreen"] & { screenName: string }) {
  const { characterId, funnelId, initialTabKey, screenName } = params;
  // `actions` collects what is left of the result: the recent chat, its loading flag and the like
  // handler. They are spread into the info tab as props.
  const { character, isOwner, onPressActions, ...actions } = useCharacterUserActions({
    characterId,
    screenName,
  });
  useCharacterViewed(character, funnelId);
  // Hooks must run in the same order on each render, so they all stand above the early return for
  // a closed character.
  useOnePagePerCharacter(characterId);

  // Blocked and deleted characters are closed to their owner too, private ones just to others.
  // During loading the value is undefined, so the normal page is drawn.
  const isClosed =
    character &&
    (["blocked", "deleted"].includes(character.status) || (character.visibility === "private" && !isOwner));
  if (isClosed) {
    return (
      <ScreenLayout bgColor="card">
        <TopNavigation title={TITLE} back />
        <UnavailableCharacter
          character={{
            ...character,
            description: character.simpleDescription,
            isAdult: false,
            isOriginal: false,
          }}
        />
      </ScreenLayout>
    );
  }
  return (
    <WorkPage
      title={TITLE}
      initialTabKey={initialTabKey}
      onPressActions={onPressActions}
      renderInfo={
        character &&
        ((jumpTo) => <InfoTabView {...params} {...actions} character={character} jumpTo={jumpTo} />)
      }
      renderComments={character && (() => <CommentTabView character={character} />)}
      isCommentBlocked={character?.isCommentBlocked}
    />
  );
}

/** The `key` resets the state when the route changes to another character. */
export default function CharacterInfoScreen() {
  const { name, params } = useRootRoute<"CharacterInfoScreen">();
  // The character query is asked to throw its errors, so the boundary has to stand outside the
  // component that runs it.
  return (
    <NetworkErrorBoundary key={params.characterId}>
      <CharacterInfo {...params} screenName={name} />
    </NetworkErrorBoundary>
  );
}
