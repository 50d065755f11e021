/*
 * Shows one of two empty states, both with a button that opens the taste settings. Without a taste
 * it is a centred prompt to choose keywords; with one, the keyword banner stays on top and the
 * message fills the space below.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { EmptyCase } from "@/components/common/design/EmptyCase";
import { Divider } from "@/components/home/Divider";
import type { HomeTaste } from "@/features/home/records";
import { TasteKeywordBanner } from "./TasteKeywordBanner";

/**
 * flexGrow lets the content fill the scroll view, so that centring works when it is short, while
 * longer content can still scroll.
 */
const styles = StyleSheet.create({
  grow: { flexGrow: 1 },
  centre: { flexGrow: 1, alignItems: "center", justifyContent: "center", paddingHorizontal: 24 },
  room: { paddingVertical: 40 },
});

type Props = { taste?: HomeTaste; hasTaste: boolean; onPressEditTaste: () => void };

const BUTTON = "내 취향 설정";

/** The taste page without stories: no keywords yet, or none that match. */
export function StoryHomeTasteEmptyView({ taste, hasTaste, onPressEditTaste }: Props) {
  // Shared by both cases, so the label and the action stay the same.
  const button = { buttonLabel: BUTTON, onPressButton: onPressEditTaste };
  if (!hasTaste) {
    return (
      <ScrollView contentContainerStyle={[styles.centre, styles.room]}>
        <EmptyCase
          title={"취향을 설정하면\n맞춤 작품을 볼 수 있어요"}
          description="좋아하는 키워드를 모두 골라보세요"
          {...button}
        />
      </ScrollView>
    );
  }
  return (
    <ScrollView contentContainerStyle={styles.grow}>
      <TasteKeywordBanner taste={taste} onPressEditTaste={onPressEditTaste} />
      <Divider color="secondary" height={8} />
      <View style={styles.centre}>
        <EmptyCase title="조건에 맞는 작품이 없어요" description="취향 범위를 조금 넓혀보세요" {...button} />
      </View>
    </ScrollView>
  );
}
