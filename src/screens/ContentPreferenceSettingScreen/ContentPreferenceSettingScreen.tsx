/*
 * Puts the taste setting page together. The editor hook supplies the keywords, the selection and
 * the actions; the preview query takes the selected codes and returns stories; a card list shows
 * those stories with the editor as its header. The failure notice, the skeleton and the content
 * are each decided by their own condition, not as one exclusive state. Pressing a card or a
 * creator goes through the editor's passWithChanges, so unsaved changes are asked about before
 * another page opens.
 */
import RotateCcw from "lucide-react-native/icons/rotate-ccw";
import { View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { EmptyCase } from "@/components/common/design/EmptyCase";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { ShimmerSkeleton } from "@/components/common/visuals/ShimmerSkeleton";
import { VerticalCardList } from "@/components/story/cards/VerticalCardList";
import { usePressCharacterInfo } from "@/features/cards/storyCards";
import { ContentPreferenceAnalytics } from "@/features/storyTaste/ContentPreferenceAnalytics";
import { useContentPreferencePreview } from "@/features/storyTaste/queries";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { ContentPreferenceEditorSection } from "./ContentPreferenceEditorSection";
import { useContentPreferenceEditor } from "./useContentPreferenceEditor";

/**
 * The values serve only as keys; the length sets how many tab placeholders are drawn.
 */
const SKELETON_CATEGORIES = [0, 1, 2, 3, 4];
/**
 * Some widths occur twice, so the index and not the width is used as the key.
 */
const SKELETON_CHIP_WIDTHS = [56, 72, 48, 64, 80, 56, 64, 48, 72];

/**
 * Follows the measures of the real menu so that little moves when the keywords arrive. A label 14
 * high plus the gap of 34 makes a step of 48, the height of one tab, and the padding of 17 centres
 * the first label: 17 + 14 + 17 = 48. Change these together with the tab height.
 */
const ContentPreferenceSkeleton = () => (
  <HStack flex={1} aria-busy>
    <VStack width={92} gap={34} ph={16} pv={17}>
      {SKELETON_CATEGORIES.map((kind) => (
        <ShimmerSkeleton key={kind} width={44} height={14} />
      ))}
    </VStack>
    <HStack flex={1} flexWrap="wrap" alignContent="flex-start" gap={8} p={16}>
      {SKELETON_CHIP_WIDTHS.map((width, index) => (
        <ShimmerSkeleton key={index} width={width} height={32} borderRadius={16} />
      ))}
    </HStack>
  </HStack>
);

/**
 * An empty preview has two causes, and the text depends on which: keywords are chosen but nothing
 * matches, or none is chosen yet.
 */
const ContentPreferencePreviewEmpty = ({ hasSelection }: { hasSelection: boolean }) =>
  hasSelection ? (
    <EmptyCase title="조건에 맞는 작품이 없어요" description="취향 범위를 조금 넓혀보세요" />
  ) : (
    <EmptyCase
      title={"취향을 설정하면\n맞춤 작품을 볼 수 있어요"}
      description="좋아하는 키워드를 모두 골라보세요"
    />
  );

type Props = {
  isResetDisabled?: boolean;
  isSaveDisabled?: boolean;
  /**
   * Goes only to the save button, as loading. The reset button does not look at it, so the caller
   * has to add it to isResetDisabled.
   */
  isSaving?: boolean;
  onReset: () => void;
  onSave: () => void;
};

const ContentPreferenceBottomActions = ({
  isResetDisabled = false,
  isSaveDisabled = false,
  isSaving = false,
  onReset,
  onSave,
}: Props) => (
  <HStack gap={8} ph={16} pv={12}>
    <Button
      flex={1}
      size="large"
      variant="secondary"
      label="초기화"
      leftIcon={RotateCcw}
      disabled={isResetDisabled}
      onPress={onReset}
    />
    <Button
      flex={1}
      size="large"
      label="저장"
      disabled={isSaveDisabled}
      loading={isSaving}
      onPress={onSave}
    />
  </HStack>
);

/**
 * Read once when the module loads, so all visits to the page share the same properties.
 */
const analyticsExtraProperties = ContentPreferenceAnalytics.getPreviewCardExtraProperties();
/**
 * Given to both the press handlers and the card list, so the two carry the same labels.
 */
const eventProps = { featureName: "character", serviceDetail: "my_page", analyticsExtraProperties };

/** Lets users select keywords they like, with a preview of matching stories. */
export default function ContentPreferenceSettingScreen() {
  const { width } = useWindowFrame();
  const navigation = useRootNavigation();
  const editor = useContentPreferenceEditor();
  const { categories, hasSelection, hasChanges, selectedTagCodes } = editor;
  // Receives the codes as they are being edited, so the preview need not wait for a save.
  const preview = useContentPreferencePreview({ hasChanges, selectedTagCodes });
  const { onPressCard, onPressCreator } = usePressCharacterInfo(eventProps);
  // A failed preview counts only while something is selected. If the user removes the last chip
  // after a failure, hasSelection is false, so the list gets no stories, no loading state and no
  // failure, and old results are not shown either.
  const hasFailed = hasSelection && preview.hasFailed;

  // The editor is spread whole into its section, which picks out the props it names. The content
  // depends only on there being categories, so a refetch with keywords already present leaves it
  // on screen.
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
            {...eventProps}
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
