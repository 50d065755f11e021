/*
 * Builds a story's page with its information and comment tabs, or a reduced page when the visitor
 * may not read the story. Loading the story, the sign-in state and the adult verification feed a
 * chain of early returns; only a request that passes them reaches the tabs. The open tab is
 * mirrored into the route params, from which the initial tab is read again on the next mount.
 * Until the story arrives, each tab shows a spinner under the normal header.
 */
import { useNavigation } from "@react-navigation/native";
import Ellipsis from "lucide-react-native/icons/ellipsis-vertical";
import { type ReactNode, useEffect, useEffectEvent, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { hitSlop } from "@/components/common/layouts/layout";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { PebbitLoadingIndicator } from "@/components/common/popups/PebbitLoadingIndicator";
import { Tabs } from "@/components/common/tabs/Tabs";
import { CommentBlockedView } from "@/components/content/CommentBlockedView";
import { UnavailableCharacter } from "@/components/content/UnavailableCharacter";
import { CommentTabView } from "@/components/storyDetail/CommentTabView";
import { useStoryUserActions } from "@/components/storyDetail/useStoryUserActions";
import type { Story } from "@/features/content/records";
import { useGateAction } from "@/features/session/useGateAction";
import { getIsOwner } from "@/features/storyDetail/press/getCardProperties";
import { useAdultVerificationStatus } from "@/features/verification/useAdultVerificationStatus";
import type { AppParamList } from "@/services/navigation/routes";
import { InfoTabView } from "./InfoTabView";
import { useStoryViewed } from "./useStoryViewed";

const TITLE = "스토리 정보";

const styles = StyleSheet.create({ centre: { flex: 1, alignItems: "center", justifyContent: "center" } });

const LoadingView = () => (
  <View style={styles.centre}>
    <PebbitLoadingIndicator />
  </View>
);

/** The page without its tabs and its menu. */
const ClosedPage = ({ children }: { children: ReactNode }) => (
  <ScreenLayout bgColor="card">
    <TopNavigation title={TITLE} back />
    {children}
  </ScreenLayout>
);

/** Nobody may read it, or only somebody else. */
const isClosed = (story: Story) =>
  story.status === "blocked" ||
  story.status === "deleted" ||
  (story.visibility === "private" && !getIsOwner(story));

/**
 * The refs and the tab position last as long as the component is mounted and aren't reset by a new
 * `characterId`. A caller that switches stories in place needs a `key` to start afresh.
 */
export function StoryInfo(params: AppParamList["StoryInfoScreen"]) {
  const { characterId, funnelId, initialTabKey } = params;
  const { character, recentChat, isLookingUp, onPressActions, onPressLike, onPressCancelLike } =
    useStoryUserActions(characterId);
  const navigation = useNavigation();
  const { isGuest, runGate } = useGateAction();
  const verification = useAdultVerificationStatus();
  useStoryViewed(character, params);

  // The comparison with `true` turns a story that hasn't loaded into a plain `false`, so no
  // sign-in starts on a guess.
  const isGuestAdult = isGuest && character?.isAdult === true;
  const hasRunGate = useRef(false);
  // The route to return to is read when the gate runs, not when the effect was set up. The flag is
  // set before `runGate`, so a rerun of the effect can't open a second sign-in.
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

  // The spinner replaces the story from the first render that knows it is adult, before the effect
  // has even started the sign-in. Its contents are therefore never rendered for a guest.
  if (isGuestAdult) {
    return (
      <ClosedPage>
        <LoadingView />
      </ClosedPage>
    );
  }
  // For adult stories access hangs on `isAdultVerified` alone, so an unknown or failed
  // verification keeps the page shut. The branches inside only choose the explanation.
  if (character && (isClosed(character) || (character.isAdult && !verification.isAdultVerified))) {
    // Tells "not known yet" from "known and refused". An open adult story with `isKnown` false
    // gets the spinner, or a retry after a failure; a deleted one goes straight to the unavailable
    // view.
    const isUnsure = !isClosed(character) && !verification.isKnown;
    const { detailDescription, original } = character;
    return (
      <ClosedPage>
        {isUnsure && verification.hasFailed ? (
          <ListFailure title="성인 인증 상태를 확인하지 못했어요" onRetry={verification.refetch} />
        ) : isUnsure ? (
          <LoadingView />
        ) : (
          <UnavailableCharacter
            character={{ ...character, description: detailDescription, isOriginal: original?.isOriginal }}
          />
        )}
      </ClosedPage>
    );
  }

  // The positions matter: 0 is the information and 1 the comments, and both `initialIndex` and
  // `onIndexChange` below rely on that. Insert or reorder tabs only together with those numbers.
  // The list is rebuilt on each render, so its functions see the current story and chat.
  const tabs = [
    {
      key: "info",
      title: "정보",
      renderComponent: ({ jumpTo }: { jumpTo: (key: string) => void }) =>
        character ? (
          <InfoTabView
            {...params}
            character={character}
            recentChat={recentChat}
            isLookingUp={isLookingUp}
            onPressLike={onPressLike}
            onPressCancelLike={onPressCancelLike}
            jumpTo={jumpTo}
          />
        ) : (
          <LoadingView />
        ),
    },
    {
      key: "comment",
      title: "댓글",
      // The story is checked first because `isCommentBlocked` can't be read before it has loaded.
      // Blocked comments replace the whole comment view, so that view isn't mounted at all.
      renderComponent: () => {
        if (!character) return <LoadingView />;
        return character.isCommentBlocked ? <CommentBlockedView /> : <CommentTabView story={character} />;
      },
    },
  ];
  // The tab goes to the params and back by the same rule: index 1 is stored as "comment" and read
  // as 1, while index 0 is stored as undefined, which clears an earlier "comment". Any other key
  // opens the information tab. The menu in the header is available even while the story is
  // loading.
  return (
    <KeyboardScreenLayout bgColor="card">
      <TopNavigation
        title={TITLE}
        back
        RightElement={
          <ThemedIcon.Pressable
            width={24}
            hitSlop={hitSlop.small}
            accessibilityRole="button"
            accessibilityLabel="더보기"
            onPress={onPressActions}
          >
            <Ellipsis />
          </ThemedIcon.Pressable>
        }
      />
      <Tabs
        tabs={tabs}
        initialIndex={initialTabKey === "comment" ? 1 : 0}
        // A sign-in and a reload come back to it.
        onIndexChange={(index) =>
          navigation.setParams({ initialTabKey: index === 1 ? "comment" : undefined } as never)
        }
        lazy
        showTabSeparator
      />
    </KeyboardScreenLayout>
  );
}
