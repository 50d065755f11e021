/*
 * Creates a chat folder from a typed name and, optionally, a set of chats. The outer component
 * counts openings and uses the count as a key, so each opening mounts a fresh sheet with its own
 * step, text and selection. Without preset chats, the name leads to a selection step; with them,
 * submitting the name creates the folder at once. Both ways end in the same create function, which
 * reports the folder, closes the sheet and returns undefined if nothing was created.
 */
import { useState } from "react";
import { Keyboard } from "react-native";
import { useSelection } from "@/components/chatList/selection";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { FieldsLocked } from "@/components/common/design/textInput/TextInputProps";
import { useIsMounted } from "@/components/common/hooks/useIsMounted";
import { ChatFolderAnalytics } from "@/features/chatFolders/ChatFolderAnalytics";
import { useCreateChatFolder } from "@/features/chatFolders/mutations";
import type { ChatFolder } from "@/features/chatFolders/records";
import { useGetChatRoomList } from "@/features/chatList/storyChats";
import { ChatSelectStep } from "./ChatSelectStep";
import { FolderNameField, FolderSheet, SheetButtons } from "./FolderSheet";

type NameStepProps = {
  name: string;
  /** "save" if the name is the only step. */
  submitMode: "save" | "confirm";
  submitting: boolean;
  isNameValid: boolean;
  onChangeName: (name: string) => void;
  onCancel: () => void;
  onSubmit: () => void;
};

/**
 * "confirm" only leads to the next step, while "save" sends the request.
 */
const LABELS = { save: "저장", confirm: "확인" };

/**
 * The field is locked while submitting, but cancel stays enabled, so the sheet can be closed with
 * a request still running.
 */
const NameStep = ({
  name,
  submitMode,
  submitting,
  isNameValid,
  onChangeName,
  onCancel,
  onSubmit,
}: NameStepProps) => (
  <VStack>
    <VStack gap={16} ph={20} pt={12} pb={8}>
      <VStack gap={4}>
        <Typo size="lg" weight="semibold" accessibilityRole="header">
          새 보관함 만들기
        </Typo>
        <Typo size="sm" fontColor="mutedForeground">
          보관함을 만들고 채팅을 쉽게 관리해보세요
        </Typo>
      </VStack>
      <FieldsLocked value={submitting}>
        <FolderNameField name={name} onChangeName={onChangeName} onSubmit={onSubmit} />
      </FieldsLocked>
    </VStack>
    <SheetButtons
      secondary={{ label: "취소", onPress: onCancel }}
      primary={{
        label: LABELS[submitMode],
        disabled: !isNameValid,
        loading: submitting,
        onPress: onSubmit,
      }}
    />
  </VStack>
);

type Props = {
  /**
   * A change from false to true starts a new form; a change back leaves the form in place while
   * the sheet closes.
   */
  visible: boolean;
  /** Adds these chats to the folder and skips the selection. */
  presetChatIds?: string[];
  onClose: () => void;
  /** Called before the sheet closes. */
  onCreated?: (folder: ChatFolder) => void;
};

type Step = "name" | "chat-select";

/** Creates a folder in two steps: its name, then its chats. Each opening starts with an empty form. */
export function CreateChatFolderModal(props: Props) {
  // The count rises on opening only: closed 0, open 1, closed still 1, open again 2. The key
  // therefore stays the same during closing and the content doesn't jump back to the first step.
  const [{ opening, isOpen }, setState] = useState({ opening: 0, isOpen: false });
  // Setting state during render makes React run this component again before its children. The
  // condition is false on that second run, which ends the loop.
  if (props.visible !== isOpen)
    setState({ opening: props.visible ? opening + 1 : opening, isOpen: props.visible });
  return <NewFolderSheet key={opening} {...props} />;
}

function NewFolderSheet({ visible, presetChatIds, onClose, onCreated }: Props) {
  const [step, setStep] = useState<Step>("name");
  const [text, setText] = useState("");
  // Spaces alone count as no name. The field keeps the untrimmed text, so a space typed between
  // two words isn't lost.
  const name = text.trim();
  // Fetched here and not in the selection step, so loading can begin while the name is being
  // typed.
  const list = useGetChatRoomList({ folderId: null });
  const { selectedIds, toggle } = useSelection(list.chats.map(({ _id }) => _id));
  const { mutateAsync: createFolder, isPending } = useCreateChatFolder();
  /** The request may finish after the sheet was closed or reopened. */
  const isMounted = useIsMounted();

  function close() {
    Keyboard.dismiss();
    onClose();
  }
  async function create(chatIds?: string[]): Promise<ChatFolder | undefined> {
    // The keyboard's submit key bypasses the disabled button, so the name and a running request
    // are checked here too.
    if (!name || isPending) return undefined;
    try {
      // The chatIds key is left out entirely when there is no selection.
      const folder = await createFolder(chatIds ? { name, chatIds } : { name });
      onCreated?.(folder);
      // Reopening replaces this sheet through its key. A late answer to the old one must not close
      // the new one, though onCreated has still run.
      if (isMounted()) close();
      return folder;
    } catch {
      // The mutation shows the error. Keep the sheet open.
      return undefined;
    }
  }
  async function createFromSelection(btnType: "create" | "skip") {
    // Skipping drops the selection even if chats were ticked, so the folder is created without
    // them and the logged count is 0.
    const chatIds = btnType === "create" ? selectedIds : undefined;
    const folder = await create(chatIds);
    // A failed or refused creation isn't logged.
    if (!folder) return;
    ChatFolderAnalytics.logEvent("click_folder_create_select_chat_btn", {
      btn_type: btnType,
      chat_count: chatIds?.length ?? 0,
      folder_id: folder._id,
      folder_name: name,
    });
  }
  function submitName() {
    // Checks for presence, not length: an empty array also counts as preset and skips the
    // selection step.
    if (presetChatIds) void create(presetChatIds);
    else if (name) {
      // The name field disappears with the first step, so the keyboard is put away before the
      // switch.
      Keyboard.dismiss();
      setStep("chat-select");
    }
  }

  return (
    <FolderSheet
      visible={visible}
      label="새 보관함 만들기"
      snapPoints={step === "chat-select" ? "80%" : undefined}
      onDismiss={onClose}
    >
      {step === "name" ? (
        <NameStep
          name={text}
          submitMode={presetChatIds ? "save" : "confirm"}
          submitting={isPending}
          isNameValid={name !== ""}
          onChangeName={setText}
          onCancel={close}
          onSubmit={submitName}
        />
      ) : (
        <ChatSelectStep
          chats={list.chats}
          isLoading={list.isLoading}
          hasNextPage={list.hasNextPage}
          failure={list.failure}
          onRetry={list.retry}
          selectedChatIds={selectedIds}
          submitting={isPending}
          onEndReached={list.fetchNextPage}
          onToggleChat={toggle}
          onSkip={() => void createFromSelection("skip")}
          onSave={() => void createFromSelection("create")}
        />
      )}
    </FolderSheet>
  );
}
