import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { getCardSize } from "@/components/onboarding/getCardSize";
import type { TargetPreference } from "@/features/home/useUserTargetPreferenceStore";
import { GUEST_PREFERENCE_CARDS } from "./GUEST_PREFERENCE_CARDS";
import { GuestPreferenceCard } from "./GuestPreferenceCard";

type Props = { selectedTarget?: TargetPreference; onPressCard: (target: TargetPreference) => void };

const styles = StyleSheet.create({ row: { flexDirection: "row", gap: 8 } });

export function GuestPreferenceCardList({ selectedTarget, onPressCard }: Props) {
  const [width, setWidth] = useState(0);
  const size = getCardSize(width, GUEST_PREFERENCE_CARDS.length);
  return (
    <View
      role="radiogroup"
      aria-label="추천받을 콘텐츠"
      style={styles.row}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {width > 0 &&
        GUEST_PREFERENCE_CARDS.map((card) => (
          <GuestPreferenceCard
            key={card.target}
            {...card}
            {...size}
            isSelected={card.target === selectedTarget}
            onPress={onPressCard}
          />
        ))}
    </View>
  );
}
