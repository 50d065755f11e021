/*
 * Dialog for choosing which logged events are shown, by name prefix and by the adapter they are
 * sent to. It keeps no state: chips read the filter from the props, and a press hands a new filter
 * to setFilter at once. The finish button and the backdrop therefore just close the dialog, with
 * nothing left to save or discard.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { LayerPortal } from "@/components/common/layers/LayerPortal";
import { layout } from "@/components/common/layouts/layout";
import { EVENT_ADAPTERS, EVENT_PREFIXES, type EventFilter } from "./eventLogs";

type Props = {
  isVisible: boolean;
  onClose: () => void;
  filter: EventFilter;
  setFilter: (filter: EventFilter) => void;
};

/**
 * The centring view covers the backdrop, so box-none lets presses beside the card fall through and
 * close the dialog, while the card still receives its own.
 */
const styles = StyleSheet.create({
  backdrop: { backgroundColor: "rgba(0, 0, 0, 0.5)" },
  centre: { flex: 1, justifyContent: "center", paddingHorizontal: 20, pointerEvents: "box-none" },
  card: { gap: 12, padding: 20, borderRadius: 16 },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  chip: { paddingHorizontal: 12, paddingVertical: 8, borderWidth: 1, borderRadius: 8 },
});

/**
 * Returns a new array and leaves the given one untouched, so a state change is noticed. With ["a",
 * "b"], toggling "a" gives ["b"] and toggling "c" gives ["a", "b", "c"]; a value that is switched
 * off and on again moves to the end.
 */
const toggle = <Value,>(chosen: Value[], value: Value) =>
  chosen.includes(value) ? chosen.filter((each) => each !== value) : [...chosen, value];

/**
 * The tick is added to the visible text alone; the accessibility label stays plain, as
 * aria-checked already tells the state.
 */
function FilterChip({ label, isOn, onPress }: { label: string; isOn: boolean; onPress: () => void }) {
  const { colors } = useColors();
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      aria-checked={isOn}
      onPress={onPress}
      style={[styles.chip, { borderColor: isOn ? colors.brand : colors.border }]}
    >
      <Typo size="xs" leading="none" fontColor={isOn ? "brand" : "primary"}>
        {isOn ? `${label} ✓` : label}
      </Typo>
    </Pressable>
  );
}

export function EventLoggerFilterPicker({ isVisible, onClose, filter, setFilter }: Props) {
  const { colors } = useColors();
  // A chip replaces one of these lists and spreads the rest of the filter, so choosing a prefix
  // leaves the adapters as they were, and the other way round.
  const { prefixes, adapters } = filter;
  // The backdrop comes before the card's container, so the card is drawn above it.
  return (
    <LayerPortal fades isOpen={isVisible} onClose={onClose}>
      <Pressable accessibilityLabel="닫기" style={[layout.absoluteFill, styles.backdrop]} onPress={onClose} />
      <View style={styles.centre}>
        <View
          role="dialog"
          aria-label="이벤트 필터 선택"
          style={[styles.card, { backgroundColor: colors.popover }]}
        >
          <Typo weight="bold">이벤트 필터 선택</Typo>
          <Typo size="xs" fontColor="mutedForeground">
            Prefix와 전송 대상을 함께 필터링합니다.
          </Typo>
          <Typo size="sm" weight="semibold">
            이벤트 Prefix
          </Typo>
          <View style={styles.chips}>
            {EVENT_PREFIXES.map((prefix) => (
              <FilterChip
                key={prefix}
                label={prefix}
                isOn={prefixes.includes(prefix)}
                onPress={() => setFilter({ ...filter, prefixes: toggle(prefixes, prefix) })}
              />
            ))}
          </View>
          <Typo size="sm" weight="semibold">
            전송 대상
          </Typo>
          <Typo size="xs" fontColor="mutedForeground">
            Mixpanel·Pomaro: 기본 전송 / Firebase: 명시 시만
          </Typo>
          <View style={styles.chips}>
            {EVENT_ADAPTERS.map(({ key, label }) => (
              <FilterChip
                key={key}
                label={label}
                isOn={adapters.includes(key)}
                onPress={() => setFilter({ ...filter, adapters: toggle(adapters, key) })}
              />
            ))}
          </View>
          <Button fullWidth label="완료" onPress={onClose} />
        </View>
      </View>
    </LayerPortal>
  );
}
