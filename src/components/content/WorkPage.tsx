/*
 * Lays out a work's page: a top bar with a menu button above an info tab and a comment tab. The
 * caller supplies both bodies as render functions, and a missing function means the work is still
 * loading, so that tab shows a spinner. The selected tab is read from initialTabKey at the start
 * and written back to the route on each change.
 */
import Ellipsis from "lucide-react-native/icons/ellipsis-vertical";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { hitSlop } from "@/components/common/layouts/layout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { PebbitLoadingIndicator } from "@/components/common/lists/ListLoading";
import { Tabs } from "@/components/common/tabs/Tabs";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

const loadingStyles = StyleSheet.create({
  centre: { flex: 1, alignItems: "center", justifyContent: "center" },
});

export const WorkPageLoading = () => (
  <View style={loadingStyles.centre}>
    <PebbitLoadingIndicator />
  </View>
);

const blockedStyles = StyleSheet.create({
  fill: { flex: 1, alignItems: "center", justifyContent: "center", gap: 4 },
});

const CommentBlockedView = () => (
  <View style={blockedStyles.fill}>
    <Image uri={EMPTY_CASE_IMAGE_URL.CLOSED_COMMENTS} width={80} height={80} />
    <Typo weight="medium" fontColor="lineGray1" textAlign="center">
      댓글 기능이 닫혀있어요
    </Typo>
  </View>
);

type Props = {
  title: string;
  /** "comment" opens the comment tab. */
  initialTabKey?: string;
  /**
   * Called by the menu button in the top bar, which is shown during loading as well, so it must
   * cope with a work that isn't there yet.
   */
  onPressActions: () => void;
  /** Undefined until the work is loaded. */
  renderInfo?: (jumpTo: (key: string) => void) => ReactNode;
  renderComments?: () => ReactNode;
  /**
   * Has no effect until renderComments is given.
   */
  isCommentBlocked?: boolean;
};

/** Page of a story or character with its info and comment tabs. */
export function WorkPage({
  title,
  initialTabKey,
  onPressActions,
  renderInfo,
  renderComments,
  isCommentBlocked,
}: Props) {
  const navigation = useRootNavigation();
  // The order matters: initialIndex and onIndexChange below take index 1 to be the comment tab and
  // index 0 the info tab. A tab added in front or between needs both mappings changed.
  const tabs = [
    {
      key: "info",
      title: "정보",
      // Hands jumpTo on to the info body, so that content there can switch tabs by key, as with
      // jumpTo("comment").
      renderComponent: ({ jumpTo }: { jumpTo: (key: string) => void }) =>
        renderInfo ? renderInfo(jumpTo) : <WorkPageLoading />,
    },
    {
      key: "comment",
      title: "댓글",
      renderComponent: () => {
        // Loading is checked before the block, so the closed notice can't show up ahead of the
        // work itself.
        if (!renderComments) return <WorkPageLoading />;
        return isCommentBlocked ? <CommentBlockedView /> : renderComments();
      },
    },
  ];
  return (
    <KeyboardScreenLayout bgColor="card">
      <TopNavigation
        title={title}
        back
        RightElement={
          <ThemedIcon.Pressable
            color="lineGray1"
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
        // Keep the tab in the route, so that it is restored after signing in or reloading.
        onIndexChange={(index) =>
          navigation.setParams("StoryInfoScreen", { initialTabKey: index === 1 ? "comment" : undefined })
        }
        lazy
        showTabSeparator
      />
    </KeyboardScreenLayout>
  );
}
