/*
 * Lists the folders that chats can move to and returns the choice when it is confirmed. A press on
 * a row only changes local state; `onConfirm` runs from the main button, and cancelling discards
 * nothing but that state. Loading, retrying and closing are left to the parent.
 */
import { useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { FolderCard } from "@/components/chatFolders/card/FolderCard";
import { SheetButtons } from "@/components/chatFolders/sheets/SheetButtons";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { SheetScrollView } from "@/components/common/sheets/SheetScrollView";
import type { ChatFolder } from "@/features/chatFolders/records";
import { MoveTargetRow } from "./MoveTargetRow";

type Props = {
  /**
   * Shown as given, so the parent has to leave out the chats' current folder beforehand.
   */
  folders: ChatFolder[];
  /** The chats can also go back to the plain list. */
  isInFolder: boolean;
  /**
   * "all" is shown only if `folders` is empty, so rows that are present are not joined by a full
   * failure. "next" is shown below the rows, however many there are.
   */
  failure?: "all" | "next";
  onRetry: () => void;
  onCancel: () => void;
  onConfirm: (targetFolderId: string | null) => void;
};

/**
 * Lets the stack and the radio group shrink, so the list scrolls within the height left over and
 * the buttons below keep their room.
 */
const styles = StyleSheet.create({ body: { flexShrink: 1 } });

/**
 * `target` is the single source for all rows, so at most one is chosen: with target "b", the row
 * whose `_id` is "b" is checked, and the row for the plain list is not, because it needs null.
 */
export function MoveTargets({ folders, isInFolder, failure, onRetry, onCancel, onConfirm }: Props) {
  /** Null stands for the plain list. */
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
          // Confirms null as well as an id; only undefined, the state before a first choice, is
          // held back.
          onPress: () => target !== undefined && onConfirm(target),
        }}
      />
    </VStack>
  );
}
