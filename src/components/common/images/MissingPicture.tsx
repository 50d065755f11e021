import BookOpen from "lucide-react-native/icons/book-open";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";

const styles = StyleSheet.create({
  fill: {
    position: "absolute",
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    padding: 8,
    pointerEvents: "none",
  },
});

type Props = {
  /** The shorter side of its place. */
  side: number;
  /** What the picture would have told. */
  label?: string;
};

/** Lies in the place of a picture that could not be loaded; part of the code, so that it is there then. */
export function MissingPicture({ side, label }: Props) {
  const { colors } = useColors();
  const size = Math.min(side / 3, 40);
  return (
    <View style={[styles.fill, { backgroundColor: colors.accent }]}>
      <BookOpen width={size} height={size} strokeWidth={1.5} color={colors.lineGray3} />
      {label ? (
        <Typo
          size="sm"
          weight="medium"
          fontColor="lineGray1"
          textAlign="center"
          numberOfLines={2}
          aria-hidden
        >
          {label}
        </Typo>
      ) : null}
    </View>
  );
}
