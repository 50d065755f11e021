/*
 * Puts a title at the left and a reload button at the right of one row. It is memoized, so it
 * skips a render as long as the parent passes the same title and the same refetch function.
 */
import { memo } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { RefreshButton } from "@/components/partyChat/RefreshButton";

type Props = { title: string; refetchPartyChats: () => unknown };

/** A title with a button that loads the parties anew. */
export const CharacterPartyChatHeader = memo(function CharacterPartyChatHeader({
  title,
  refetchPartyChats,
}: Props) {
  return (
    <HStack alignItems="center" justifyContent="space-between" mb={16}>
      <Typo size="lg" weight="semibold" role="heading">
        {title}
      </Typo>
      <RefreshButton size={28} iconSize={14} iconColor="lineGray1" onPress={refetchPartyChats} />
    </HStack>
  );
});
