/*
 * Shows a chat's shortcuts in a panel with tabs, filtered by what the user has typed after the
 * "/". The query's data goes through `usePanelItems`, which picks and filters the rows for the
 * active tab, and the list draws them with their menus. The active tab is the panel's own state
 * and is also reported to the caller; the search text, the height and the closing belong to the
 * caller. Until data arrives, a skeleton or an error with a retry takes the list's place.
 */
import { type RefObject, useState } from "react";
import { FlatList, StyleSheet, type TextInput, View } from "react-native";
import { Divider } from "@/components/common/design/Divider";
import { useColors } from "@/components/common/design/hooks/useColors";
import { keepFieldFocused } from "@/components/common/design/inputParts";
import { Tabs } from "@/components/common/design/Tabs";
import { TabsItem } from "@/components/common/design/TabsItem";
import { addShadowUnits } from "@/components/common/design/utils/layout";
import { resolveShadow } from "@/components/common/design/utils/resolvers";
import { useEscapeKey } from "@/components/common/layers/keys";
import { useAndroidBackHandler } from "@/components/common/layouts/useAndroidBackHandler";
import { useChatShortcutCommands } from "@/features/shortcuts/queries";
import type {
  ChatShortcutCommands,
  ShortcutCommand,
  ShortcutPanelTabKey,
  ShortcutSource,
} from "@/features/shortcuts/records";
import { filterShortcutsByKeyword, useChunkedHubMatches } from "@/features/shortcuts/search";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { ShortcutListItem } from "./ShortcutListItem";
import {
  ShortcutPanelEmpty,
  ShortcutPanelError,
  ShortcutPanelHubFooter,
  ShortcutPanelHubNotice,
  ShortcutPanelSkeleton,
} from "./ShortcutPanelStates";
import { useShortcutMenu } from "./useShortcutMenu";

type Lists = { base: ShortcutCommand[]; hubMatches: ShortcutCommand[]; query: string };

/** Matching shortcuts of the chat, then those of the hub. */
const buildTotalTabList = ({ base, hubMatches, query }: Lists) => [
  ...filterShortcutsByKeyword(base, query),
  ...hubMatches,
];

/**
 * One shared array, so the hub list keeps its identity between renders while nothing is loaded. A
 * new `[]` each time would look like changed input to the search hook.
 */
const NO_COMMANDS: ShortcutCommand[] = [];

/** Items of the active tab. `isEmpty` ignores the query. */
function usePanelItems(
  { total, hub }: ChatShortcutCommands = { total: NO_COMMANDS, hub: NO_COMMANDS },
  { tab, query }: { tab: ShortcutPanelTabKey; query: string },
) {
  // Called before the branches because hooks must run in the same order on each render. The hub
  // search therefore runs on the other tabs as well.
  const { matches, isSearching } = useChunkedHubMatches(hub, query);
  // `isEmpty` looks at the chat's own shortcuts here and leaves the hub out, while `items` can
  // still hold hub matches.
  if (tab === "total") {
    return {
      items: buildTotalTabList({ base: total, hubMatches: matches, query }),
      isSearching,
      isEmpty: !total.length,
    };
  }
  // A query of blanks counts as no query and shows the whole hub.
  if (tab === "hub") return { items: query.trim() ? matches : hub, isSearching, isEmpty: !hub.length };
  // The key "creator" becomes "CREATOR", so the keys of these tabs must stay equal to the source
  // types apart from case.
  const own = total.filter(({ sourceType }) => sourceType === tab.toUpperCase());
  // This filter finishes at once, so a hub search that is still running must not show a skeleton
  // here.
  return { items: filterShortcutsByKeyword(own, query), isSearching: false, isEmpty: !own.length };
}

/**
 * The order here is the order on screen.
 */
const TABS: [key: ShortcutPanelTabKey, label: string][] = [
  ["total", "전체"],
  ["creator", "제작자 단축어"],
  ["personal", "내 단축어"],
  ["hub", "단축어 허브"],
];

type ShortcutPanelTabsProps = {
  activeTab: ShortcutPanelTabKey;
  /**
   * When false, the hub tab is left out and the others keep their order.
   */
  showHubTab: boolean;
  onChange: (tab: ShortcutPanelTabKey) => void;
};

const tabStyles = StyleSheet.create({ bar: { paddingHorizontal: 8, borderBottomWidth: 1 } });

export function ShortcutPanelTabs({ activeTab, showHubTab, onChange }: ShortcutPanelTabsProps) {
  const { colors } = useColors();
  return (
    <Tabs
      style={[tabStyles.bar, { borderColor: colors.border }]}
      variant="underline"
      tabWidth="fit"
      initialValue={activeTab}
      onValueChange={(tab) => onChange(tab as ShortcutPanelTabKey)}
    >
      {TABS.filter(([key]) => showHubTab || key !== "hub").map(([key, label]) => (
        <TabsItem key={key} value={key} label={label} />
      ))}
    </Tabs>
  );
}

type Props = {
  source: ShortcutSource;
  height: number;
  inputRef: RefObject<TextInput | null>;
  /** Text after the "/". */
  query: string;
  onSelectShortcut: (item: ShortcutCommand) => void;
  onPressAdd: () => void;
  onPressEdit: (item: ShortcutCommand) => void;
  onClose: () => void;
  onChangeTab: (tab: ShortcutPanelTabKey) => void;
};

const styles = StyleSheet.create({
  panel: {
    borderWidth: 1,
    borderRadius: 12,
    overflow: "hidden",
    boxShadow: addShadowUnits(resolveShadow("shadow-md") ?? ""),
  },
  list: { flex: 1 },
  content: { flexGrow: 1 },
});

/** The shortcuts of a chat, above its input. */
export function ShortcutPanel({
  source,
  height,
  inputRef,
  query,
  onSelectShortcut,
  onPressAdd,
  onPressEdit,
  onClose,
  onChangeTab,
}: Props) {
  const navigation = useRootNavigation();
  const { colors } = useColors();
  // The first tab isn't reported through `onChangeTab`, so a caller that tracks the tab has to
  // start from "total" as well.
  const [tab, setTab] = useState<ShortcutPanelTabKey>("total");
  const { data, isError, isFetching, refetch } = useChatShortcutCommands(source);
  // While `data` is undefined the default lists apply, so there are no items and the body is
  // decided by the loading state.
  const { items, isEmpty, isSearching } = usePanelItems(data, { tab, query });
  const getMenuItems = useShortcutMenu({ source, onPressEdit });
  useEscapeKey(onClose);
  // Returning true marks the back press as handled; otherwise it would go on to leave the screen
  // as well.
  useAndroidBackHandler(() => {
    onClose();
    return true;
  });

  const renderItem = ({ item, index }: { item: ShortcutCommand; index: number }) => {
    // Undefined for the first row, so a list that starts with hub items gets no divider. For the
    // sources PERSONAL, HUB, HUB the divider appears once, above the second row.
    const previous = items[index - 1];
    const isFirstOfHub =
      tab === "total" && item.sourceType === "HUB" && previous && previous.sourceType !== "HUB";
    return (
      <>
        {isFirstOfHub && <Divider mh={16} />}
        <ShortcutListItem
          item={item}
          showSourceBadge={tab === "total"}
          menuItems={getMenuItems(item)}
          inputRef={inputRef}
          onPressItem={onSelectShortcut}
        />
      </>
    );
  };

  function renderBody() {
    if (!data) {
      // A retry sets `isFetching` again, so the error gives way to the skeleton until the new
      // attempt ends. A failed refetch with data at hand doesn't come here, and the list stays.
      const hasFailed = isError && !isFetching;
      return hasFailed ? (
        <ShortcutPanelError onPressRetry={() => void refetch()} />
      ) : (
        <ShortcutPanelSkeleton />
      );
    }
    // Having no rows means "no match" only once the search is over. Rows found so far are shown
    // while it goes on.
    if (!items.length && isSearching) return <ShortcutPanelSkeleton />;
    // The tab as key builds a new list on each change, which then starts at the top. Row keys
    // include the source, so the same `_id` from two sources doesn't clash. Taps must persist, or
    // the first one would just close the keyboard. An empty list says whether the source has
    // nothing or the query found nothing.
    return (
      <FlatList
        key={tab}
        data={items}
        keyExtractor={({ _id, sourceType }) => `${sourceType} ${_id}`}
        renderItem={renderItem}
        keyboardShouldPersistTaps="always"
        style={styles.list}
        contentContainerStyle={styles.content}
        ListEmptyComponent={
          <ShortcutPanelEmpty variant={isEmpty ? "source" : "noMatch"} tab={tab} onPressAdd={onPressAdd} />
        }
      />
    );
  }

  // The height is fixed by the caller, so the list takes what the tabs, notice and footer leave
  // and scrolls inside it.
  return (
    <View
      {...keepFieldFocused}
      role="region"
      aria-label="단축어"
      style={[styles.panel, { height, backgroundColor: colors.card, borderColor: colors.border }]}
    >
      <ShortcutPanelTabs
        activeTab={tab}
        showHubTab
        onChange={(next) => {
          // The panel keeps its own copy of the tab, so it switches even if the caller ignores the
          // report.
          setTab(next);
          onChangeTab(next);
        }}
      />
      {tab === "hub" && <ShortcutPanelHubNotice />}
      {renderBody()}
      {tab === "hub" && <ShortcutPanelHubFooter onPress={() => navigation.navigate("ShortcutHubScreen")} />}
    </View>
  );
}
