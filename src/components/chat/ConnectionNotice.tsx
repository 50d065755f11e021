import { onlineManager } from "@tanstack/react-query";
import { useEffect, useState, useSyncExternalStore } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { LostConnectionView } from "./LostConnectionView";

/** A sound line is entered, and the newest messages are there, before this is worth a word. */
const PATIENCE_MS = 1500;

const styles = StyleSheet.create({
  // Over the list's end: what is read there must not move.
  place: { height: 0, zIndex: 1, pointerEvents: "box-none" },
  lost: { position: "absolute", left: 0, right: 0, bottom: 0 },
  notice: {
    position: "absolute",
    left: 16,
    bottom: 4,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 999,
    pointerEvents: "none",
  },
});

type Props = {
  /** The room doesn't know yet what its newest messages are. */
  isBehind: boolean;
  /** Nothing tries to reach it any more. */
  hasLostConnection: boolean;
  onPressReconnect: () => void;
};

/** Says between a room's list and its input that messages may be missing. */
export function ConnectionNotice({ isBehind, hasLostConnection, onPressReconnect }: Props) {
  const { colors } = useColors();
  const isOnline = useSyncExternalStore(onlineManager.subscribe, () => onlineManager.isOnline());
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!isBehind) return;
    const timer = setTimeout(() => setIsLate(true), PATIENCE_MS);
    return () => {
      clearTimeout(timer);
      setIsLate(false);
    };
  }, [isBehind]);

  if (hasLostConnection || (isBehind && !isOnline))
    return (
      <View style={styles.place}>
        <View style={styles.lost}>
          <LostConnectionView onPressReconnect={hasLostConnection ? onPressReconnect : undefined} />
        </View>
      </View>
    );
  if (!isLate) return null;
  return (
    <View style={styles.place} role="status">
      <View style={[styles.notice, { backgroundColor: colors.secondary }]}>
        <Typo size="xs" fontColor="mutedForeground">
          최신 메시지를 불러오는 중이에요
        </Typo>
      </View>
    </View>
  );
}
