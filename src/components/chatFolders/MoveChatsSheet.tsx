/*
 * Lets the user pick the folder that a set of chats should go to and, for chats without a folder,
 * carries out the move. `useMoveToFolder` stores each request as options; non-null options make
 * the sheet visible, and `MoveTargets` holds the pick until it is confirmed. The answer travels
 * back through `options.onConfirm`, which starts the mutation. The hook renders nothing itself, so
 * its caller has to pass `sheetProps` to a `MoveChatsSheet`.
 */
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

type MoveTargetRowProps = { label: string; isSelected: boolean; onSelect: () => void; children: ReactNode };

const targetRowStyles = StyleSheet.create({ row: { minHeight: 72, paddingHorizontal: 20 } });

const MoveTargetRow = ({ label, isSelected, onSelect, children }: MoveTargetRowProps) => (
  <HStack.Pressable
    role="radio"
    aria-checked={isSelected}
    accessibilityLabel={label}
    alignItems="center"
    gap={12}
    style={targetRowStyles.row}
    onPress={onSelect}
  >
    <RadioToggle checked={isSelected} />
    {children}
  </HStack.Pressable>
);

type MoveTargetsProps = {
  folders: ChatFolder[];
  /** Offers to remove the chats from their folder. */
  isInFolder: boolean;
  /**
   * "all" shows a failure only when there are no rows to offer, so fallback folders stay usable;
   * "next" adds a retry below the rows already listed.
   */
  failure?: "all" | "next";
  onRetry: () => void;
  onCancel: () => void;
  onConfirm: (targetFolderId: string | null) => void;
};

/**
 * Used on both the outer stack and the radio group. React Native views do not shrink by default,
 * so without it a long list could push the buttons beyond the sheet's height limit.
 */
const styles = StyleSheet.create({ body: { flexShrink: 1 } });

function MoveTargets({ folders, isInFolder, failure, onRetry, onCancel, onConfirm }: MoveTargetsProps) {
  /** Null removes the chats from their folder. */
  const [target, setTarget] = useState<string | null>();
  return (
    <VStack style={styles.body}>
      <Typo size="lg" weight="semibold" accessibilityRole="header" ph={20} pt={12} pb={8}>
        보관함 이동
      </Typo>
      <View role="radiogroup" aria-label="옮길 곳" style={styles.body}>
        <FlatList
          data={folders}
          keyExtractor={({ _id }) => _id}
          renderScrollComponent={(props) => <SheetScrollView {...props} />}
          ListHeaderComponent={
            isInFolder ? (
              <MoveTargetRow
                label="채팅 목록으로 이동"
                isSelected={target === null}
                onSelect={() => setTarget(null)}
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
              isSelected={target === _id}
              onSelect={() => setTarget(_id)}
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
          // Compares with undefined because null is a valid answer: undefined means nothing is
          // picked yet, null means out of the folder, and a string is a folder id. A plain
          // truthiness test would drop the null choice.
          onPress: () => target !== undefined && onConfirm(target),
        }}
      />
    </VStack>
  );
}

export type MoveChatsSheetOptions = {
  /** Shown until the sheet has loaded the full list. */
  folders: ChatFolder[];
  /** The chats' current folder. */
  excludeFolderId?: string;
  /**
   * Without it, neither the opening nor the answer is logged.
   */
  analytics?: { chatCount: number; folderId: string; isInFolder: boolean };
  /** Null removes the chats from their folder. */
  onConfirm: (targetFolderId: string | null) => void;
};

type Props = { visible: boolean; options: MoveChatsSheetOptions | null; onDismiss: () => void };

/**
 * Share of the window height that the content may take: a window 800 high gives a limit of 640.
 */
const MAX_HEIGHT_RATIO = 0.8;

/** Selects the target folder. The caller moves the chats. */
export function MoveChatsSheet({ visible, options, onDismiss }: Props) {
  const { height } = useWindowFrame();
  // The content is drawn from `lastOptions` rather than `options`, since `useMoveToFolder` sets
  // `options` to null in the same step that hides the sheet.
  const lastOptions = useLastPresent(options);
  const list = useChatFolders({ enabled: visible });
  const { hasNextPage, fetchNextPage } = list;
  // Asks for further pages only while the sheet is visible, so a mounted but hidden sheet does not
  // page through the folders.
  useEffect(() => {
    if (visible && hasNextPage) fetchNextPage();
  }, [visible, hasNextPage, fetchNextPage]);

  const analytics = options?.analytics;
  // An effect event reads the analytics of the latest render without being a dependency. The
  // effect below therefore logs when `visible` turns true, and not again when the options change
  // while the sheet is open.
  const logOpening = useEffectEvent(() => {
    if (analytics) ChatFolderAnalytics.logImpFolderChatMoveModal(analytics);
  });
  useEffect(() => {
    if (visible) logOpening();
  }, [visible]);

  const logAnswer = (answer: { btnType: "move" | "cancel"; targetFolderId?: string | null }) => {
    if (analytics) ChatFolderAnalytics.logClickFolderChatMoveModalBtn({ ...analytics, ...answer });
  };
  // The loaded list replaces the caller's folders as soon as it has an entry. The current folder
  // is then filtered out: with folders A, B and C and `excludeFolderId` B, the rows are A and C,
  // and the row for leaving the folder appears. With no `excludeFolderId`, nothing is filtered and
  // that row is absent.
  return (
    <FolderSheet
      visible={visible}
      label="보관함 이동"
      maxDynamicContentSize={height * MAX_HEIGHT_RATIO}
      onDismiss={onDismiss}
    >
      {lastOptions && (
        <MoveTargets
          folders={(list.folders.length ? list.folders : lastOptions.folders).filter(
            ({ _id }) => _id !== lastOptions.excludeFolderId,
          )}
          isInFolder={lastOptions.excludeFolderId !== undefined}
          failure={list.failure}
          onRetry={list.retry}
          onCancel={() => {
            logAnswer({ btnType: "cancel" });
            onDismiss();
          }}
          onConfirm={(targetFolderId) => {
            // The sheet is told to close before the caller gets the target, so it does not wait
            // for the move to finish.
            logAnswer({ btnType: "move", targetFolderId });
            onDismiss();
            lastOptions.onConfirm(targetFolderId);
          }}
        />
      )}
    </FolderSheet>
  );
}

/** Selects a folder for chats without one and moves them. `sheetProps` are for `MoveChatsSheet`. */
export function useMoveToFolder() {
  // The folders are queried as soon as the hook is used, so `moveToFolder` can decide at once
  // whether there is anything to show.
  const { folders, isLoading, failure, retry } = useChatFolders();
  const { mutateAsync: moveChats } = useMoveChats();
  const toast = useToast();
  const [options, setOptions] = useState<MoveChatsSheetOptions | null>(null);

  // Opens the sheet only when there are chats to move and folders to offer. While loading, or with
  // no ids, it does nothing; after a complete failure it retries and shows a toast, and the user
  // has to ask again. `onMoved` runs only if the mutation succeeds.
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
    // No `excludeFolderId` is given, as these chats have no folder, so the sheet does not offer
    // null as a target. The empty rejection handler keeps a failed move from becoming an unhandled
    // rejection.
    setOptions({
      folders,
      analytics: { chatCount: chatIds.length, folderId: "", isInFolder: false },
      // The mutation shows the error.
      onConfirm: (targetFolderId) => void moveChats({ chatIds, targetFolderId }).then(onMoved, () => {}),
    });
  }
  return {
    moveToFolder,
    sheetProps: { visible: options !== null, options, onDismiss: () => setOptions(null) },
  };
}
