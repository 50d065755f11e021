import { useEffect } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ShortcutEditSkeleton, useLeaveWithoutRecord } from "@/components/shortcuts/ShortcutFormParts";
import { SHORTCUT_EVENT } from "@/features/shortcuts/SHORTCUT_EVENT";
import { useHubShortcutCommand } from "@/features/shortcuts/useHubShortcutCommand";
import { useInstallShortcutCommand } from "@/features/shortcuts/useInstallShortcutCommand";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { CtaFooter } from "./components/CtaFooter";
import { NameValue } from "./components/NameValue";
import { PromptValue } from "./components/PromptValue";
import { ReadonlyField } from "./components/ReadonlyField";
import { SingleLineValue } from "./components/SingleLineValue";

const styles = StyleSheet.create({ fields: { paddingHorizontal: 20, paddingVertical: 20, gap: 24 } });
const header = <TopNavigation back divider title="단축어 정보" />;

/** A shortcut of the hub in full, for those who think of taking it. */
export default function ShortcutReadOnlyScreen() {
  const { id } = useRootRoute<"ShortcutReadOnlyScreen">().params;
  const { goBack } = useRootNavigation();
  const query = useHubShortcutCommand(id);
  const { mutate: install, isPending } = useInstallShortcutCommand();
  useLeaveWithoutRecord(query);

  useEffect(() => {
    Analytics.logEvent(SHORTCUT_EVENT.VIEW_SHORTCUT_HUB_PROMPT_PAGE, {
      service_detail: "shortcut_hub",
      shortcut_id: id,
    });
  }, [id]);

  if (!query.data) {
    return (
      <KeyboardScreenLayout>
        {header}
        <ShortcutEditSkeleton />
      </KeyboardScreenLayout>
    );
  }
  const { name, description, prompt = "" } = query.data;
  return (
    <KeyboardScreenLayout
      stickyBottomBgColor="card"
      StickyBottomComponent={
        <CtaFooter loading={isPending} onPress={() => install({ id }, { onSuccess: goBack })} />
      }
    >
      {header}
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.fields}>
        <ReadonlyField label="단축어 이름">
          <NameValue value={name} />
        </ReadonlyField>
        <ReadonlyField label="설명">
          <SingleLineValue value={description} />
        </ReadonlyField>
        <ReadonlyField label="프롬프트 본문">
          <PromptValue value={prompt} />
        </ReadonlyField>
      </ScrollView>
    </KeyboardScreenLayout>
  );
}
