import { useQuery } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import { CommentTab } from "@/components/comments/CommentTab";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useToast } from "@/components/common/popups/useToast";
import { feedQueries } from "@/features/feeds/queries";
import { NetworkError } from "@/services/http/errors";
import { bypassLeaveGuards } from "@/services/navigation/leaveGuards";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { FeedPostBody } from "./components/FeedPostBody";

const isGone = (error: unknown) => {
  const status = error instanceof NetworkError ? (error.metadata.statusCode ?? 0) : 0;
  return status >= 400 && status < 500;
};

/** One post with what people answer to it. */
export default function FeedDetailScreen() {
  const { params } = useRootRoute<"FeedDetailScreen">();
  const { feedId } = params;
  const navigation = useRootNavigation();
  const toast = useToast();
  const { data: feed, error, refetch } = useQuery({ ...feedQueries.getFeed(feedId), retry: false });

  const tellFailure = useEffectEvent(() => {
    if (!isGone(error)) return toast({ title: "예기치 않은 오류가 발생했어요." });
    toast({ title: "피드가 삭제됐어요" });
    bypassLeaveGuards(navigation.goBack);
  });
  useEffect(() => {
    if (error) tellFailure();
  }, [error]);

  return (
    <KeyboardScreenLayout>
      <TopNavigation back />
      <CommentTab
        targetType="feeds"
        targetId={feedId}
        totalCount={feed && (feed.commentCount ?? 0)}
        guestRedirect={{ screen: "FeedDetailScreen", params }}
        header={<FeedPostBody feed={feed} hasFailed={error !== null} onRetry={() => void refetch()} />}
        // A post that can't be read has told of it.
        onFailure={() => !error && toast({ title: "예기치 않은 오류가 발생했어요." })}
      />
    </KeyboardScreenLayout>
  );
}
