/*
 * Draws the line that names a message's speaker: a small round picture, the name and, for
 * assistant messages, the icon of the chat model. The manager's picture gets an extra mark. The
 * whole row lets touches pass through.
 */
import { StyleSheet, View } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { ManagerMark } from "@/components/partyChat/ManagerMark";
import { useGetChatModelStyle } from "@/features/chat/models";
import { ModelServiceType } from "@/features/chat/records";
import type { PartyMessage } from "@/features/partyChat/records";

type Props = Pick<PartyMessage, "chatModelId" | "pebbitModel" | "role"> & {
  profileImageUrl?: string;
  name: string;
  isManager?: boolean;
};

/**
 * The name style sits on both the inner stack and its text, since both must shrink for a long name
 * to be cut instead of pushing the icon out.
 */
const styles = StyleSheet.create({
  row: { pointerEvents: "none" },
  /** A list cuts off what reaches over its rows. */
  crowned: { paddingTop: 6 },
  name: { flexShrink: 1 },
});

/** Who speaks: a member, or the story with the mode that wrote for it. */
export function ProfileHeader({ profileImageUrl, name, isManager = false, role, ...writer }: Props) {
  // At run time writer holds every prop not named above, so a caller that spreads a message passes
  // its other fields on to this hook too.
  const look = useGetChatModelStyle({ ...writer, serviceType: ModelServiceType.PARTY_CHAT });
  // Hooks can't be called conditionally, so the look is fetched for every role and used only for
  // the assistant. Without a look no icon is drawn.
  const icon = role === "assistant" ? look?.assets.icon.default : undefined;
  return (
    <HStack alignItems="center" gap={6} style={[styles.row, isManager && styles.crowned]}>
      <View>
        <Image uri={profileImageUrl} width={24} height={24} borderRadius={12} />
        {isManager && <ManagerMark size={12} />}
      </View>
      <HStack alignItems="center" gap={4} style={styles.name}>
        <Typo
          size="sm"
          weight="medium"
          fontColor="lineGray1"
          numberOfLines={1}
          allowFontScaling
          style={styles.name}
        >
          {name}
        </Typo>
        {icon ? <Image uri={icon} width={14} height={14} /> : null}
      </HStack>
    </HStack>
  );
}
