import { useQuery } from "@tanstack/react-query";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { ARPGQueryKeys } from "@/features/arpg/queries";
import type { ARPGCardParams } from "@/features/arpg/records/game";
import { ARPGCharacterSheetTab } from "./components/ARPGCharacterSheetTab";
import { ARPGCharacterDetailBottomSheet } from "./components/header/ARPGCharacterDetailBottomSheet";
import { ARPGCharacterSheetHeader } from "./components/header/ARPGCharacterSheetHeader";
import { DETAIL_TITLES } from "./components/header/details";
import { useEditARPGCharacterImage } from "./useEditARPGCharacterImage";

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
  const { data, isError, refetch } = useQuery(ARPGQueryKeys.getARPGCharacterCardInfo(card));
  const { handleEditARPGCharacterImage } = useEditARPGCharacterImage(card);
  const { show } = useCustomScreenTrueSheet();
  if (!data) {
    return isError ? (
      <ListFailure title="캐릭터를 불러오지 못했어요" onRetry={() => void refetch()} />
    ) : (
      loading
    );
  }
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
