import Ellipsis from "lucide-react-native/icons/ellipsis-vertical";
import type { ReactNode } from "react";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { hitSlop } from "@/components/common/layouts/layout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { Tabs } from "@/components/common/tabs/Tabs";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { CommentBlockedView } from "./CommentBlockedView";
import { WorkPageLoading } from "./WorkPageLoading";

type Props = {
  title: string;
  /** "comment" opens the page on its comments. */
  initialTabKey?: string;
  onPressActions: () => void;
  /** Both come with the work. */
  renderInfo?: (jumpTo: (key: string) => void) => ReactNode;
  renderComments?: () => ReactNode;
  isCommentBlocked?: boolean;
};

/** The page of a work: what it is, and what people say of it. */
export function WorkPage({
  title,
  initialTabKey,
  onPressActions,
  renderInfo,
  renderComments,
  isCommentBlocked,
}: Props) {
  const navigation = useRootNavigation();
  const tabs = [
    {
      key: "info",
      title: "정보",
      renderComponent: ({ jumpTo }: { jumpTo: (key: string) => void }) =>
        renderInfo ? renderInfo(jumpTo) : <WorkPageLoading />,
    },
    {
      key: "comment",
      title: "댓글",
      renderComponent: () => {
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
        // A sign-in and a reload come back to it.
        onIndexChange={(index) =>
          navigation.setParams("StoryInfoScreen", { initialTabKey: index === 1 ? "comment" : undefined })
        }
        lazy
        showTabSeparator
      />
    </KeyboardScreenLayout>
  );
}
