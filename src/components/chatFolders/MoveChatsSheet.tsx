import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { RadioToggle } from "@/components/common/design/RadioGroup";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { useToast } from "@/components/common/popups/useToast";
import { SheetScrollView } from "@/components/common/sheets/SheetScrollView";
import { ChatFolderAnalytics } from "@/features/chatFolders/ChatFolderAnalytics";
import { useMoveChats } from "@/features/chatFolders/mutations";
import { useChatFolders } from "@/features/chatFolders/queries";
import type { ChatFolder } from "@/features/chatFolders/records";
import { FolderCard } from "./FolderCard";
import { FolderSheet, SheetButtons, useLastPresent } from "./FolderSheet";

type MoveTargetRowProps = { label: string; isChosen: boolean; onChoose: () => void; children: ReactNode };

const MoveTargetRowStyles = StyleSheet.create({ row: { minHeight: 72, paddingHorizontal: 20 } });

const MoveTargetRow = ({ label, isChosen, onChoose, children }: MoveTargetRowProps) => (
  <HStack.Pressable
    role="radio"
    aria-checked={isChosen}
    accessibilityLabel={label}
    alignItems="center"
    gap={12}
    style={MoveTargetRowStyles.row}
    onPress={onChoose}
  >
    <RadioToggle checked={isChosen} />
    {children}
  </HStack.Pressable>
);

type MoveTargetsProps = {
  folders: ChatFolder[];
  /** The chats can also go back to the plain list. */
  isInFolder: boolean;
  failure?: "all" | "next";
  onRetry: () => void;
  onCancel: () => void;
  onConfirm: (targetFolderId: string | null) => void;
};

const MoveTargetsStyles = StyleSheet.create({ body: { flexShrink: 1 } });

function MoveTargets({ folders, isInFolder, failure, onRetry, onCancel, onConfirm }: MoveTargetsProps) {
  /** Null stands for the plain list. */
  const [target, setTarget] = useState<string | null>();
  return (
    <VStack style={MoveTargetsStyles.body}>
      <Typo size="lg" weight="semibold" accessibilityRole="header" ph={20} pt={12} pb={8}>
        보관함 이동
      </Typo>
      <View role="radiogroup" aria-label="옮길 곳" style={MoveTargetsStyles.body}>
        <FlatList
          data={folders}
          keyExtractor={({ _id }) => _id}
          renderScrollComponent={(props) => <SheetScrollView {...props} />}
          ListHeaderComponent={
            isInFolder ? (
              <MoveTargetRow
                label="채팅 목록으로 이동"
                isChosen={target === null}
                onChoose={() => setTarget(null)}
              >
                <Typo size="sm" weight="medium">
                  채팅 목록으로 이동
                </Typo>
              </MoveTargetRow>
            ) : undefined
          }
          renderItem={({ item: { _id, name, chatCount, thumbnailImageUrls, pinnedAt } }) => (
            <MoveTargetRow
              label={`${name}, 채팅 ${chatCount}개`}
              isChosen={target === _id}
              onChoose={() => setTarget(_id)}
            >
              <FolderCard
                name={name}
                chatCount={chatCount}
                thumbnailImageUrls={thumbnailImageUrls}
                pinned={Boolean(pinnedAt)}
              />
            </MoveTargetRow>
          )}
          ListFooterComponent={
            <>
              {failure === "all" && folders.length === 0 && <ListFailure onRetry={onRetry} />}
              {failure === "next" && <NextPageFailure onRetry={onRetry} />}
            </>
          }
        />
      </View>
      <SheetButtons
        secondary={{ label: "취소", onPress: onCancel }}
        primary={{
          label: "확인",
          disabled: target === undefined,
          onPress: () => target !== undefined && onConfirm(target),
        }}
      />
    </VStack>
  );
}

export type MoveChatsSheetOptions = {
  /** Those that are known when the sheet opens; it loads the others itself. */
  folders: ChatFolder[];
  /** Where the chats are now; they can leave it for the plain list, too. */
  excludeFolderId?: string;
  analytics?: { chatCount: number; folderId: string; isInFolder: boolean };
  /** Null stands for the plain list. */
  onConfirm: (targetFolderId: string | null) => void;
};

type Props = { visible: boolean; options: MoveChatsSheetOptions | null; onDismiss: () => void };

const HEIGHT_SHARE = 0.8;

/** Asks where chats shall go. The caller moves them. */
export function MoveChatsSheet({ visible, options, onDismiss }: Props) {
  const { height } = useWindowFrame();
  const shown = useLastPresent(options);
  const list = useChatFolders({ enabled: visible });
  const { hasNextPage, fetchNextPage } = list;
  useEffect(() => {
    if (visible && hasNextPage) fetchNextPage();
  }, [visible, hasNextPage, fetchNextPage]);

  const analytics = options?.analytics;
  const logOpening = useEffectEvent(() => {
    if (analytics) ChatFolderAnalytics.logImpFolderChatMoveModal(analytics);
  });
  useEffect(() => {
    if (visible) logOpening();
  }, [visible]);

  const logAnswer = (answer: { btnType: "move" | "cancel"; targetFolderId?: string | null }) => {
    if (analytics) ChatFolderAnalytics.logClickFolderChatMoveModalBtn({ ...analytics, ...answer });
  };
  return (
    <FolderSheet
      visible={visible}
      label="보관함 이동"
      maxDynamicContentSize={height * HEIGHT_SHARE}
      onDismiss={onDismiss}
    >
      {shown && (
        <MoveTargets
          folders={(list.folders.length ? list.folders : shown.folders).filter(
            ({ _id }) => _id !== shown.excludeFolderId,
          )}
          isInFolder={shown.excludeFolderId !== undefined}
          failure={list.failure}
          onRetry={list.retry}
          onCancel={() => {
            logAnswer({ btnType: "cancel" });
            onDismiss();
          }}
          onConfirm={(targetFolderId) => {
            logAnswer({ btnType: "move", targetFolderId });
            onDismiss();
            shown.onConfirm(targetFolderId);
          }}
        />
      )}
    </FolderSheet>
  );
}

/** Asks into which folder loose chats shall go, and moves them. `sheetProps` are for a `MoveChatsSheet`. */
export function useMoveToFolder() {
  const { folders, isLoading, failure, retry } = useChatFolders();
  const { mutateAsync: moveChats } = useMoveChats();
  const toast = useToast();
  const [options, setOptions] = useState<MoveChatsSheetOptions | null>(null);

  function moveToFolder(chatIds: string[], onMoved?: () => void) {
    if (isLoading || !chatIds.length) return;
    if (failure === "all") {
      retry();
      toast({ title: "잠시 후 다시 시도해주세요" });
      return;
    }
    if (!folders.length) {
      toast({ title: "이동할 보관함이 없어요" });
      return;
    }
    setOptions({
      folders,
      analytics: { chatCount: chatIds.length, folderId: "", isInFolder: false },
      // The mutation itself tells of a failure.
      onConfirm: (targetFolderId) => void moveChats({ chatIds, targetFolderId }).then(onMoved, () => {}),
    });
  }
  return {
    moveToFolder,
    sheetProps: { visible: options !== null, options, onDismiss: () => setOptions(null) },
  };
}
