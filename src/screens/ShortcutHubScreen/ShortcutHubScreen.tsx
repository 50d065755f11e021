import { useEffect } from "react";
import { FlatList, StyleSheet } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { useReportShortcut } from "@/components/shortcuts/ShortcutMenu";
import { SHORTCUT_EVENT } from "@/features/shortcuts/SHORTCUT_EVENT";
import { useInstallShortcutCommand } from "@/features/shortcuts/useInstallShortcutCommand";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { HubCountRow } from "./components/HubCountRow";
import { ListFooter } from "./components/ListFooter";
import { ShortcutHubEmpty } from "./components/ShortcutHubEmpty";
import { ShortcutHubHeader } from "./components/ShortcutHubHeader";
import { ShortcutHubListItem } from "./components/ShortcutHubListItem";
import { ShortcutHubSkeletonItem } from "./components/ShortcutHubSkeletonItem";
import { useHubSearch } from "./useHubSearch";
import { useHubShortcutCommands } from "./useHubShortcutCommands";

const SKELETONS = 4;
const END_THRESHOLD = 0.9;

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 16 },
});

const ItemSeparator = () => <VStack height={12} />;

/** The shortcuts that people share, to search and to take. */
export default function ShortcutHubScreen() {
  const navigation = useRootNavigation();
  const { text, keyword, sort, onChangeText, onSubmit, onChangeSort } = useHubSearch();
  const { items, totalCount, isLoading, isFetching, hasNextPage, fetchNextPage, failure, retry } =
    useHubShortcutCommands({ keyword, sort });
  const { mutate: install } = useInstallShortcutCommand();
  const report = useReportShortcut();

  useEffect(() => {
    Analytics.logEvent(SHORTCUT_EVENT.VIEW_SHORTCUT_HUB_PAGE, {
      feature_name: null,
      service_detail: "shortcut_hub",
    });
  }, []);

  function renderContent() {
    if (isLoading) {
      return (
        <VStack ph={16} pt={4} gap={12}>
          {Array.from({ length: SKELETONS }, (_, index) => (
            <ShortcutHubSkeletonItem key={index} />
          ))}
        </VStack>
      );
    }
    if (failure === "all") return <ListFailure onRetry={retry} title="단축어를 불러오지 못했어요" />;
    if (!items.length) return <ShortcutHubEmpty />;
    return (
      <FlatList
        // Another search begins at its top.
        key={`${sort} ${keyword}`}
        data={items}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item }) => (
          <ShortcutHubListItem
            item={item}
            onPress={() => navigation.navigate("ShortcutReadOnlyScreen", { id: item._id })}
            onPressInstall={() => install({ id: item._id })}
            onPressReport={() => report(item._id)}
          />
        )}
        ItemSeparatorComponent={ItemSeparator}
        ListFooterComponent={
          failure === "next" ? (
            <NextPageFailure onRetry={retry} />
          ) : (
            <ListFooter isLoading={isFetching && hasNextPage} />
          )
        }
        onEndReached={fetchNextPage}
        onEndReachedThreshold={END_THRESHOLD}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
    );
  }

  return (
    <ScreenLayout bottomInset={false}>
      <TopNavigation back divider title="단축어 허브" />
      <ShortcutHubHeader value={text} onChangeText={onChangeText} onSubmit={onSubmit} />
      <HubCountRow totalCount={totalCount} isLoading={isLoading} sort={sort} onChangeSort={onChangeSort} />
      {renderContent()}
    </ScreenLayout>
  );
}
