/*
 * Draws the opening notice of a party: the caller's text in a rounded pill with an icon, and below
 * it a fixed Korean line saying that the conversation is a fictional story made by AI.
 */
import PartyPopper from "lucide-react-native/icons/party-popper";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

const styles = StyleSheet.create({
  notice: { alignItems: "center", gap: 20 },
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    maxWidth: "100%",
    paddingHorizontal: 40,
    paddingVertical: 8,
    borderRadius: 999,
  },
  text: { flexShrink: 1 },
});

/** Where the story begins. */
export function PartyChatStartedSystemMessage({ content }: { content: string }) {
  const { colors } = useColors();
  // The pill's background comes from useColors at each render, so it is joined to the static
  // styles here rather than written into them.
  return (
    <View style={styles.notice}>
      <View style={[styles.pill, { backgroundColor: colors.brandForeground }]}>
        <ThemedIcon color="brand" width={20}>
          <PartyPopper />
        </ThemedIcon>
        <Typo size="xs" weight="bold" fontColor="brand" allowFontScaling style={styles.text}>
          {content}
        </Typo>
      </View>
      <Typo size="sm" weight="medium" fontColor="lineGray2" textAlign="center">
        이 대화는 AI로 생성된 가상의 이야기입니다
      </Typo>
    </View>
  );
}
