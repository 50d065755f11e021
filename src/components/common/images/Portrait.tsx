/*
 * Shows a round image, or an outlined circle with a user icon when there is no `uri`. Both are
 * `side` wide and high, so one can replace the other without moving its surroundings.
 */
import UserRound from "lucide-react-native/icons/user-round";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "./Image";

type Props = { uri?: string | null; side: number; borderWidth?: number };

const styles = StyleSheet.create({ empty: { alignItems: "center", justifyContent: "center" } });

/** A round profile image, or an icon for users without one. */
export function Portrait({ uri, side, borderWidth }: Props) {
  const { colors } = useColors();
  const circle = { width: side, height: side, borderRadius: side / 2 };
  // `borderWidth` counts only here, and left out it becomes the default 0 of `Image`. The empty
  // circle has a fixed border of 1.
  if (uri) return <Image uri={uri} {...circle} borderWidth={borderWidth} />;
  return (
    <View style={[styles.empty, circle, { borderWidth: 1, borderColor: colors.border }]}>
      <ThemedIcon width={side / 2} color="lineGray2">
        <UserRound />
      </ThemedIcon>
    </View>
  );
}
