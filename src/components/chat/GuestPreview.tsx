/*
 * Shows a guest what a chat room looks like and routes attempts to use it through the sign-in
 * gate. GuestPreviewList puts the intro into the chat list as its only item and hands pulls to
 * onPull, while PreviewPlaceholder stands in during loading or after a failure. useRoomGate
 * returns a function that logs the event and then passes the gate a redirect target with the room,
 * the chat intent and the guest's draft.
 */
import type { LegendListRef } from "@legendapp/list/react-native";
import { type ReactElement, useRef } from "react";
import { StyleSheet } from "react-native";
import Animated, { FadeIn, type SharedValue } from "react-native-reanimated";
import { ChatList } from "@/components/common/chatList/ChatList";
import { PULL_HEIGHT } from "@/components/common/chatList/createPull";
import { useChatListMetrics } from "@/components/common/chatList/listPosition";
import { PullIndicator } from "@/components/common/chatList/PullIndicator";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitLoadingIndicator } from "@/components/common/lists/ListLoading";
import { useGateAction } from "@/features/session/useGateAction";
import type { RedirectTarget } from "@/services/session/guestStores";

type GuestPullToGenerateRefreshControlProps = {
  offset: SharedValue<number>;
  height: number;
  mainColor?: string;
};

/**
 * Takes mainColor out of the props, so that only offset and height are passed on and the theme's
 * gray fills in when no color is given.
 */
function GuestPullToGenerateRefreshControl({ mainColor, ...props }: GuestPullToGenerateRefreshControlProps) {
  const { colors } = useColors();
  return <PullIndicator {...props} color={mainColor ?? colors.lineGray3} />;
}

type GuestPreviewListProps = {
  /** First messages of the work. */
  intro: ReactElement;
  footer?: ReactElement;
  mainColor?: string;
  onPull: () => void;
};

/**
 * The list holds a single fixed item, so there is nothing more to load.
 */
const noop = () => {};

/** Preview of a room's message list. */
export function GuestPreviewList({ intro, footer, mainColor, onPull }: GuestPreviewListProps) {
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
      onLoadMore={noop}
      metrics={metrics}
      pull={{
        isEnabled: true,
        onPull,
        renderControl: (offset) => (
          <GuestPullToGenerateRefreshControl offset={offset} height={PULL_HEIGHT} mainColor={mainColor} />
        ),
      }}
    />
  );
}

/** Avoids a flicker on quick loads. */
const SPINNER_DELAY_MS = 300;

const styles = StyleSheet.create({ spinner: { alignItems: "center", paddingVertical: 120 } });

type MissingPreviewProps = { title: string; isLoading: boolean; onPressRetry: () => void };

/** Loading and error state of the preview. */
export function PreviewPlaceholder({ title, isLoading, onPressRetry }: MissingPreviewProps) {
  // Loading wins over the error state: during a retry the title and the button give way to the
  // spinner. The spinner's fade waits 300 ms, so a load that ends sooner never shows it.
  if (isLoading) {
    return (
      <Animated.View entering={FadeIn.delay(SPINNER_DELAY_MS)} style={styles.spinner}>
        <PebbitLoadingIndicator />
      </Animated.View>
    );
  }
  return (
    <VStack pv={120} gap={12} alignItems="center">
      <Typo fontColor="mutedForeground">{title}</Typo>
      <Button label="다시 시도" variant="outline" onPress={onPressRetry} />
    </VStack>
  );
}

/**
 * Leaving intendsChat out counts as true; a caller must pass false to drop it from the redirect.
 */
type Options = { intendsChat?: boolean; skipToast?: boolean };
export type EnterRoom = (eventName: string, options?: Options) => void;

type RoomGateOptions = Required<Pick<RedirectTarget, "screen" | "params">> & {
  /** The guest's draft; it is kept for the room. */
  text: string;
  logEvent: (eventName: string) => void;
};

/** Asks the guest to sign in, then opens the previewed room. */
export function useRoomGate({ text, logEvent, ...room }: RoomGateOptions): EnterRoom {
  const { runGate } = useGateAction();
  return (eventName, { intendsChat = true, skipToast } = {}) => {
    logEvent(eventName);
    // Spreading false or an empty string adds no key. With the draft "hi" and intendsChat false,
    // the target is the room plus prefillText "hi"; with an empty draft and the defaults, it is
    // the room plus intendsChat true.
    runGate({
      redirectUrl: { ...room, ...(intendsChat && { intendsChat }), ...(text && { prefillText: text }) },
      skipToast,
    });
  };
}
