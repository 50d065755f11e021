import { type RefObject, useState } from "react";
import { FlatList, StyleSheet, type TextInput, View } from "react-native";
import { Divider } from "@/components/common/design/Divider";
import { useColors } from "@/components/common/design/hooks/useColors";
import { keepFieldFocused } from "@/components/common/design/input/inputParts";
import { toDrawableShadow } from "@/components/common/design/utils/layout";
import { resolveShadow } from "@/components/common/design/utils/resolvers";
import { useEscapeKey } from "@/components/common/layers/keys";
import { useAndroidBackHandler } from "@/components/common/layouts/useAndroidBackHandler";
import type { ShortcutCommand, ShortcutPanelTabKey, ShortcutSource } from "@/features/shortcuts/records";
import { useChatShortcutCommands } from "@/features/shortcuts/useChatShortcutCommands";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { ShortcutListItem } from "./ShortcutListItem";
import { ShortcutPanelEmpty } from "./ShortcutPanelEmpty";
import { ShortcutPanelError } from "./ShortcutPanelError";
import { ShortcutPanelHubFooter } from "./ShortcutPanelHubFooter";
import { ShortcutPanelHubNotice } from "./ShortcutPanelHubNotice";
import { ShortcutPanelSkeleton } from "./ShortcutPanelSkeleton";
import { ShortcutPanelTabs } from "./ShortcutPanelTabs";
import { usePanelItems } from "./usePanelItems";
import { useShortcutMenu } from "./useShortcutMenu";

type Props = {
  source: ShortcutSource;
  height: number;
  inputRef: RefObject<TextInput | null>;
  /** What is typed behind the "/". */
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
    boxShadow: toDrawableShadow(resolveShadow("shadow-md") ?? ""),
  },
  list: { flex: 1 },
  content: { flexGrow: 1 },
});

/** The shortcuts on offer in a chat, above its input. Mounted while it is open. */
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
  const [tab, setTab] = useState<ShortcutPanelTabKey>("total");
  const { data, isError, isFetching, refetch } = useChatShortcutCommands(source);
  const { items, isEmpty, isSearching } = usePanelItems(data, { tab, query });
  const getMenuItems = useShortcutMenu({ source, onPressEdit });
  useEscapeKey(onClose);
  useAndroidBackHandler(() => {
    onClose();
    return true;
  });

  const renderItem = ({ item, index }: { item: ShortcutCommand; index: number }) => {
    const previous = items[index - 1];
    const beginsHub =
      tab === "total" && item.sourceType === "HUB" && previous && previous.sourceType !== "HUB";
    return (
      <>
        {beginsHub && <Divider mh={16} />}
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
      const hasFailed = isError && !isFetching;
      return hasFailed ? (
        <ShortcutPanelError onPressRetry={() => void refetch()} />
      ) : (
        <ShortcutPanelSkeleton />
      );
    }
    if (!items.length && isSearching) return <ShortcutPanelSkeleton />;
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
