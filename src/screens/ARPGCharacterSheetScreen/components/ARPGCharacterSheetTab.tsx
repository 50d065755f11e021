/*
 * Sets up the tabs of the character sheet and picks the one to open first. Each tab gets a
 * function that renders its list with the card's parameters, and the update types of the card
 * decide which titles are flagged.
 */
import { Tabs } from "@/components/common/tabs/Tabs";
import type { ARPGCardParams, ARPGUpdatedType } from "@/features/arpg/records/game";
import { ARPGCharacterItemList } from "./tabs/ARPGCharacterItemList";
import { ARPGCharacterSkillList } from "./tabs/ARPGCharacterSkillList";
import { ARPGCharacterStatsList } from "./tabs/ARPGCharacterStatsList";
import { ARPGCharacterTraitList } from "./tabs/ARPGCharacterTraitList";

type Props = ARPGCardParams & {
  updatedTypes?: ARPGUpdatedType[];
  redistributeStatsCount?: number;
  /**
   * Passed on to the stats list only; the other tabs are the same in both modes.
   */
  mode: "create" | "view";
  initialTabKey?: string;
};

export function ARPGCharacterSheetTab({
  updatedTypes = [],
  redistributeStatsCount,
  mode,
  initialTabKey = "stats",
  ...card
}: Props) {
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
  // findIndex returns -1 for an unknown key, which is raised to 0 and opens the stats tab. The key
  // "skill" gives 2. The order of the array above therefore decides both the display and this
  // index.
  const initialIndex = Math.max(
    0,
    tabs.findIndex(({ key }) => key === initialTabKey),
  );
  return <Tabs showTabSeparator tabs={tabs} initialIndex={initialIndex} />;
}
