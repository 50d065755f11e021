import { useEffect } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { Typo } from "@/components/common/design/Typo";
import { findUnfinishedEdit } from "@/features/chat/drafts/findUnfinishedEdit";
import { useChatInputDraftStore } from "@/features/chat/drafts/useChatInputDraftStore";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type Props = {
  /** Where messages can be changed. */
  chatId?: string;
  draftKey: string;
  /** For rooms that stand in a list of their own. */
  list?: { label: string; onPress: () => void };
};

const styles = StyleSheet.create({ text: { flexGrow: 0, flexShrink: 1, maxHeight: 66 } });

/** Of a room that is closed for good: what was being written there, to be copied, and the way back to the others. */
export function ClosedRoomExit({ chatId, draftKey, list }: Props) {
  const navigation = useRootNavigation();
  const text = useChatInputDraftStore(({ drafts }) => drafts[draftKey]?.draft);
  useEffect(() => {
    const { orphanEdit, restorePending } = useChatInputDraftStore.getState();
    // Nobody will take a changed message any more, nor tell whether the last one has arrived.
    const edited = chatId && findUnfinishedEdit(chatId);
    if (edited) orphanEdit(edited._id);
    restorePending(draftKey);
  }, [chatId, draftKey]);
  return (
    <>
      {text && (
        <ScrollView style={styles.text}>
          <Typo selectable size="sm" leading="paragraph" fontColor="whiteAllMode">
            {text}
          </Typo>
        </ScrollView>
      )}
      <Button
        size="small"
        variant="secondary"
        label={list?.label ?? "채팅 목록 보기"}
        onPress={
          list?.onPress ?? (() => navigation.navigate("BottomTabNavigator", { screen: "ChatRoomListScreen" }))
        }
      />
    </>
  );
}
