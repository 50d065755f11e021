/*
 * Shows a work's opening as a chat list with a single row, so that a guest sees the same list
 * component as in a room. The intro element is itself the list's data, and renderItem returns it
 * unchanged. Pulling calls onPull, with a refresh control that follows the pull's offset.
 */
import type { LegendListRef } from "@legendapp/list/react-native";
import { type ReactElement, useRef } from "react";
import { GuestPullToGenerateRefreshControl } from "@/components/chat/GuestPullToGenerateRefreshControl";
import { ChatList } from "@/components/common/chatList/ChatList";
import { PULL_HEIGHT } from "@/components/common/chatList/createPull";
import { useChatListMetrics } from "@/components/common/chatList/listPosition";

type Props = {
  /** What the work says first. */
  intro: ReactElement;
  /** Between that and the input. */
  footer?: ReactElement;
  mainColor?: string;
  onPull: () => void;
};

/**
 * The single row is all there is, so reaching the list's end loads nothing. Defined outside the
 * component, it stays the same function in each render.
 */
const nothingMore = () => {};

/** Looks, opens and pulls like a room's list. */
export function GuestPreviewList({ intro, footer, mainColor, onPull }: Props) {
  const listRef = useRef<LegendListRef>(null);
  const metrics = useChatListMetrics();
  return (
    <ChatList
      listRef={listRef}
      data={[intro]}
      keyExtractor={() => "intro"}
      renderItem={({ item }) => item}
      ListFooterComponent={footer}
      startsAt="newest"
      isNewChat
      alignItemsAtEnd
      onLoadMore={nothingMore}
      metrics={metrics}
      pull={{
        isEnabled: true,
        onPull,
        // The control gets the shared PULL_HEIGHT, not a number of its own.
        renderControl: (offset) => (
          <GuestPullToGenerateRefreshControl offset={offset} height={PULL_HEIGHT} mainColor={mainColor} />
        ),
      }}
    />
  );
}
