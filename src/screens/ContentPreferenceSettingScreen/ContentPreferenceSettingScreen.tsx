import { View } from "react-native";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { VerticalCardList } from "@/components/story/cards/VerticalCardList";
import { usePressCharacterInfo } from "@/features/storyDetail/usePressCharacterInfo";
import { ContentPreferenceAnalytics } from "@/features/storyTaste/ContentPreferenceAnalytics";
import { useContentPreferencePreview } from "@/features/storyTaste/queries";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { ContentPreferenceBottomActions } from "./components/ContentPreferenceBottomActions";
import { ContentPreferenceEditorSection } from "./components/ContentPreferenceEditorSection";
import { ContentPreferencePreviewEmpty } from "./components/ContentPreferencePreviewEmpty";
import { ContentPreferenceSkeleton } from "./components/ContentPreferenceSkeleton";
import { useContentPreferenceEditor } from "./useContentPreferenceEditor";

const analyticsExtraProperties = ContentPreferenceAnalytics.getPreviewCardExtraProperties();
const place = { featureName: "character", serviceDetail: "my_page", analyticsExtraProperties };

/** The keywords that a reader likes, with stories that go with them. */
export default function ContentPreferenceSettingScreen() {
  const { width } = useWindowFrame();
  const navigation = useRootNavigation();
  const editor = useContentPreferenceEditor();
  const { categories, hasSelection, hasChanges, selectedTagCodes } = editor;
  const preview = useContentPreferencePreview({ hasChanges, selectedTagCodes });
  const { onPressCard, onPressCreator } = usePressCharacterInfo(place);
  const hasFailed = hasSelection && preview.hasFailed;

  return (
    <ScreenLayout>
      <NavigationHeader variant="modal" title="내 취향 설정" onBackPress={navigation.goBack} />
      {editor.hasFailed ? <ListFailure title="키워드를 불러오지 못했어요" onRetry={editor.retry} /> : null}
      {editor.isLoading ? <ContentPreferenceSkeleton /> : null}
      {categories.length ? (
        <>
          <VerticalCardList
            title="작품 미리보기"
            setType="taste_preview"
            {...place}
            characters={hasSelection ? preview.stories : []}
            isLoading={hasSelection && preview.isLoading}
            failure={hasFailed ? "all" : undefined}
            retry={preview.retry}
            onPressCard={(...card) => void editor.passWithChanges(() => onPressCard(...card))}
            onPressCreator={(...creator) => void editor.passWithChanges(() => onPressCreator(...creator))}
            ListHeaderComponent={
              <View style={{ width, alignSelf: "center", paddingHorizontal: PADDING_HORIZONTAL }}>
                <ContentPreferenceEditorSection {...editor} />
              </View>
            }
            ListEmptyComponent={<ContentPreferencePreviewEmpty hasSelection={hasSelection} />}
          />
          <ContentPreferenceBottomActions
            isResetDisabled={!hasSelection || editor.isSaving}
            isSaveDisabled={!hasChanges}
            isSaving={editor.isSaving}
            onReset={editor.onReset}
            onSave={() => void editor.onSave()}
          />
        </>
      ) : null}
    </ScreenLayout>
  );
}
