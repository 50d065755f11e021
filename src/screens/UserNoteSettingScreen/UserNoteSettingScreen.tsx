/*
 * Edits a user note and its paid extension, which raises the length limit, and hands the result to
 * a callback from the route. The form hook keeps a draft beside the note the screen opened with,
 * and the difference between them enables the save button and the leave guard. Saving closes the
 * screen only when the callback reports success. The extension switch doesn't alter the draft
 * directly; it opens a dialog whose primary button does.
 */
import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { Switch } from "@/components/common/design/Switch";
import { TextField, TextFieldCounter } from "@/components/common/design/TextField";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { BottomButton } from "@/components/common/layouts/BottomButton";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { askWithDialog, Dialog } from "@/components/common/popups/Dialog";
import { useToast } from "@/components/common/popups/useToast";
import type { UserNote } from "@/features/chat/records";
import { useGetUsernotePayload } from "@/features/chat/settings";
import { cutBetweenCharacters } from "@/lib/text";
import { DEFAULT_USERNOTE_LENGTH } from "@/lib/userNote";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootRoute } from "@/services/navigation/useRootRoute";

const EMPTY_NOTE: UserNote = { content: "", isExtend: false };

/** State of the note and its paid extension. */
function useUserNoteForm() {
  const { userNote, eventProperties, onUpdateUserNote } = useRootRoute<"UserNoteSettingScreen">().params;
  // Fixed at the first render, so later changes to the route params don't shift what counts as a
  // change.
  const [initialNote] = useState(userNote ?? EMPTY_NOTE);
  const [note, setNote] = useState(initialNote);
  const [isSaving, setIsSaving] = useState(false);
  const toast = useToast();
  const extension = useGetUsernotePayload();
  const { content, isExtend } = note;
  // Length counts UTF-16 units, so one emoji can count as two or more. A text of exactly the
  // default length isn't long.
  const isLong = content.length > DEFAULT_USERNOTE_LENGTH;
  // Compares values rather than tracking edits: typing a letter and deleting it again turns the
  // guard and the save button off.
  const isChanged = content !== initialNote.content || isExtend !== initialNote.isExtend;
  const logEvent = (name: string, properties?: object) =>
    Analytics.logEvent(name, { ...eventProperties, ...properties });

  const leave = useLeaveGuard({
    isOn: isChanged,
    isSaving,
    ask: () =>
      askWithDialog({
        title: "유저 노트에서 나가시겠어요?",
        description: "변경사항이 저장되지 않아요",
        primaryActionLabel: "나가기",
        secondaryActionLabel: "계속 작성",
      }),
  });

  const getDoneText = () => {
    // Matches the case in which save drops the extension although the switch was on, so the user
    // learns why it is gone.
    if (isExtend && !isLong)
      return `입력한 내용이 ${DEFAULT_USERNOTE_LENGTH}자를 넘지 않아\n유저노트 확장이 취소되었어요`;
    return `앞으로 ${initialNote.content ? "수정된" : "추가된"} 유저 노트를 \n반영해서 대화할게요`;
  };

  async function save() {
    // The extension is kept only if the text needs it. If the default length were 500, a text of
    // 300 with the switch on would be saved with isExtend false, and one of 501 with true.
    const saved = { content, isExtend: isExtend && isLong };
    logEvent("click_character_usernote_create", {
      is_extend: saved.isExtend,
      text_length: content.length,
      type: initialNote.content ? "edit" : "create",
    });
    setIsSaving(true);
    try {
      await onUpdateUserNote({
        userNote: saved,
        onSuccessCallback() {
          // The draft still differs from the opening note at this point, so the guard is still on.
          // Leaving goes through the guard's own function instead of plain navigation.
          leave();
          toast({ title: getDoneText() });
        },
      });
    } catch {
      // `onUpdateUserNote` has shown the error; the text stays.
    }
    // Reached after a success and after a caught error alike, so the field and the button work
    // again if the screen stays open.
    setIsSaving(false);
  }

  function toggleExtension() {
    // Both events are sent before the user answers, so is_on is the state asked for. The cancel
    // and done events below mark a confirmed change.
    logEvent("click_usernote_extend_toggle_btn", { is_on: !isExtend });
    logEvent("expose_usernote_extend_modal", {
      modal_type: isExtend ? "cancel" : "extend",
      text_length: content.length,
    });
    const buttons = { primaryActionLabel: "확인", secondaryActionLabel: "취소" };
    if (isExtend)
      return void Dialog.show({
        ...buttons,
        title: `유저노트 확장을 취소하시겠어요?\n${DEFAULT_USERNOTE_LENGTH}자 초과하는 유저노트는\n삭제돼요`,
        description: `작성된 ${DEFAULT_USERNOTE_LENGTH}자 이상의 유저노트는\n복구할 수 없어요.`,
        onPressPrimaryAction() {
          logEvent("cancel_usernote_extend");
          // Text and flag change in one update, because turning the extension off also lowers the
          // limit; the text must not stay longer than the field then allows.
          setNote({ content: cutBetweenCharacters(content, DEFAULT_USERNOTE_LENGTH), isExtend: false });
        },
      });
    void Dialog.show({
      ...buttons,
      title: `유저노트를 ${extension.maxLength}자까지\n작성하시겠어요?`,
      description: `유저노트의 길이 제한을 늘리면,\n메시지당 ${extension.pebbitQuantity}개의 페빗가 추가 소모돼요`,
      onPressPrimaryAction() {
        logEvent("done_usernote_extend");
        // Only the limit grows here; the text is kept, and the extension still lapses on saving if
        // the text stays within the default length.
        setNote({ content, isExtend: true });
      },
    });
  }

  return {
    note,
    extension,
    limit: isExtend ? extension.maxLength : DEFAULT_USERNOTE_LENGTH,
    isChanged,
    isSaving,
    // Replaces the text and carries the extension flag over, since the note is stored as one
    // object.
    setContent: (next: string) => setNote({ content: next, isExtend }),
    toggleExtension,
    save: () => void save(),
  };
}

const styles = StyleSheet.create({ content: { gap: 16, paddingHorizontal: 20, paddingVertical: 16 } });

/** A note about the user for the AI. The caller of the screen saves it. */
export default function UserNoteSettingScreen() {
  const { note, limit, extension, isChanged, isSaving, setContent, toggleExtension, save } =
    useUserNoteForm();
  return (
    <KeyboardScreenLayout
      StickyBottomComponent={
        <BottomButton label="저장" disabled={!isChanged} loading={isSaving} onPress={save} />
      }
    >
      <TopNavigation
        back
        title="유저 노트"
        RightElement={extension.isBeta ? <Badge label="Beta" type="outline" size="medium" /> : null}
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <TextField
          label="내용"
          description="나에 대한 설정이나 기억해 줬으면 하는 것을 적어 주세요"
          placeholder="예) 나는 왼손잡이고, 비 오는 날을 좋아해."
          value={note.content}
          onChangeText={setContent}
          maxLength={limit}
          minHeight={240}
          state={isSaving ? "disabled" : "enabled"}
          bottomAdornment={<TextFieldCounter />}
        />
        <Switch
          variant="card"
          label="유저 노트 확장"
          description={`최대 ${extension.maxLength}자 · 메시지당 페빗 ${extension.pebbitQuantity}개 추가`}
          value={note.isExtend}
          disabled={isSaving}
          onValueChange={toggleExtension}
        />
      </ScrollView>
    </KeyboardScreenLayout>
  );
}
