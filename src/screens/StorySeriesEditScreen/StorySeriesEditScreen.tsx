/*
 * Builds the screen that creates or edits a series, and connects the form state, the loaded
 * stories, the save actions and the logging. Edits go into the editor's form, from which the
 * stories and the permitted actions are derived. The primary button publishes a new or unpublished
 * series and saves a public one, with a consent sheet in between when an original gains stories.
 * The upload state is kept at this level because the cover field changes it and both save buttons
 * depend on it.
 */
import { useState } from "react";
import { Pressable } from "@/components/common/design/Pressable";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { View } from "@/components/common/design/View";
import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { hitSlop, layout } from "@/components/common/layouts/layout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { BulletList } from "@/components/common/popups/BulletList";
import { CustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { ScrollBottomSheet } from "@/components/common/sheets/ScrollBottomSheet";
import { PublishConsent, type PublishConsentProps } from "@/components/myContent/PublishConsent";
import { ConfirmBar } from "@/components/series/builderParts";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { SeriesEditFields } from "./SeriesEditFields";
import { useSeriesEditActions, useSeriesEditLog } from "./useSeriesEditActions";
import {
  type SeriesEditOptions,
  useEditorStories,
  usePickerResults,
  useStorySeriesEditForm,
} from "./useStorySeriesEditForm";

type PublishBottomBarProps = {
  primaryActive: boolean;
  isBusy: boolean;
  onPressCancel: () => void;
  onPressPrimary: () => void;
};

/**
 * Activity and busy state are passed separately, so the bar can tell an incomplete form from a
 * running save.
 */
const PublishBottomBar = ({
  primaryActive,
  isBusy,
  onPressCancel,
  onPressPrimary,
}: PublishBottomBarProps) => (
  <ConfirmBar
    label="발행"
    isActive={primaryActive}
    isBusy={isBusy}
    onPressCancel={onPressCancel}
    onPressConfirm={onPressPrimary}
  />
);

/**
 * Each entry becomes one bullet of the consent sheet, in this order. This is the text the user
 * agrees to, so a change here changes the terms on display.
 */
const ORIGINAL_TERMS = [
  "타비오 오리지널을 포함한 모든 작품은 세계관이 같은 작품끼리 시리즈로 묶을 수 있으며, 타비오 오리지널 작품도 시리즈에 포함됩니다.",
  "타비오 오리지널 작가가 시리즈에 새 작품을 추가하면 해당 작품에 오리지널 표시가 자동으로 붙고 타비오 오리지널과 같은 조건이 적용됩니다. 비공개 또는 링크 공개 작품에는 전체 공개로 전환하는 때부터 적용됩니다.",
  "작가는 원작과 마찬가지로 해당 작품에서 사용된 페빗의 5%를 현금으로 지급받습니다. 회사는 기타소득세 8.8%를 원천징수한 금액을 작가의 계좌로 송금합니다. 콘텐츠 구매로 결제된 금액은 배분 대상이 아니며, 하나의 IP(원작과 시리즈 등 전체)에 대한 지급액은 합산 10억 원을 한도로 합니다.",
  "추가된 작품의 2차적저작물작성권을 포함한 저작재산권 일체는 회사에 귀속되며, 회사는 국내외 서비스와 관련 사업에서 작품을 기간 제한 없이 무상으로 자유롭게 이용할 수 있습니다.",
  "회사가 추가된 작품을 변경하거나 편집하는 경우 작가는 회사에 대하여 성명표시권, 동일성유지권 등 저작인격권을 행사하지 않는 데 동의합니다.",
  "작가는 추가된 작품의 수정을 회사에 요청할 수 있습니다. 수정 여부는 회사가 결정하며, 회사가 요청을 받아들일 의무는 없습니다.",
  "작가는 추가된 작품을 회사의 동의 없이 삭제하거나 회사의 의사에 반하여 훼손할 수 없습니다.",
  "작가는 추가된 작품이 저작권, 상표권, 초상권 등 타인의 권리를 침해하지 않음을 보증하며, 동일하거나 유사한 콘텐츠를 다른 플랫폼에 게시하거나 제3자에게 제공하지 않습니다.",
];

type OriginalConsentSheetProps = PublishConsentProps & { visible: boolean };

/** Consent required when stories are added to an original series. */
const OriginalConsentSheet = ({ visible, ...consent }: OriginalConsentSheetProps) => (
  <ScrollBottomSheet
    isVisible={visible}
    snapPoints={["70%"]}
    accessibilityLabel="유의사항"
    onDismiss={consent.onDismiss}
  >
    <VStack ph={20} pt={20} pb={20} gap={24}>
      <BulletList
        title="유의사항"
        titleWeight="semibold"
        bullets={ORIGINAL_TERMS}
        bulletSize="sm"
        bulletWeight="regular"
      />
      <PublishConsent {...consent} />
    </VStack>
  </ScrollBottomSheet>
);

/**
 * Hook order follows the data: the editor gives the server data for logging and the story ids for
 * loading, and the actions need all of these. After a create, onCreate writes the new id and the
 * edit mode into the route params, so later saves address the existing series instead of creating
 * another.
 */
function StorySeriesEdit(options: SeriesEditOptions) {
  const { seriesId, mode, initialStories } = options;
  const navigation = useRootNavigation();
  const editor = useStorySeriesEditForm(options);
  const { form, ready, validation, serverData, savedStoryIds } = editor;
  const { logButton, logDialog } = useSeriesEditLog(serverData);
  const editorStories = useEditorStories(form.storyIds, initialStories);
  const [isConsentOpen, setConsentOpen] = useState(false);
  const [isUploading, setUploading] = useState(false);
  usePickerResults({ editor, logDialog });

  // For a new series there is no server data, so both flags are false and the primary button takes
  // the publish path.
  const isPublished = serverData?.visibility === "public";
  // Describes the series as stored on the server. The isOriginal handed to useSeriesEditActions
  // below is a different value: it is true when at least one of the loaded stories is an original.
  const isOriginal = serverData?.original.isOriginal ?? false;
  const { isBusy, saveDraft, publish, savePublished } = useSeriesEditActions({
    editor,
    seriesId,
    isOriginal: editorStories.stories.some(({ original }) => original?.isOriginal),
    isUploading,
    onCreate: (id) => navigation.setParams("StorySeriesEditScreen", { mode: "edit", seriesId: id }),
    logButton,
  });

  // Compares with the saved ids, so only additions count. With "a" and "b" saved, a form of "a",
  // "b", "c" needs consent, while reordering to "b", "a" doesn't.
  const needsConsent = isOriginal && form.storyIds.some((id) => !savedStoryIds.includes(id));
  // The order of the branches matters: consent is considered only for a series that is already
  // public. Opening the sheet saves nothing; its confirm handler does that.
  function pressPrimary() {
    if (!isPublished) void publish();
    else if (needsConsent) setConsentOpen(true);
    else void savePublished();
  }
  // A draft has to meet canSave, while the publish button checks canPublish. A running upload
  // blocks both, since the form doesn't hold the new cover's address until the upload ends.
  const canSaveDraft = validation.canSave && !isBusy && !isUploading;

  // Failure is checked before readiness; a failed load that never becomes ready would otherwise
  // show the loading text forever and offer no retry. For an original, the saved stories are
  // passed as fixed, so stories added since the last save can still be removed.
  function renderBody() {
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
          // Closes the sheet first, then saves with true, the argument that sets this call apart
          // from the save without a consent step. Dismissing the sheet closes it without saving
          // and leaves the form as it was.
          setConsentOpen(false);
          void savePublished(true);
        }}
        onDismiss={() => setConsentOpen(false)}
        onLogModalBtn={(answer) => logDialog("original_consent", answer)}
      />
    </KeyboardScreenLayout>
  );
}

/**
 * The route may be opened without params, hence the empty default. An explicit mode wins;
 * otherwise a seriesId means "edit" and its absence "create". The error boundary has to wrap
 * StorySeriesEdit from outside, because a boundary can't catch errors thrown by the component that
 * renders it.
 */
export default function StorySeriesEditScreen() {
  const { params = {} } = useRootRoute<"StorySeriesEditScreen">();
  return (
    <CustomScreenTrueSheet.Provider>
      <NetworkErrorBoundary>
        <StorySeriesEdit {...params} mode={params.mode ?? (params.seriesId ? "edit" : "create")} />
      </NetworkErrorBoundary>
    </CustomScreenTrueSheet.Provider>
  );
}
