/*
 * Decides what a visitor to a story's page gets to see. The route params lead to the story and its
 * user actions, and then the conditions are tried in order: a guest on an adult story is sent to
 * sign in, a closed or age-restricted story gets a reduced page, and everything else gets the
 * tabs. While the story is loading, the tabbed page is shown without its contents. One page view
 * is logged per mounted story, whichever of these is rendered.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef } from "react";
import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { UnavailableCharacter } from "@/components/content/UnavailableCharacter";
import { WorkPage, WorkPageLoading } from "@/components/content/WorkPage";
import { getIsOwner } from "@/features/cards/cardEvents";
import type { Story } from "@/features/content/records";
import { useGateAction } from "@/features/session/useGateAction";
import { useAdultVerificationStatus } from "@/features/verification/verification";
import { removeMarkdown } from "@/lib/markdownText";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { Analytics } from "@/services/analytics/Analytics";
import type { AppParamList } from "@/services/navigation/routes";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { CommentTabView } from "./Comments";
import { InfoTabView } from "./InfoTabView";
import { useStoryUserActions } from "./useStoryUserActions";

type Visit = { featureName?: string; funnelId?: string; serviceDetail?: string };

/** Logs one page view, once the story is loaded. */
function useStoryViewed(story: Story | undefined, { featureName, funnelId, serviceDetail }: Visit) {
  // A ref and not state, as setting it needn't render again. The story object changes after a like
  // or a refetch and reruns the effect; without this flag each change would count as another view.
  const isLogged = useRef(false);
  useEffect(() => {
    if (!story || isLogged.current) return;
    isLogged.current = true;
    const attributes = {
      character_id: story._id,
      character_name: story.name,
      creator_name: story.creator.nickname,
    };
    AirbridgeController.trackEvent("view_character_detail", {}, attributes);
    Analytics.logEvent("view_character_detail", {
      ...attributes,
      feature_name: featureName,
      funnel_id: funnelId,
      service_detail: serviceDetail,
    });
  }, [story, featureName, funnelId, serviceDetail]);
}

const TITLE = "스토리 정보";

/** Layout without tabs and menu. */
const ClosedPage = ({ children }: { children: ReactNode }) => (
  <ScreenLayout bgColor="card">
    <TopNavigation title={TITLE} back />
    {children}
  </ScreenLayout>
);

/** Blocked, deleted or another user's private story. */
const isClosed = (story: Story) =>
  story.status === "blocked" ||
  story.status === "deleted" ||
  (story.visibility === "private" && !getIsOwner(story));

function StoryInfo(params: AppParamList["StoryInfoScreen"]) {
  const { characterId, funnelId, initialTabKey } = params;
  const { character, recentChat, isLookingUp, onPressActions, onPressLike, onPressCancelLike } =
    useStoryUserActions(characterId);
  const { isGuest, runGate } = useGateAction();
  const verification = useAdultVerificationStatus();
  // Called before the early returns, so sign-in, blocked and age-restricted pages are logged as
  // views too.
  useStoryViewed(character, params);

  // Stays false until the story has loaded, since an unloaded story can't yet be known to be
  // adult.
  const isGuestAdult = isGuest && character?.isAdult === true;
  const hasRunGate = useRef(false);
  // An effect event reads the current ids without being a dependency, so the effect reacts to
  // `isGuestAdult` alone. The ref keeps the gate from running twice, for example if the flag turns
  // false and then true again.
  const sendToSignIn = useEffectEvent(() => {
    if (hasRunGate.current) return;
    hasRunGate.current = true;
    runGate({
      redirectUrl: { screen: "StoryInfoScreen", params: { characterId, funnelId } },
      replaceCurrentScreen: true,
    });
  });
  useEffect(() => {
    if (isGuestAdult) sendToSignIn();
  }, [isGuestAdult]);

  // Stands before the closed check, so a guest opening a blocked adult story is asked to sign in
  // first. The loading view fills the page while the gate takes over.
  if (isGuestAdult) {
    return (
      <ClosedPage>
        <WorkPageLoading />
      </ClosedPage>
    );
  }
  if (character && (isClosed(character) || (character.isAdult && !verification.isAdultVerified))) {
    // A closed story is unavailable whatever the verification says, so it never waits for it. For
    // an open adult story, `isKnown` false shows the loading view, or the retry once `hasFailed`
    // is true; `isKnown` true without verification shows the unavailable page.
    const isVerificationUnknown = !isClosed(character) && !verification.isKnown;
    // The description is stripped of Markdown before it is shown. The `&&` skips that call when
    // there is no description.
    const { detailDescription, original } = character;
    return (
      <ClosedPage>
        {isVerificationUnknown && verification.hasFailed ? (
          <ListFailure title="성인 인증 상태를 확인하지 못했어요" onRetry={verification.refetch} />
        ) : isVerificationUnknown ? (
          <WorkPageLoading />
        ) : (
          <UnavailableCharacter
            character={{
              ...character,
              description: detailDescription && removeMarkdown(detailDescription),
              isOriginal: original?.isOriginal,
            }}
          />
        )}
      </ClosedPage>
    );
  }

  // Both render functions are left undefined until the story exists, so the tab views can count on
  // having one.
  return (
    <WorkPage
      title={TITLE}
      initialTabKey={initialTabKey}
      onPressActions={onPressActions}
      renderInfo={
        character &&
        ((jumpTo) => (
          <InfoTabView
            {...params}
            character={character}
            recentChat={recentChat}
            isLookingUp={isLookingUp}
            onPressLike={onPressLike}
            onPressCancelLike={onPressCancelLike}
            jumpTo={jumpTo}
          />
        ))
      }
      renderComments={character && (() => <CommentTabView story={character} />)}
      isCommentBlocked={character?.isCommentBlocked}
    />
  );
}

/** The `key` resets the state when the route changes to another story. */
export default function StoryInfoScreen() {
  // The key covers the refs below it as well, so every story gets its own page view and its own
  // sign-in attempt. Params that change for the same story, such as the chosen starting set, keep
  // the page mounted.
  const { params } = useRootRoute<"StoryInfoScreen">();
  return (
    <NetworkErrorBoundary key={params.characterId}>
      <StoryInfo {...params} />
    </NetworkErrorBoundary>
  );
}
