/*
 * Lets the user write a feed post or edit an existing one, depending on whether the route carries
 * a `feedId`. The text lives in the screen's state and goes to the server through the saving hook,
 * which also refreshes the cached feeds, logs the event and shows the result. A save that succeeds
 * leaves the screen; one that fails keeps the text for another try. While the user types at the
 * end of a long text, the screen scrolls along.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useRef, useState } from "react";
import { Platform, ScrollView, StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { TextArea } from "@/components/common/design/TextArea";
import { useDebouncedCallback } from "@/components/common/hooks/callbacks";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { askWithDialog } from "@/components/common/popups/Dialog";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { logFeedEvent } from "@/components/feeds/logFeedEvent";
import { postFeed, putFeed } from "@/features/feeds/api";
import { feedInfiniteQueries, feedQueries } from "@/features/feeds/queries";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

/** Publishes a new post, or with `feedId` changes one. */
function useSaveFeed(feedId?: string) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const [isSaving, setSaving] = useState(false);

  async function send(content: string) {
    // A new post has no id until the server answers, so the event takes it from the response. An
    // edit knows it beforehand.
    if (!feedId) {
      const answer = await postFeed(content);
      return { title: "게시물이 올라갔어요", event: { post_type: "add", feed_id: answer.feedId } };
    }
    await putFeed(feedId, content);
    // Only an edit can have a cached detail to refresh. `void` means that saving doesn't wait for
    // the refetch.
    void queryClient.invalidateQueries({ queryKey: feedQueries.getFeed(feedId).queryKey });
    const creator_id = useCurrentUserStore.getState().currentUser?.zorliUid;
    return { title: "게시물이 수정되었어요", event: { post_type: "edit", feed_id: feedId, creator_id } };
  }

  /** Returns whether it has succeeded. */
  async function save(content: string): Promise<boolean> {
    setSaving(true);
    try {
      const { title, event } = await send(content);
      // `_def` is the common start of the list queries' keys, so each cached feed list is marked
      // stale, whatever its params.
      void queryClient.invalidateQueries({ queryKey: feedInfiniteQueries.getFeeds._def });
      logFeedEvent("complete_feed_post", event);
      toast({ title });
      return true;
    } catch (error) {
      // The error ends here as a toast and a false result; callers of `save` needn't catch it.
      handleErrorWithToast(error);
      return false;
    } finally {
      // Runs after success and failure alike, otherwise the buttons and the input would stay
      // locked.
      setSaving(false);
    }
  }
  return { isSaving, save };
}

const MAX_LENGTH = 2000;
/**
 * Also the lower bound of the explicit height set on Android: content of 100 gives 260, content of
 * 400 gives 400.
 */
const MIN_HEIGHT = 260;
/** Space for the next line. */
const LINE_HEIGHT = 50;
const SCROLL_DELAY_MS = 32;

const styles = StyleSheet.create({ content: { padding: 20 } });

/** Writes a new post, or with `feedId` edits one. */
export default function FeedEditScreen() {
  const { params } = useRootRoute<"FeedEditScreen">();
  const { feedId, content = "" } = params ?? {};
  const [text, setText] = useState(content);
  const [textHeight, setTextHeight] = useState(0);
  const { isSaving, save } = useSaveFeed(feedId);
  // An emptied field doesn't count as a change, so it can't be published and the leave guard isn't
  // switched on for it. Restoring the original text has the same effect.
  const isChanged = text !== "" && text !== content;
  const leave = useLeaveGuard({
    isOn: isChanged,
    isSaving,
    ask: () =>
      askWithDialog({
        title: "글쓰기에서 나가시겠어요?",
        description: "입력하신 내용이 저장되지 않아요",
        primaryActionLabel: "나가기",
        secondaryActionLabel: "계속 작성",
      }),
  });
  const publish = async () => {
    // Must wait for the result, because leaving after a failure would lose the text.
    if (await save(text)) leave();
  };

  const scrollRef = useRef<ScrollView>(null);
  // Height of the visible scroll area. This and `caretEnd` are refs, since updating them needs no
  // render.
  const frameHeight = useRef(0);
  const caretEnd = useRef(0);
  // The short delay gives the input time to grow; scrolling at once could stop at the old end.
  // Quick changes are merged into one scroll.
  const followCaret = useDebouncedCallback(
    () => scrollRef.current?.scrollToEnd({ animated: true }),
    [],
    SCROLL_DELAY_MS,
  );

  function change(next: string) {
    // Compares with the text before this change, as `caretEnd` holds the last reported selection.
    // A caret at 10 in a text of 10 characters is at the end; one at 4 isn't, and the view stays
    // put while the user edits there.
    const isAtEnd = caretEnd.current >= text.length;
    // Scrolling starts one line before the frame is full. With a frame of 400 the limit is 350, so
    // a text height of 360 scrolls and 340 doesn't. Changes that keep the length are ignored.
    if (next.length !== text.length && isAtEnd && textHeight > frameHeight.current - LINE_HEIGHT)
      followCaret();
    setText(next);
  }
  return (
    <KeyboardScreenLayout
      StickyBottomComponent={
        <HStack gap={8} ph={20} pv={12}>
          <Button variant="secondary" label="취소" flex={1} disabled={isSaving} onPress={leave} />
          <Button
            label="게시"
            flex={1}
            loading={isSaving}
            disabled={!isChanged}
            onPress={() => void publish()}
          />
        </HStack>
      }
    >
      <TopNavigation back title="글쓰기" />
      <ScrollView
        ref={scrollRef}
        keyboardShouldPersistTaps="handled"
        onLayout={({ nativeEvent }) => {
          // Measured on each layout, so the limit follows when the keyboard changes the size of
          // the scroll area.
          frameHeight.current = nativeEvent.layout.height;
        }}
        contentContainerStyle={styles.content}
      >
        <TextArea.Container value={text} onChangeText={change} maxLength={MAX_LENGTH}>
          <TextArea.Input
            autoFocus
            minHeight={MIN_HEIGHT}
            readOnly={isSaving}
            accessibilityLabel="피드 내용"
            placeholder="피드에 올라갈 내용을 작성해 주세요."
            onSelectionChange={({ nativeEvent }) => {
              caretEnd.current = nativeEvent.selection.end;
            }}
            onContentSizeChange={({ nativeEvent }) => setTextHeight(nativeEvent.contentSize.height)}
            style={Platform.OS === "android" && { height: Math.max(MIN_HEIGHT, textHeight) }}
          />
        </TextArea.Container>
      </ScrollView>
    </KeyboardScreenLayout>
  );
}
