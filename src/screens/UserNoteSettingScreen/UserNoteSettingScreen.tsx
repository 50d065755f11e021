import { ScrollView, StyleSheet } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { Switch } from "@/components/common/design/Switch";
import { TextField, TextFieldCounter } from "@/components/common/design/TextField";
import { BottomButton } from "@/components/common/layouts/BottomButton";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useUserNoteForm } from "./useUserNoteForm";

const styles = StyleSheet.create({ content: { gap: 16, paddingHorizontal: 20, paddingVertical: 16 } });

/** What the storyteller should know about the reader. What it is saved for is the opener's. */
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
