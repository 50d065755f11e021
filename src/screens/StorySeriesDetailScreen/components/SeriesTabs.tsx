/*
 * Shows a tab strip with the scene of the active tab, or just the original scene when there is no
 * fan fiction surface. The caller holds the active tab.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Tabs } from "@/components/common/design/Tabs";
import { TabsItem } from "@/components/common/design/TabsItem";
import { isSeriesActiveTab, type SeriesActiveTab } from "../SeriesActiveTab";

type Props = {
  showFanficSurface: boolean;
  activeTab: SeriesActiveTab;
  onChangeTab: (tab: SeriesActiveTab) => void;
  /**
   * The scene props must be named after the tab value plus "Scene", because the lookup below
   * builds the key that way: "worldview" reads worldviewScene.
   */
  originalScene: ReactNode;
  fanficScene: ReactNode;
  worldviewScene: ReactNode;
};

const styles = StyleSheet.create({ bar: { borderBottomWidth: 1 } });

export function SeriesTabs({ showFanficSurface, activeTab, onChangeTab, ...scenes }: Props) {
  const { colors } = useColors();
  if (!showFanficSurface) return scenes.originalScene;
  return (
    <>
      <View style={[styles.bar, { borderBottomColor: colors.border }]}>
        <Tabs
          initialValue={activeTab}
          onValueChange={(value) => {
            // Lets only known tab values through to the caller, as Tabs hands over any string.
            if (isSeriesActiveTab(value)) onChangeTab(value);
          }}
        >
          <TabsItem value="original" label="작품" />
          <TabsItem value="fanfic" label="2차 창작" />
          <TabsItem value="worldview" label="세계관" />
        </Tabs>
      </View>
      {scenes[`${activeTab}Scene`]}
    </>
  );
}
