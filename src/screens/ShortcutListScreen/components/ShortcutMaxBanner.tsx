/*
 * Shows a fixed notice, with the status role, that the list is full and a shortcut must be deleted
 * or edited. It takes no props, so the caller decides when it appears.
 */
import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";

const styles = StyleSheet.create({
  band: {
    backgroundColor: "#FCEBE9",
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: "rgba(231, 46, 0, 0.3)",
  },
});

export function ShortcutMaxBanner() {
  return (
    <View role="status" style={styles.band}>
      <Typo size="xs" fontColor="destructive" textAlign="center">
        내 단축어가 가득 찼습니다. 기존 단축어를 삭제하거나 수정해 주세요
      </Typo>
    </View>
  );
}
