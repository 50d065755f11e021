/*
 * Picks the view for one party message by its role. User and assistant messages go whole to their
 * own components, while system messages hand on only their text, either as the story's opening
 * notice or as a plain centred line.
 */
import PartyPopper from "lucide-react-native/icons/party-popper";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import type { PartyMessage } from "@/features/partyChat/records";
import { AssistantMessage } from "./AssistantMessage";
import { UserMessage } from "./UserMessage";

/**
 * The pill grows with its text up to the full width; from there flexShrink lets the text wrap
 * beside the icon instead of pushing past the edge.
 */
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

function PartyChatStartedSystemMessage({ content }: { content: string }) {
  const { colors } = useColors();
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

export const SystemMessage = ({ content }: { content: string }) => (
  <Typo size="xs" weight="medium" fontColor="lineGray3" textAlign="center" allowFontScaling>
    {content}
  </Typo>
);

/** Messages with an unknown role are left out. */
export function PartyChatMessage({ message }: { message: PartyMessage }) {
  switch (message.role) {
    case "system":
      // Optional chaining sends a system message without details to the plain notice, just like
      // one of any type other than partyChatStarted.
      return message.system?.type === "partyChatStarted" ? (
        <PartyChatStartedSystemMessage content={message.content} />
      ) : (
        <SystemMessage content={message.content} />
      );
    case "user":
      return <UserMessage message={message} />;
    case "assistant":
      return <AssistantMessage message={message} />;
    default:
      return null;
  }
}
