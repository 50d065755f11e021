/*
 * Loads one character and shows its header above tabs for stats, items, skills and traits. Both
 * the create and the view screen use it, and they differ in the mode, the loading view and the tab
 * opened first. The character query feeds the header, the update marks on the tabs and the
 * redistribution count, while the tab lists receive just the card's ids. Presses on the header's
 * rows come back here and open the detail sheet.
 */
import { useQuery } from "@tanstack/react-query";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { Tabs } from "@/components/common/tabs/Tabs";
import { ARPGQueryKeys } from "@/features/arpg/queries";
import type { ARPGCardParams, ARPGUpdatedType } from "@/features/arpg/records/game";
import {
  ARPGCharacterDetailBottomSheet,
  ARPGCharacterSheetHeader,
  DETAIL_TITLES,
} from "./ARPGCharacterSheetHeader";
import { ARPGCharacterStatsList } from "./ARPGCharacterStatsList";
import { ARPGCharacterItemList, ARPGCharacterSkillList, ARPGCharacterTraitList } from "./abilityLists";
import { useEditARPGCharacterImage } from "./useEditARPGCharacterImage";

type ARPGCharacterSheetTabProps = ARPGCardParams & {
  updatedTypes?: ARPGUpdatedType[];
  redistributeStatsCount?: number;
  mode: "create" | "view";
  initialTabKey?: string;
};

/**
 * What remains after the named props is the card's ids, which are spread into the lists.
 */
function ARPGCharacterSheetTab({
  updatedTypes = [],
  redistributeStatsCount,
  mode,
  initialTabKey = "stats",
  ...card
}: ARPGCharacterSheetTabProps) {
  // The update type is "stat" while the tab key is "stats", so the two can't be used
  // interchangeably. Traits carry no update mark.
  const tabs = [
    {
      key: "stats",
      title: "능력치",
      hasUpdate: updatedTypes.includes("stat"),
      renderComponent: () => (
        <ARPGCharacterStatsList {...card} mode={mode} redistributeStatsCount={redistributeStatsCount} />
      ),
    },
    {
      key: "item",
      title: "아이템",
      hasUpdate: updatedTypes.includes("item"),
      renderComponent: () => <ARPGCharacterItemList {...card} />,
    },
    {
      key: "skill",
      title: "스킬",
      hasUpdate: updatedTypes.includes("skill"),
      renderComponent: () => <ARPGCharacterSkillList {...card} />,
    },
    { key: "trait", title: "특성", renderComponent: () => <ARPGCharacterTraitList {...card} /> },
  ];
  // An unknown key gives -1 from findIndex, which is raised to 0 and opens the stats. "skill"
  // gives 2.
  const initialIndex = Math.max(
    0,
    tabs.findIndex(({ key }) => key === initialTabKey),
  );
  return <Tabs showTabSeparator tabs={tabs} initialIndex={initialIndex} />;
}

type Props = {
  card: ARPGCardParams;
  mode: "create" | "view";
  initialTabKey?: string;
  /** Shown while the character loads. */
  loading: ReactNode;
};

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  // In landscape the header scrolls away.
  tabs: { flex: 1, minHeight: 280 },
});

export function CharacterSheet({ card, mode, initialTabKey, loading }: Props) {
  // Uses the same query key that the view screen clears on leaving, so both work on one cache
  // entry.
  const { data, isError, refetch } = useQuery(ARPGQueryKeys.getARPGCharacterCardInfo(card));
  const { handleEditARPGCharacterImage } = useEditARPGCharacterImage(card);
  const { show } = useCustomScreenTrueSheet();
  // Checks the data before the error, so a failed refetch keeps the loaded sheet on screen. The
  // failure view appears when there is nothing to show.
  if (!data) {
    return isError ? (
      <ListFailure title="캐릭터를 불러오지 못했어요" onRetry={() => void refetch()} />
    ) : (
      loading
    );
  }
  // The content grows to fill the screen, and the tabs take the space below the header but keep at
  // least 280. On a low window the content gets taller than the screen and scrolls.
  return (
    <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <ARPGCharacterSheetHeader
        characterCard={data}
        onPressEditCharacterImage={handleEditARPGCharacterImage}
        onPressCharacterDetail={(type) =>
          void show({
            Component: <ARPGCharacterDetailBottomSheet type={type} characterCard={data} />,
            trueSheetProps: { accessibilityLabel: DETAIL_TITLES[type] },
          })
        }
      />
      <View style={styles.tabs}>
        <ARPGCharacterSheetTab
          {...card}
          mode={mode}
          initialTabKey={initialTabKey}
          updatedTypes={data.updatedTypes}
          redistributeStatsCount={data.redistributeStatsCount}
        />
      </View>
    </ScrollView>
  );
}
