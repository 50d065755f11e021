import { useEffect, useMemo } from "react";
import { FlatList, StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { LoadingText } from "@/components/common/visuals/ShimmerSkeleton";
import { SHORTCUT_EVENT } from "@/features/shortcuts/SHORTCUT_EVENT";
import { Analytics } from "@/services/analytics/Analytics";
import { ItemSeparatorComponent } from "./components/ItemSeparatorComponent";
import { ShortcutAddFab } from "./components/ShortcutAddFab";
import { ShortcutDeleteConfirmDialog } from "./components/ShortcutDeleteConfirmDialog";
import { ShortcutListEmpty } from "./components/ShortcutListEmpty";
import { ShortcutListError } from "./components/ShortcutListError";
import { ShortcutListItem } from "./components/ShortcutListItem";
import { ShortcutListSkeleton } from "./components/ShortcutListSkeleton";
import { ShortcutMaxBanner } from "./components/ShortcutMaxBanner";
import { sortPinnedFirst } from "./sortPinnedFirst";
import { useMyShortcutCommands } from "./useMyShortcutCommands";
import { useShortcutListController } from "./useShortcutListController";

const MOST_SHORTCUTS = 50;
const MENU_MARGIN = 16;

const styles = StyleSheet.create({
  // The last row can be scrolled clear of the add button.
  list: { paddingBottom: 96 },
});

/** Everything that the reader has written or taken from the hub. */
export default function ShortcutListScreen() {
  const { data, isPending, refetch } = useMyShortcutCommands();
  const { deleteTarget, onPressAdd, onCloseDeleteDialog, onConfirmDelete, ...rowActions } =
    useShortcutListController();
  const { bottom } = useSafeAreaInsets();
  const items = data?.items;
  const sorted = useMemo(() => sortPinnedFirst(items ?? []), [items]);
  const isFull = sorted.length >= MOST_SHORTCUTS;

  useEffect(() => {
    Analytics.logEvent(SHORTCUT_EVENT.VIEW_SHORTCUT_MANAGE_PAGE, {
      feature_name: null,
      service_detail: "my_page",
    });
  }, []);

  function renderContent() {
    if (isPending) return <ShortcutListSkeleton />;
    // A refresh that fails leaves the list as it is.
    if (!data) return <ShortcutListError onRetry={() => void refetch()} />;
    if (!sorted.length) return <ShortcutListEmpty onPressAdd={onPressAdd} />;
    return (
      <FlatList
        data={sorted}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item }) => (
          <ShortcutListItem item={item} menuBottomInset={bottom + MENU_MARGIN} {...rowActions} />
        )}
        ItemSeparatorComponent={ItemSeparatorComponent}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
    );
  }

  return (
    <ScreenLayout>
      <TopNavigation
        back
        divider={!isFull}
        CenterElement={
          <HStack alignItems="center" gap={6}>
            <Typo accessibilityRole="header" leading="none" weight="semibold">
              내 단축어
            </Typo>
            {(isPending || items) && (
              <LoadingText
                size="sm"
                leading="none"
                fontColor={isFull ? "destructive" : "mutedForeground"}
                barWidth={28}
              >
                {items && `${sorted.length}/${MOST_SHORTCUTS}`}
              </LoadingText>
            )}
          </HStack>
        }
      />
      {isFull && <ShortcutMaxBanner />}
      {renderContent()}
      {(!data || sorted.length > 0) && (
        <ShortcutAddFab bottomInset={bottom} disabled={isFull} onPress={onPressAdd} />
      )}
      <ShortcutDeleteConfirmDialog
        target={deleteTarget}
        onClose={onCloseDeleteDialog}
        onConfirm={onConfirmDelete}
      />
    </ScreenLayout>
  );
}
