/*
 * Generates page components for tab samples: the label and both colours are fixed when the factory
 * is called, and the layout comes from a shared style sheet. Call it outside render, since every
 * call returns a new component type.
 */
import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", gap: 8, padding: 16 },
  note: { opacity: 0.7, textAlign: "center" },
});

/** A page that is only its name. */
export const createTabScene = (label: string, backgroundColor: string, color: string) =>
  function TabScene() {
    return (
      <View style={[styles.page, { backgroundColor }]}>
        <Typo size="xl" weight="bold" style={{ color }}>
          {label}
        </Typo>
        <Typo size="sm" weight="regular" style={[styles.note, { color }]}>
          탭 콘텐츠 영역입니다. 스와이프하거나 탭을 눌러 이동할 수 있습니다.
        </Typo>
      </View>
    );
  };
