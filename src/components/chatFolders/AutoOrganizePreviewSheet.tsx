import { ActivityIndicator, FlatList, StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { SheetScrollView } from "@/components/common/sheets/SheetScrollView";
import type { ProposedFolder } from "@/features/chatFolders/records";
import type { ProposedChats } from "@/features/chatFolders/useAutoOrganizePreview";
import { FolderGroup } from "./autoOrganize/FolderGroup";
import { FolderSheet } from "./sheets/FolderSheet";
import { SheetButtons } from "./sheets/SheetButtons";

type Props = {
  visible: boolean;
  /** Nothing closes it meanwhile. */
  isApplying?: boolean;
  items: ProposedFolder[];
  chatsByStory: Record<string, ProposedChats>;
  expanded: Record<string, boolean>;
  hasMore: boolean;
  isLoadingMore: boolean;
  onEndReached: () => void;
  onToggle: (storyId: string) => void;
  onPressMoreChats: (storyId: string) => void;
  onPressApply: () => void;
  /** Also after every closing. */
  onPressCancel: () => void;
};

const styles = StyleSheet.create({ body: { flexShrink: 1 } });

/** Shows which folders automatic organisation would make: `<AutoOrganizePreviewSheet {...sheetProps} />`. */
export function AutoOrganizePreviewSheet({
  visible,
  isApplying = false,
  items,
  chatsByStory,
  expanded,
  hasMore,
  isLoadingMore,
  onEndReached,
  onToggle,
  onPressMoreChats,
  onPressApply,
  onPressCancel,
}: Props) {
  const { colors } = useColors();
  const { height } = useWindowFrame();
  const { top } = useSafeAreaInsets();
  return (
    <FolderSheet
      visible={visible}
      label="자동 정리 미리보기"
      isDismissible={!isApplying}
      maxDynamicContentSize={height - top}
      onDismiss={onPressCancel}
    >
      <VStack style={styles.body}>
        <VStack gap={4} ph={20} pt={12} pb={12}>
          <Typo size="lg" weight="semibold" accessibilityRole="header">
            자동 정리 미리보기
          </Typo>
          <Typo size="sm" fontColor="mutedForeground">
            {"적용하면 아래 예시처럼 변경돼요\n(기존 생성된 보관함은 유지)"}
          </Typo>
        </VStack>
        <FlatList
          data={items}
          extraData={[chatsByStory, expanded]}
          keyExtractor={({ storyId }) => storyId}
          renderScrollComponent={(props) => <SheetScrollView {...props} />}
          renderItem={({ item }) => (
            <FolderGroup
              item={item}
              chatsState={chatsByStory[item.storyId]}
              isOpen={Boolean(expanded[item.storyId])}
              onToggle={onToggle}
              onPressMoreChats={onPressMoreChats}
            />
          )}
          ListFooterComponent={
            hasMore && isLoadingMore ? (
              <VStack pv={20}>
                <ActivityIndicator color={colors.lineGray2} />
              </VStack>
            ) : undefined
          }
          onEndReached={onEndReached}
          onEndReachedThreshold={0.4}
        />
        <SheetButtons
          secondary={{ label: "취소", disabled: isApplying, onPress: onPressCancel }}
          primary={{ label: "적용", loading: isApplying, onPress: onPressApply }}
        />
      </VStack>
    </FolderSheet>
  );
}
