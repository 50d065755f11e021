/*
 * Shows the first few parties of a story as one block of joined rows under a header that can
 * reload them. The list and the reload function both come from the parent, and each row handles
 * its own press.
 */
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import type { PartyChatInfo } from "@/features/partyChat/records";
import { CharacterPartyChatHeader } from "./CharacterPartyChatHeader";
import { CharacterPartyChatListItem } from "./CharacterPartyChatListItem";

type Props = { partyChats: PartyChatInfo[]; refetchPartyChats: () => unknown };

/**
 * The most rows shown; parties past it are dropped without a sign.
 */
const MOST = 4;

const styles = StyleSheet.create({
  section: { paddingHorizontal: 20, paddingVertical: 24, borderTopWidth: 1 },
});

/** Parties that play this story now. */
export const CharacterPartyChat = memo(function CharacterPartyChat({ partyChats, refetchPartyChats }: Props) {
  const { colors } = useColors();
  // The last row is found by the length of this cut list, not of the full one. With 6 parties,
  // rows 0 to 3 show and row 3 gets the rounded bottom; a single party is both first and last.
  const shown = partyChats.slice(0, MOST);
  return (
    <View style={[styles.section, { borderColor: colors.border, backgroundColor: colors.primaryForeground }]}>
      <CharacterPartyChatHeader title="이 스토리로 만들어진 파티챗" refetchPartyChats={refetchPartyChats} />
      {shown.map((partyChat, index) => (
        <CharacterPartyChatListItem
          key={`partyChat-${partyChat._id}`}
          partyChat={partyChat}
          isFirstItem={index === 0}
          isLastItem={index === shown.length - 1}
        />
      ))}
    </View>
  );
});
