import ImageOff from "lucide-react-native/icons/image-off";
import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { CARD_ASPECT_RATIO, CORNER } from "@/components/endingCard/geometry";

/** Its ground stays light in both themes, so do the colours on it. */
const MUTED = "#85837D";

const styles = StyleSheet.create({
  card: {
    alignItems: "center",
    justifyContent: "center",
    gap: 12,
    borderRadius: CORNER,
    backgroundColor: "#E5E5E1",
    boxShadow: "10px 20px 34px rgba(0, 0, 0, 0.25)",
  },
});

/** Stands for a card that couldn't be made. */
export const ErrorCard = ({ width }: { width: number }) => (
  <View style={[styles.card, { width, height: width / CARD_ASPECT_RATIO }]}>
    <ImageOff size={24} color={MUTED} />
    <Typo size="sm" weight="medium" textAlign="center" style={{ color: MUTED }}>
      {"이미지 생성에 실패했어요.\n페빗는 차감되지 않아요."}
    </Typo>
  </View>
);
