/*
 * Shows the user's shortcuts with pinned ones first, a count against the limit, and ways to add,
 * edit, pin and delete. The query supplies the data; a controller hook supplies the actions and
 * the shortcut awaiting deletion. One sorted array feeds the rows, the count and the full check,
 * so they agree with each other. Choosing delete in a row is followed by a confirmation dialog,
 * which is driven by deleteTarget.
 */
import { partition } from "es-toolkit/array/partition";
import Plus from "lucide-react-native/icons/plus";
import { useEffect, useMemo } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Button } from "@/components/common/design/Button";
import { IconButton } from "@/components/common/design/IconButton";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { LoadingText, ShimmerSkeleton } from "@/components/common/visuals/ShimmerSkeleton";
import { SHORTCUT_EVENT } from "@/features/shortcuts/analytics";
import type { ShortcutCommand } from "@/features/shortcuts/records";
import { Analytics } from "@/services/analytics/Analytics";
import { ShortcutListItem } from "./ShortcutListItem";
import {
  ShortcutDeleteConfirmDialog,
  useMyShortcutCommands,
  useShortcutListController,
} from "./useMyShortcutCommands";

/**
 * Partition keeps the order inside both groups, so a, b (pinned), c, d (pinned) becomes b, d, a,
 * c. A missing isPinned counts as not pinned. The result is a new array, so the query's cached
 * data is not reordered in place.
 */
const sortPinnedFirst = (items: ShortcutCommand[]): ShortcutCommand[] =>
  partition(items, ({ isPinned }) => isPinned === true).flat();

const SKELETON_ROWS = 4;

function ShortcutListSkeleton() {
  // The 40 taken off the width is the padding of 20 on both sides.
  const { width } = useWindowFrame();
  return (
    <VStack ph={20} pv={12} gap={8}>
      {Array.from({ length: SKELETON_ROWS }, (_, index) => (
        <ShimmerSkeleton key={index} width={width - 40} height={48} borderRadius={12} />
      ))}
    </VStack>
  );
}

/**
 * Shared by the error and empty states, which differ in their texts and in what the button does.
 */
type ShortcutListMessageProps = {
  title: string;
  description: string;
  buttonLabel: string;
  onPress: () => void;
};

/** Message with a button, shown instead of the list. */
const ShortcutListMessage = ({ title, description, buttonLabel, onPress }: ShortcutListMessageProps) => (
  <VStack flex={1} alignItems="center" justifyContent="center" gap={8} ph={20}>
    <Typo weight="semibold" textAlign="center">
      {title}
    </Typo>
    <Typo size="sm" fontColor="mutedForeground" textAlign="center">
      {description}
    </Typo>
    <Button mt={12} label={buttonLabel} onPress={onPress} />
  </VStack>
);

const ShortcutListError = ({ onRetry }: { onRetry: () => void }) => (
  <ShortcutListMessage
    title="단축어를 불러오지 못했어요"
    description="네트워크 상태를 확인하고 다시 시도해주세요"
    buttonLabel="다시 시도"
    onPress={onRetry}
  />
);

const ShortcutListEmpty = ({ onPressAdd }: { onPressAdd: () => void }) => (
  <ShortcutListMessage
    title="첫 단축어를 만들어보세요"
    description={"자주 쓰는 프롬프트를 단축어로 만들어두면\n어느 채팅방에서든 한 번에 호출할 수 있어요"}
    buttonLabel="추가하기"
    onPress={onPressAdd}
  />
);

const ItemSeparatorComponent = () => <VStack height={1} mh={20} bgColor="border" />;

/**
 * These colours are literals, so the band does not follow the theme.
 */
const bannerStyles = StyleSheet.create({
  band: {
    backgroundColor: "#FCEBE9",
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: "rgba(231, 46, 0, 0.3)",
  },
});

function ShortcutMaxBanner() {
  return (
    <View role="status" style={bannerStyles.band}>
      <Typo size="xs" fontColor="destructive" textAlign="center">
        내 단축어가 가득 찼습니다. 기존 단축어를 삭제하거나 수정해 주세요
      </Typo>
    </View>
  );
}

type ShortcutAddFabProps = { bottomInset: number; disabled: boolean; onPress: () => void };

const MARGIN = 20;
/**
 * The bottom offset is missing here because it depends on the safe area and is added at render.
 */
const fabStyles = StyleSheet.create({ container: { position: "absolute", right: MARGIN } });

/**
 * Floats over the content, 20 above the bottom inset: an inset of 34 gives a bottom of 54.
 */
function ShortcutAddFab({ bottomInset, disabled, onPress }: ShortcutAddFabProps) {
  return (
    <View style={[fabStyles.container, { bottom: bottomInset + MARGIN }]}>
      <IconButton
        icon={Plus}
        variant="brand"
        size="medium"
        accessibilityLabel="단축어 추가"
        disabled={disabled}
        onPress={onPress}
      />
    </View>
  );
}

/**
 * Reaching this count disables adding, shows the banner and colours the counter.
 */
const MAX_SHORTCUTS = 50;
const MENU_MARGIN = 16;

const styles = StyleSheet.create({
  // Space for the add button below the last row.
  list: { paddingBottom: 96 },
});

/** The user's own shortcuts and those imported from the hub. */
export default function ShortcutListScreen() {
  const { data, isPending, refetch } = useMyShortcutCommands();
  // What remains in rowActions is spread onto every row, so it has to contain the edit, pin and
  // delete handlers that the row requires.
  const { deleteTarget, onPressAdd, onCloseDeleteDialog, onConfirmDelete, ...rowActions } =
    useShortcutListController();
  const { bottom } = useSafeAreaInsets();
  const items = data?.items;
  // Before data arrives this is an empty array, so an empty result alone does not prove that the
  // user has no shortcuts. The memo depends on items, so other renders reuse the same array for
  // the list.
  const sorted = useMemo(() => sortPinnedFirst(items ?? []), [items]);
  // Using >= keeps the list full if the count ever exceeds the limit: 49 leaves adding open, while
  // 50 and 51 close it.
  const isFull = sorted.length >= MAX_SHORTCUTS;

  useEffect(() => {
    Analytics.logEvent(SHORTCUT_EVENT.VIEW_SHORTCUT_MANAGE_PAGE, {
      feature_name: null,
      service_detail: "my_page",
    });
  }, []);

  // Missing data has to be checked before the length. After a failed first load the sorted array
  // is empty too, and the user would be told to create a first shortcut instead of being offered a
  // retry.
  function renderContent() {
    if (isPending) return <ShortcutListSkeleton />;
    // A failed refresh keeps the list.
    if (!data) return <ShortcutListError onRetry={() => void refetch()} />;
    if (!sorted.length) return <ShortcutListEmpty onPressAdd={onPressAdd} />;
    // The menu inset adds 16 to the safe area, so a bottom of 34 gives 50.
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

  // The navigation divider gives way when the list is full, since the banner brings its own top
  // border. The counter appears while loading or once items exist, and is absent after a failed
  // first load. The add button is hidden for a loaded but empty list, where the message has its
  // own; it stays during loading and after a failure. The dialog remains mounted, and its target
  // decides whether it shows.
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
                {items && `${sorted.length}/${MAX_SHORTCUTS}`}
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
