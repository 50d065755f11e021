/*
 * Lets the user create a shortcut or edit an existing one, depending on whether the route carries
 * an id. With an id the shortcut is loaded first and a skeleton is shown meanwhile; without one
 * the form appears at once. The form's values, errors and submit state come from useShortcutForm,
 * and a leave guard asks before changes are lost.
 */
import { useQuery } from "@tanstack/react-query";
import { ScrollView, StyleSheet } from "react-native";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { askWithDialog } from "@/components/common/popups/Dialog";
import {
  ShortcutCta,
  ShortcutEditSkeleton,
  useGoBackOnLoadError,
} from "@/components/shortcuts/ShortcutFormParts";
import { shortcutQueryKeys } from "@/features/shortcuts/queries";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import {
  ShortcutDescriptionField,
  ShortcutHubPublicField,
  ShortcutNameField,
  ShortcutPromptField,
} from "./ShortcutFields";
import { type ShortcutFormOptions, useShortcutForm } from "./useShortcutForm";

/**
 * A missing id becomes "", which turns the request off, so the hook can be called in create mode
 * as well. With an id, each mount requests the shortcut again, even if the cached copy still
 * counts as fresh.
 */
const useShortcutCommand = (id = "") =>
  useQuery({
    ...shortcutQueryKeys.getShortcutCommand(id),
    enabled: id !== "",
    refetchOnMount: "always",
  });

const styles = StyleSheet.create({ fields: { paddingHorizontal: 20, paddingVertical: 20, gap: 24 } });

/**
 * Passed to the leave guard as its question, so it runs when the guard asks and not at render.
 */
const confirmLeaving = () =>
  askWithDialog({
    title: "단축어에서 나가시겠어요?",
    description: "변경사항이 저장되지 않아요",
    primaryActionLabel: "나가기",
    secondaryActionLabel: "계속 작성",
  });

/**
 * Connects the form state to its fields and the guard. The guard is on only once something has
 * changed, so an untouched form closes without a question. It also learns when a save is running,
 * and submit receives its leave function.
 */
function ShortcutEditForm(options: ShortcutFormOptions) {
  const form = useShortcutForm(options);
  const leave = useLeaveGuard({ isOn: form.isChanged, isSaving: form.isSubmitting, ask: confirmLeaving });
  return (
    <KeyboardScreenLayout
      isSaving={form.isSubmitting}
      stickyBottomBgColor="card"
      StickyBottomComponent={
        <ShortcutCta
          label={form.ctaLabel}
          disabled={!form.isSubmitEnabled}
          loading={form.isSubmitting}
          onPress={() => void form.submit(leave)}
        />
      }
    >
      <TopNavigation back divider title={form.isEditMode ? "단축어 수정" : "단축어 추가"} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.fields}
      >
        <ShortcutNameField value={form.name} onChangeText={form.setName} errorMessage={form.nameError} />
        <ShortcutDescriptionField
          value={form.description}
          onChangeText={form.setDescription}
          errorMessage={form.descriptionError}
        />
        <ShortcutPromptField
          value={form.prompt}
          onChangeText={form.setPrompt}
          errorMessage={form.promptError}
        />
        <ShortcutHubPublicField
          checked={form.isPublic}
          onChange={form.setIsPublic}
          blocked={form.isHubPublicBlocked}
        />
      </ScrollView>
    </KeyboardScreenLayout>
  );
}

/** Creates or edits a shortcut. */
export default function ShortcutEditScreen() {
  // The route may have no params at all, which means create mode, just like params without an id.
  const { id, source } = useRootRoute<"ShortcutEditScreen">().params ?? {};
  const query = useShortcutCommand(id);
  useGoBackOnLoadError(query);

  // Holds the form back until there is data, so in edit mode it mounts with the loaded shortcut as
  // its initial values. The check is on data and not on a loading flag, so a cached shortcut shows
  // the form right away.
  if (id && !query.data) {
    return (
      <KeyboardScreenLayout>
        <TopNavigation back divider title="단축어 수정" />
        <ShortcutEditSkeleton />
      </KeyboardScreenLayout>
    );
  }
  return <ShortcutEditForm id={id} initialData={query.data} source={source} />;
}
