/*
 * Turns a group of alternative answers into one shown message and offers it, with everything that
 * can be done to it, to the components below. The choice of version lives in a store keyed by
 * turn, so it is looked up on each render and not held here. State and actions go into two
 * separate contexts. The actions log, ask for confirmation where needed and then call the chat
 * hooks, always on the shown version except for branching.
 */
import type { ReactNode } from "react";
import { usePartialCopy } from "@/components/chat/partialCopy/usePartialCopy";
import { useToast } from "@/components/common/popups/useToast";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { confirmDiscardDraft } from "@/features/chat/drafts";
import { useSelectedVersionStore } from "@/features/chat/messageList";
import { useStreamingPhase } from "@/features/chat/streamingAnswers";
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/roomEvents";
import { useEpisodeChatAction } from "@/features/storyChat/contexts/EpisodeChatActionContext";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import {
  type EpisodeChatMessageAction,
  EpisodeChatMessageActionContext,
  EpisodeChatMessageStateContext,
  type MessageGroup,
} from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import {
  isAnswering,
  useEpisodeChatSocketState,
} from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { confirmDelete } from "@/features/storyChat/dialogs";
import { useDeleteEpisodeChatMessage } from "@/features/storyChat/messages";
import { type ChatMessage, EpisodeChatMessageRole } from "@/features/storyChat/records";
import { updateSnapshotsOnSelectMessage } from "@/features/storyChat/snapshots";
import { replaceShortcutTokens } from "@/lib/shortcutTokens";
import { copyText } from "@/platform/clipboard";
import { useBranch } from "./useBranch";
import { MessageRerollBottomSheet, useReroll } from "./useReroll";

/** Starts editing a message. If there is a draft, the user confirms that it is discarded. */
function useEditMessage() {
  // While a message is already being edited, switching to another one skips the question about a
  // draft. Otherwise the start happens only in the callback of confirmDiscardDraft.
  const { editingMessage } = useEpisodeChatDataState();
  const { startEdit, readInput, setInput, setChip } = useEpisodeChatAction();
  const { logClickModifyChat } = useLogEpisodeChatEvent();

  function start(message: ChatMessage) {
    logClickModifyChat(message);
    startEdit(message);
  }

  return function editMessage(message: ChatMessage) {
    if (editingMessage) start(message);
    else
      confirmDiscardDraft({ purpose: "edit", written: readInput() }, () => {
        // Input and chip are cleared before the edit starts; the other way round, clearing would
        // also wipe anything startEdit puts there.
        setInput("");
        setChip(null);
        start(message);
      });
  };
}

/**
 * The group is expected newest first, since its first entry serves as the newest version.
 */
type Props = {
  messageGroup: MessageGroup;
  isMostRecentMessage: boolean;
  hasOneMessage: boolean;
  children: ReactNode;
};

/**
 * Taken from the store once when the module loads, outside React. This relies on the store never
 * replacing the function.
 */
const { selectVersion } = useSelectedVersionStore.getState();

/**
 * Finds the version to show. For a group [c, b, a] with b chosen, the index is 1; with nothing
 * chosen, or an id no longer in the group, findIndex gives -1 and the maximum turns it into 0, the
 * newest. An empty group throws, because there would be no message to provide.
 */
function useShownVersion(messageGroup: MessageGroup) {
  const [newest] = messageGroup;
  if (!newest) throw new Error("A turn without a message");
  // A newest message without a parentTurnId is filed under its own id. Reading and writing the
  // choice must both use this key.
  const turnId = newest.parentTurnId ?? newest._id;
  const chosenId = useSelectedVersionStore(({ selected }) => selected[turnId]);
  const selectedIndex = Math.max(
    0,
    messageGroup.findIndex(({ _id }) => _id === chosenId),
  );
  return { turnId, selectedIndex, message: messageGroup[selectedIndex] ?? newest };
}

/**
 * Replaces stored shortcut tokens by a slash and the name, so copied text reads as such instead of
 * carrying the raw token.
 */
const toDisplayText = (content: string) => replaceShortcutTokens(content, (_token, _id, name) => `/${name}`);

/** Provides the shown version of a turn and its actions. */
export function EpisodeChatMessageProvider({
  messageGroup,
  isMostRecentMessage,
  hasOneMessage,
  children,
}: Props) {
  const toast = useToast();
  const { show } = useCustomScreenTrueSheet();
  const { chatId, chatModels, characterInfo, hasParameters } = useEpisodeChatDataState();
  const { streamingStatus } = useEpisodeChatSocketState();
  const { turnId, selectedIndex, message } = useShownVersion(messageGroup);
  // Follows the stream of the shown version only; switching to another version of the turn changes
  // the phase with it.
  const streamingPhase = useStreamingPhase(message.streamingId);
  const { mutateAsync: deleteMessage } = useDeleteEpisodeChatMessage();
  const { logClickDeleteChat } = useLogEpisodeChatEvent();
  const branchFrom = useBranch();
  const editMessage = useEditMessage();
  const reroll = useReroll();
  const openPartialCopy = usePartialCopy();

  // Stores the id rather than the index, so the choice survives a new version being added at the
  // front. An index outside the group is ignored, and snapshots are updated only in rooms with
  // parameters.
  function selectMessage(index: number) {
    const version = messageGroup[index];
    if (!version) return;
    selectVersion(turnId, version._id);
    if (hasParameters) updateSnapshotsOnSelectMessage(version);
  }

  // True only for the newest answer of a room with more than one message, while nothing is being
  // answered and the character is not prohibited.
  const showSocketAction =
    isMostRecentMessage &&
    !isAnswering(streamingStatus) &&
    !hasOneMessage &&
    message.role === EpisodeChatMessageRole.ASSISTANT &&
    !characterInfo.isProhibited;

  const action: EpisodeChatMessageAction = {
    // The server branches from the newest version.
    onPressBranch: () => branchFrom(messageGroup[0] ?? message),
    // The click is logged before the question, so it counts even if the user backs out.
    onPressDelete() {
      logClickDeleteChat(message);
      confirmDelete(() =>
        deleteMessage({
          chatId,
          messageId: message._id,
          // Called without a version id, so the turn no longer points at the deleted message. A
          // choice that matches nothing in the group resolves to the newest version.
          onSuccessCallback: () => selectVersion(turnId),
        }),
      );
    },
    onPressEdit: () => editMessage(message),
    // The toast waits for the copy, so a copy that fails does not announce success.
    async onPressCopy() {
      await copyText(toDisplayText(message.content));
      toast({ title: "클립보드에 복사되었습니다." });
    },
    onPressPartialCopy: () => void openPartialCopy(toDisplayText(message.content)),
    // Passes how many versions the turn has now, not which one is shown.
    onPressReroll: () => reroll(messageGroup.length),
    onPressShowRerollBottomSheet: () =>
      void show({
        Component: (
          <MessageRerollBottomSheet
            messageGroup={messageGroup}
            selectedIndex={selectedIndex}
            models={chatModels}
            handleSelectMessage={selectMessage}
          />
        ),
        trueSheetProps: { accessibilityLabel: "답변 비교" },
      }),
  };

  // A missing list and an empty one both give false, so layouts need no check of their own.
  const hasSituationImage = Boolean(message.situationImages?.length);
  return (
    <EpisodeChatMessageActionContext value={action}>
      <EpisodeChatMessageStateContext
        value={{
          message,
          selectedIndex,
          messageGroupLength: messageGroup.length,
          isMostRecentMessage,
          showStreamLoading: streamingPhase === "waiting",
          showSocketAction,
          hasSituationImage,
          isContextMenuDisabled: streamingPhase !== undefined,
        }}
      >
        {children}
      </EpisodeChatMessageStateContext>
    </EpisodeChatMessageActionContext>
  );
}
