/*
 * Serves as one form for two jobs: a route with a `summary` edits that memory, and one without
 * adds a new memory at `position`. Title and text are kept as local drafts, and comparing them
 * with their starting values drives both the save button and the leave guard. Saving picks the
 * matching mutation, deleting asks first, and both end in `leave` when they succeed.
 */
import { useIsFocused } from "@react-navigation/native";
import Trash2 from "lucide-react-native/icons/trash-2";
import { useEffect, useEffectEvent, useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { TextField, TextFieldCounter } from "@/components/common/design/TextField";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { BottomButton } from "@/components/common/layouts/BottomButton";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { askWithDialog } from "@/components/common/popups/Dialog";
import {
  getAddType,
  useDeleteChatSummariesV2,
  usePatchChatSummariesV2,
  usePostChatSummariesV2,
} from "@/features/storyChat/memory/memoryMutations";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootRoute } from "@/services/navigation/useRootRoute";

const MAX_LENGTHS = { title: 20, summary: 300 };

const styles = StyleSheet.create({ fields: { gap: 24, paddingHorizontal: 20, paddingVertical: 16 } });

/** Adds or edits a long-term memory. */
export default function EpisodeChatHistorySummaryV2FormScreen() {
  // What remains in `list` goes to the three mutation hooks as a whole, and also supplies
  // `characterId` and `orderBy` further down.
  const {
    position,
    summary: editedSummary,
    ...list
  } = useRootRoute<"EpisodeChatHistorySummaryV2FormScreen">().params;
  const isFocused = useIsFocused();
  // With no memory to edit, both drafts start empty, and `isChanged` compares them with the same
  // empty strings.
  const [title, setTitle] = useState(editedSummary?.title ?? "");
  const [summary, setSummary] = useState(editedSummary?.summary ?? "");
  // Hooks can't be called conditionally, so adding and changing are both set up here and `save`
  // uses one of them.
  const add = usePostChatSummariesV2(list);
  const change = usePatchChatSummariesV2(list);
  const { mutateAsync: remove } = useDeleteChatSummariesV2(list);

  // The save button needs this and `isChanged`. Emptying the text of an existing memory blocks the
  // button, yet the leave guard is on because the draft differs.
  const isFilled = title !== "" && summary !== "";
  const isChanged = title !== (editedSummary?.title ?? "") || summary !== (editedSummary?.summary ?? "");
  // Covers saving but not deleting. It disables both fields, so the drafts can't change while
  // their request is running.
  const isSaving = add.isPending || change.isPending;

  const leave = useLeaveGuard({
    isOn: isChanged,
    isSaving,
    ask: () =>
      askWithDialog({
        title: "수정을 취소하시겠어요?",
        description: "저장하지 않은 변경사항은 모두 사라져요",
        primaryActionLabel: "확인",
        secondaryActionLabel: "취소",
      }),
  });

  // Being an effect event, this reads the route's values without making them dependencies, so the
  // effect below follows focus alone. `add_type` is sent for new memories only, as it is derived
  // from `position`.
  const logView = useEffectEvent(() => {
    const properties = {
      character_id: list.characterId,
      feature_name: "character",
      service_detail: "chat",
    };
    if (editedSummary) Analytics.logEvent("view_chat_history_summary_edit_page", properties);
    else
      Analytics.logEvent("view_chat_history_summary_add_page", {
        ...properties,
        add_type: getAddType(position),
      });
  });
  // Coming back from another screen logs the view again, because focus turns from false to true;
  // losing focus logs nothing.
  useEffect(() => {
    if (isFocused) logView();
  }, [isFocused]);

  // An edit is addressed by the memory's `_id`, while a new memory needs `position` together with
  // the list's `orderBy`.
  function save() {
    const fields = { title, summary };
    // Callbacks of `mutate` don't run after unmounting, so `leave` can't close another screen.
    if (editedSummary) change.mutate({ summaryId: editedSummary._id, ...fields }, { onSuccess: leave });
    else add.mutate({ orderBy: list.orderBy, position, ...fields }, { onSuccess: leave });
  }

  // Takes the memory as a non-null argument, since the delete button is rendered only while
  // editing.
  async function confirmDelete({ _id, createdBy }: NonNullable<typeof editedSummary>) {
    const isDeleted = await askWithDialog({
      title: "메모리를 삭제하시겠어요?",
      description: "삭제한 메모리는 복구할 수 없어요",
      primaryActionLabel: "확인",
      secondaryActionLabel: "취소",
      // Returns the promise of `mutateAsync`, so the dialog receives the outcome of the request
      // and not just its start. `isUserCreated` is true only for a `createdBy` of "user".
      onPressPrimaryAction: () => remove({ summaryId: _id, isUserCreated: createdBy === "user" }),
    });
    // A falsy result keeps the form open with its drafts.
    if (isDeleted) leave();
  }

  return (
    <KeyboardScreenLayout
      StickyBottomComponent={
        <BottomButton
          label={editedSummary ? "수정" : "추가"}
          disabled={!isFilled || !isChanged}
          loading={isSaving}
          onPress={save}
        />
      }
    >
      <TopNavigation
        back
        title={editedSummary ? "장기 기억" : "신규 메모리"}
        RightElement={
          editedSummary ? (
            <ThemedIcon.Pressable
              role="button"
              accessibilityLabel="삭제"
              hitSlop={10}
              width={24}
              onPress={() => void confirmDelete(editedSummary)}
            >
              <Trash2 />
            </ThemedIcon.Pressable>
          ) : null
        }
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        <TextField
          essential
          label="제목"
          placeholder="기억의 이름을 입력해주세요"
          value={title}
          onChangeText={setTitle}
          maxLength={MAX_LENGTHS.title}
          state={isSaving ? "disabled" : "enabled"}
          bottomAdornment={<TextFieldCounter />}
          textInputProps={{ multiline: false }}
        />
        <TextField
          essential
          label="내용"
          description="진행 중 반영하고 싶은 내용을 입력해주세요"
          placeholder="등장인물과의 관계, 진행 상황 등"
          value={summary}
          onChangeText={setSummary}
          maxLength={MAX_LENGTHS.summary}
          minHeight={200}
          state={isSaving ? "disabled" : "enabled"}
          bottomAdornment={<TextFieldCounter />}
        />
      </ScrollView>
    </KeyboardScreenLayout>
  );
}
