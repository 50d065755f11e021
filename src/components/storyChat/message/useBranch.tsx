/*
 * Lets the reader name a new room and creates it from the chat up to the chosen message. useBranch
 * returns a function that opens the sheet; confirming closes it and hands the title to create,
 * which posts the request. On success the app moves to the new room, on failure the loading
 * overlay is taken away and the reader stays. The title lives in the sheet's state until it is
 * confirmed.
 */
import CircleX from "lucide-react-native/icons/circle-x";
import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextField, TextFieldCounter } from "@/components/common/design/TextField";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useToast } from "@/components/common/popups/useToast";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { SheetStyle } from "@/components/common/sheets/SheetContent";
import { useEpisodeChatLoadingContext } from "@/components/storyChat/EpisodeChatLoadingProvider";
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/roomEvents";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type { ChatMessage } from "@/features/storyChat/records";
import { usePostChatByBranch } from "@/features/storyChat/roomMutations";
import { useEpisodeChatNavigation } from "@/features/storyChat/useEpisodeChatNavigation";

/**
 * Used for both the prefilled title and the field's maxLength; the two must agree, or the field
 * would open with more text than it accepts.
 */
const TITLE_LENGTH = 32;

/**
 * onPressConfirm receives the title as typed, since the sheet's state is gone once it closes.
 */
type Props = { storyTitle: string; onPressCancel: () => void; onPressConfirm: (title: string) => void };

function EpisodeChatBranchBottomSheet({ storyTitle, onPressCancel, onPressConfirm }: Props) {
  // The initial value is read on the first render only. A name of 40 characters starts as its
  // first 32, while the placeholder keeps the full name.
  const [title, setTitle] = useState(storyTitle.slice(0, TITLE_LENGTH));
  // Clearing the field brings the placeholder back but not as a value: the title is then "", which
  // disables the confirm button and removes the clear icon.
  return (
    <VStack ph={20} pt={SheetStyle.normal.pt} pb={SheetStyle.normal.pb} gap={20}>
      <VStack gap={8}>
        <Typo size="xl" weight="bold" role="heading">
          분기
        </Typo>
        <Typo size="md" leading="paragraph" fontColor="lineGray2">
          {"선택한 메시지까지의 새 채팅방이 생성돼요.\n새로 만들어질 채팅방의 이름을 입력해 주세요."}
        </Typo>
      </VStack>
      <TextField
        value={title}
        onChangeText={setTitle}
        placeholder={storyTitle}
        maxLength={TITLE_LENGTH}
        bottomAdornment={<TextFieldCounter />}
        rightAdornment={
          title ? (
            <ThemedIcon.Pressable
              role="button"
              accessibilityLabel="입력한 내용 지우기"
              onPress={() => setTitle("")}
              hitSlop={10}
              color="lineGray3"
            >
              <CircleX />
            </ThemedIcon.Pressable>
          ) : null
        }
      />
      <HStack gap={8}>
        <Button label="취소" variant="secondary" size="large" flex={1} onPress={onPressCancel} />
        <Button
          label="생성"
          size="large"
          flex={1}
          disabled={title === ""}
          onPress={() => onPressConfirm(title)}
        />
      </HStack>
    </VStack>
  );
}

/** Copies the chat up to a message into a new room. */
export function useBranch() {
  const { show, hide } = useCustomScreenTrueSheet();
  const toast = useToast();
  const { chatId, characterInfo, funnelId } = useEpisodeChatDataState();
  const { setIsShowLoadingOverlay } = useEpisodeChatLoadingContext();
  const { logClickBranchChat, logClickBranchChatModalBtn } = useLogEpisodeChatEvent();
  const { mutate } = usePostChatByBranch();
  const openEpisodeChat = useEpisodeChatNavigation();
  const { characterId, characterName } = characterInfo;

  function create(messageId: string, title: string) {
    // Raised before the request so that it covers the whole wait. The error callback lowers it;
    // the success callback leaves it up and navigates.
    setIsShowLoadingOverlay(true);
    mutate({
      params: { chatId, messageId, title },
      // This _id belongs to the new room, whereas chatId above is the room being copied. Mixing
      // them up would reopen the old chat.
      onSuccessCallback({ _id, story }) {
        toast({ title: "새 채팅방으로 이동했어요" });
        openEpisodeChat({ baseSetId: story.baseSetId, characterId, chatId: _id, funnelId });
      },
      onErrorCallback: () => setIsShowLoadingOverlay(false),
    });
  }

  // The message is held by this closure, so the confirmation still refers to the one chosen when
  // the sheet was opened.
  return function branchFrom(message: ChatMessage) {
    logClickBranchChat(message);
    void show({
      Component: (
        <EpisodeChatBranchBottomSheet
          storyTitle={characterName}
          onPressCancel={() => {
            void hide();
            logClickBranchChatModalBtn("cancel");
          }}
          onPressConfirm={(title) => {
            // hide isn't awaited, so the request starts while the sheet is closing.
            void hide();
            logClickBranchChatModalBtn("create");
            create(message._id, title);
          }}
        />
      ),
    });
  };
}
