/*
 * Puts a page header, a sticky tab bar and the active tab's list into one scroll view. A
 * `TabbedPageList` draws nothing itself: it writes its props to the store that `TabbedPage`
 * provides, and the page renders them as rows of its own list. The pages of the tabs lie in
 * `Activity`, where hidden ones keep their state while their effects are off, so a list is written
 * when its tab becomes visible. On a tab change, one effect works out the scroll offset and a
 * second applies it once the new list has arrived.
 */
import {
  Activity,
  type ComponentType,
  createContext,
  type ReactElement,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import { type FlatList, StyleSheet, View } from "react-native";
import { createStore, type StoreApi, useStore } from "zustand";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { TabBarStandalone } from "@/components/common/design/TabBarStandalone";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { ImpressionFlatList } from "@/components/common/impressions/ImpressionFlatList";
import { layout } from "@/components/common/layouts/layout";
import { createContextHook } from "@/lib/createContextHook";

type TabbedPageListProps<Item> = {
  items: Item[];
  getKey: (item: Item, index: number) => string;
  renderItem: (item: Item, index: number) => ReactElement;
  /** Scrolls with the items. */
  header: ReactElement;
  /** Shown instead of an empty list. */
  placeholder?: ReactElement;
  footer?: ReactElement;
  paddingBottom?: number;
  onEndReached: () => void;
  onItemSeen?: (item: Item, index: number, impId: string) => void;
};

/**
 * Tabs can have items of different types, so the store knows them as `unknown`.
 */
type TabbedPageStore = StoreApi<{ list: TabbedPageListProps<unknown> | undefined }>;

const TabbedPageContext = createContext<TabbedPageStore | null>(null);

const useTabbedPageStore = createContextHook(
  TabbedPageContext,
  "TabbedPageList must be used within TabbedPage",
);

export type TabbedPageTab = {
  key: string;
  title: string;
  /** Contains a `TabbedPageList`. Other elements are rendered over the page while the tab is active. */
  page: ReactElement;
};

type TabbedPageProps = {
  header: ReactElement;
  tabs: TabbedPageTab[];
  index: number;
  onIndexChange: (index: number) => void;
};

/**
 * A symbol can't be equal to an item, whatever the items are; the descriptions of the other two
 * become part of their row keys.
 */
const BAR = Symbol("the tab bar");
const HEADER = Symbol("the tab's own header");
const PLACEHOLDER = Symbol("in place of items");
/**
 * The bar has to be first: the list's header is child 0, so the bar is child 1, the one named in
 * `stickyHeaderIndices`.
 */
const BEFORE_ITEMS = [BAR, HEADER];

/** A header, a sticky tab bar and the active tab's list in one scroll view. Inactive tabs keep their state. */
export function TabbedPage({ header, tabs, index: tabIndex, onIndexChange }: TabbedPageProps) {
  const { colors } = useColors();
  const [store] = useState<TabbedPageStore>(() => createStore(() => ({ list: undefined })));
  const list = useStore(store, (state) => state.list);
  const scroller = useRef<FlatList<unknown>>(null);
  // A ref, so that scrolling doesn't render the page anew.
  const offset = useRef(0);
  const [height, setHeight] = useState(0);
  const [headerHeight, setHeaderHeight] = useState(0);

  // Scroll offset of each tab.
  const savedOffsets = useRef<Record<number, number>>({});
  const lastIndex = useRef(tabIndex);
  const nextOffset = useRef<number>(undefined);
  // Until the bar sticks, the scroll position is left as it is. With a header of 200, leaving tab
  // 0 at 500 for a tab 1 not seen before gives max(200, 0) = 200, where the bar has just reached
  // the top; going back gives the saved 500.
  useLayoutEffect(() => {
    // The effect also runs when the header's height changes, which is no change of tab.
    if (tabIndex === lastIndex.current) return;
    savedOffsets.current[lastIndex.current] = offset.current;
    lastIndex.current = tabIndex;
    // Browsers round scroll offsets.
    if (offset.current >= headerHeight - 1)
      nextOffset.current = Math.max(headerHeight, savedOffsets.current[tabIndex] ?? 0);
  }, [tabIndex, headerHeight]);
  // The tab's list is rendered after the tab has changed.
  useLayoutEffect(() => {
    // Later updates of the same list find no offset to apply and leave the scroll position alone.
    if (!list || nextOffset.current === undefined) return;
    scroller.current?.scrollToOffset({ offset: nextOffset.current, animated: false });
    nextOffset.current = undefined;
  }, [list]);

  const tabKey = tabs[tabIndex]?.key;
  const items = list?.items ?? [];
  // `index` also counts the two rows before the items: row 2 is item 0.
  const renderRow = (row: unknown, index: number) => {
    if (row === BAR)
      return (
        <View style={{ backgroundColor: colors.background }}>
          <TabBarStandalone tabs={tabs} currentIndex={tabIndex} onIndexChange={onIndexChange} />
        </View>
      );
    if (row === HEADER) return list?.header ?? null;
    if (row === PLACEHOLDER) return list?.placeholder ?? null;
    return list?.renderItem(row, index - BEFORE_ITEMS.length) ?? null;
  };
  // The bar's key is the same in all tabs, so it stays mounted through a change. The other rows
  // carry the tab's key, so that equal item keys in two tabs don't share a row and its state.
  const getKey = (row: unknown, index: number) => {
    if (row === BAR) return "bar";
    if (typeof row === "symbol") return `${tabKey} ${row.description}`;
    return `${tabKey} ${list?.getKey(row, index - BEFORE_ITEMS.length)}`;
  };

  return (
    <TabbedPageContext value={store}>
      <View style={layout.flex} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        <ImpressionFlatList
          ref={scroller}
          data={[...BEFORE_ITEMS, ...(items.length ? items : [PLACEHOLDER])]}
          keyExtractor={getKey}
          renderItem={({ item, index }) => renderRow(item, index)}
          ListHeaderComponent={
            <View onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}>{header}</View>
          }
          ListFooterComponent={list?.footer}
          stickyHeaderIndices={[1]}
          // Keeps the tab bar at the top above a short list.
          contentContainerStyle={{ minHeight: height + headerHeight, paddingBottom: list?.paddingBottom }}
          showsVerticalScrollIndicator={false}
          windowSize={5}
          maxToRenderPerBatch={10}
          updateCellsBatchingPeriod={50}
          initialNumToRender={10}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => {
            offset.current = nativeEvent.contentOffset.y;
          }}
          onEndReachedThreshold={0.8}
          onEndReached={() => list?.onEndReached()}
          onItemImpression={({ item, index, impId }) => {
            const itemIndex = index - BEFORE_ITEMS.length;
            // The active tab can have changed meanwhile.
            if (items[itemIndex] === item) list?.onItemSeen?.(item, itemIndex, impId);
          }}
        />
        {tabs.map(({ key, page }, index) => (
          <Activity key={key} mode={index === tabIndex ? "visible" : "hidden"}>
            {page}
          </Activity>
        ))}
      </View>
    </TabbedPageContext>
  );
}

/** The list of a tab, rendered by the `TabbedPage` around it. */
export function TabbedPageList<Item>(props: TabbedPageListProps<Item>) {
  const store = useTabbedPageStore();
  // Runs again when the `Activity` around it becomes visible, which brings back the list of a tab
  // seen before. There is no cleanup, so the old list stays in the store until the next one is
  // written, and the page isn't empty in between.
  useLayoutEffect(() => {
    // The page passes a list's own items only.
    store.setState({ list: props as unknown as TabbedPageListProps<unknown> });
  }, [store, props]);
  return null;
}

type TabbedPageButtonProps = { icon: ComponentType; accessibilityLabel: string; onPress: () => void };

/**
 * Half of it, 26, is the corner radius, which makes the button a circle.
 */
const SIDE = 52;

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    right: 20,
    bottom: 8,
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE / 2,
    alignItems: "center",
    justifyContent: "center",
  },
});

/** A floating button, visible while its tab is active. */
export function TabbedPageButton({ icon: Icon, ...props }: TabbedPageButtonProps) {
  const { colors } = useColors();
  return (
    <Pressable
      {...props}
      role="button"
      pressedEffect
      style={[styles.button, { backgroundColor: colors.primary }]}
    >
      <ThemedIcon width={28} color="card">
        <Icon />
      </ThemedIcon>
    </Pressable>
  );
}
