/*
 * Draws one open party as a pressable row with thumbnail, story name, member count, title and
 * host. The list above tells it whether it stands in the window, and it reports back through
 * onHold when a keyboard user lands on it. That report stops the column, so the focused row does
 * not glide away.
 */
import Crown from "lucide-react-native/icons/crown";
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { MemberCountField, PartyChatItemThumbnail } from "@/components/partyChat/PartyInfo";
import { usePressPartyChatInvitationItem } from "@/components/partyChat/usePartyReportMenu";
import type { PartyChatInfo } from "@/features/partyChat/records";
import { isUsingKeyboard } from "@/platform/isUsingKeyboard";
import { PARTY_CHAT_NOW_SECTION_LIST_ITEM_HEIGHT } from "./sizes";

type Props = {
  partyChat: PartyChatInfo;
  /** Off for entries that stand outside the window. */
  isReachable: boolean;
  /** The column waits while a keyboard is on an entry. */
  onHold: (isHeld: boolean) => void;
};

/**
 * The 108 point thumbnail and the padding of 8 above and below fill the row's 124 points exactly.
 * A change to one of them has to be matched in the others.
 */
const styles = StyleSheet.create({
  entry: {
    height: PARTY_CHAT_NOW_SECTION_LIST_ITEM_HEIGHT,
    paddingVertical: 8,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
  },
  texts: { flex: 1 },
  name: { flex: 1 },
});

/**
 * The column renders again at each step, but memo lets a row skip that while its party, its
 * reachability and onHold are unchanged. For this onHold must keep its identity, as a state setter
 * does.
 */
export const PartyChatNowSectionItem = memo(function PartyChatNowSectionItem({
  partyChat,
  isReachable,
  onHold,
}: Props) {
  const onPress = usePressPartyChatInvitationItem(partyChat, "party_chat_home");
  const { story, title, manager } = partyChat;
  // Rows outside the window stay mounted, so tabIndex -1 is what keeps the Tab key from landing on
  // something unseen. Focus from a touch or a mouse reports false and does not stop the column.
  return (
    <Pressable
      accessibilityRole="link"
      tabIndex={isReachable ? 0 : -1}
      onFocus={() => onHold(isUsingKeyboard())}
      onBlur={() => onHold(false)}
      onPress={onPress}
      style={styles.entry}
    >
      <PartyChatItemThumbnail
        profileImage={story.profileImage}
        portraitImage={story.portraitImage}
        isOriginal={story.original.isOriginal}
        width={73}
        height={108}
        borderRadius={8}
        tavioOriginalPositionOffset={-1}
      />
      <View style={styles.texts}>
        <HStack alignItems="center" gap={4} mb={6}>
          <Typo size="xs" fontColor="lineGray1" numberOfLines={1} style={styles.name}>
            {story.name}
          </Typo>
          <MemberCountField {...partyChat} />
        </HStack>
        <Typo weight="medium" numberOfLines={1}>
          {title}
        </Typo>
        <HStack alignItems="center" gap={2} mt={4}>
          <ThemedIcon color="brand" width={12}>
            <Crown />
          </ThemedIcon>
          <Typo size="xs" weight="medium" fontColor="lineGray2" numberOfLines={1}>
            {manager.nickname}
          </Typo>
        </HStack>
      </View>
    </Pressable>
  );
});
