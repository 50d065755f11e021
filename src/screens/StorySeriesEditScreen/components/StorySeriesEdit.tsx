/*
 * Puts the series editor together: one form hook holds the text, cover and story ids, and the
 * other hooks read or change that same form. Story ids go from the form to useEditorStories, which
 * returns the rows to show; results of picker screens flow back through usePickerResults. The two
 * flags kept here, for a running upload and for the open consent sheet, decide together with the
 * validation which buttons work and what the primary one does.
 */
import { useState } from "react";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { View } from "@/components/common/design/View";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { hitSlop, layout } from "@/components/common/layouts/layout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useEditorStories } from "../form/useEditorStories";
import { usePickerResults } from "../form/usePickerResults";
import { useSeriesEditActions } from "../form/useSeriesEditActions";
import { useSeriesEditLog } from "../form/useSeriesEditLog";
import { type SeriesEditOptions, useStorySeriesEditForm } from "../form/useStorySeriesEditForm";
import { OriginalConsentSheet } from "./OriginalConsentSheet";
import { PublishBottomBar } from "./PublishBottomBar";
import { SeriesEditFields } from "./SeriesEditFields";

export function StorySeriesEdit(options: SeriesEditOptions) {
  const { seriesId, mode, initialStories } = options;
  const navigation = useRootNavigation();
  const editor = useStorySeriesEditForm(options);
  const { form, ready, validation, serverData, savedStoryIds } = editor;
  const { logButton, logDialog } = useSeriesEditLog(serverData);
  const editorStories = useEditorStories(form.storyIds, initialStories);
  const [isConsentOpen, setConsentOpen] = useState(false);
  const [isUploading, setUploading] = useState(false);
  usePickerResults({ editor, logDialog });

  // A new series has no server data and so counts as unpublished: the draft button shows, and the
  // primary button publishes.
  const isPublished = serverData?.visibility === "public";
  const isOriginal = serverData?.original.isOriginal ?? false;
  const { isBusy, saveDraft, publish, savePublished } = useSeriesEditActions({
    editor,
    seriesId,
    isOriginal: editorStories.stories.some(({ original }) => original?.isOriginal),
    isUploading,
    // Turns this screen into the edit screen of the series just created. Once the id comes back
    // through the options, the next save has a series to patch and doesn't create a second one.
    onCreate: (id) => navigation.setParams("StorySeriesEditScreen", { mode: "edit", seriesId: id }),
    logButton,
  });

  // Only stories new to a saved original series need consent. With a and b saved, a form of a, b,
  // c needs it; b, a (reordered) or just a doesn't.
  const needsConsent = isOriginal && form.storyIds.some((id) => !savedStoryIds.includes(id));
  // A published series that needs consent only opens the sheet here; nothing is sent until its
  // confirm button calls savePublished(true).
  function pressPrimary() {
    if (!isPublished) void publish();
    else if (needsConsent) setConsentOpen(true);
    else void savePublished();
  }
  // An upload blocks saving too, since the form doesn't hold the new cover's address until it is
  // done.
  const canSaveDraft = validation.canSave && !isBusy && !isUploading;

  function renderBody() {
    // Must come before the ready check: a failed first load is also not ready, so the loading text
    // would otherwise hide the retry button.
    if (editor.hasFailed) {
      return <ListFailure title="시리즈를 불러오지 못했어요" onRetry={editor.retry} />;
    }
    if (!ready) {
      return (
        <View style={layout.flexCenter}>
          <Typo fontColor="mutedForeground">불러오는 중…</Typo>
        </View>
      );
    }
    return (
      <SeriesEditFields
        seriesId={seriesId}
        editor={editor}
        editorStories={editorStories}
        fixedStoryIds={isOriginal ? savedStoryIds : []}
        isBusy={isBusy}
        cover={{ isUploading, onUpload: setUploading }}
        logButton={logButton}
      />
    );
  }
  return (
    <KeyboardScreenLayout
      StickyBottomComponent={
        ready && (
          <PublishBottomBar
            primaryActive={validation.canPublish && !isUploading}
            isBusy={isBusy}
            onPressCancel={navigation.goBack}
            onPressPrimary={pressPrimary}
          />
        )
      }
    >
      <TopNavigation
        title={mode === "create" ? "시리즈 만들기" : "시리즈 수정"}
        back
        RightElement={
          ready &&
          !isPublished && (
            <Pressable
              role="button"
              hitSlop={hitSlop.small}
              disabled={!canSaveDraft}
              aria-disabled={!canSaveDraft}
              onPress={() => void saveDraft()}
            >
              <Typo size="sm" weight="medium" fontColor={canSaveDraft ? "primary" : "lineGray3"}>
                저장
              </Typo>
            </Pressable>
          )
        }
      />
      {renderBody()}
      <OriginalConsentSheet
        visible={isConsentOpen}
        onConfirm={() => {
          // Closes the sheet before the request starts; the true passed on tells the server call
          // that the author has agreed.
          setConsentOpen(false);
          void savePublished(true);
        }}
        onDismiss={() => setConsentOpen(false)}
        onLogModalBtn={(answer) => logDialog("original_consent", answer)}
      />
    </KeyboardScreenLayout>
  );
}
