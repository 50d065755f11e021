/*
 * Renders the row above a list of parties, with a refresh button and a chip labelled with the
 * chosen genres. It keeps no state: both presses go to callbacks from the parent, which also
 * supplies the selection.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import { Chip } from "@/components/common/design/Chip";
import { HStack } from "@/components/common/design/stacks/HStack";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { RefreshButton } from "@/components/partyChat/RefreshButton";
import type { Genre } from "@/features/content/records";
import { getGenreLabel } from "./getGenreLabel";

type Props = {
  selectedGenres: Genre[];
  onPressFilter: () => void;
  refetchPartyChats: () => unknown;
  iconColor?: ColorToken;
};

/**
 * Matches the default size of RefreshButton, which isn't given a size here; a larger button would
 * outgrow the row.
 */
export const PARTY_CHAT_NOW_SECTION_FILTER_HEIGHT = 34;

/** Above a list of parties: load it anew, or choose its genres. */
export function PartyChatNowSectionFilter({
  selectedGenres,
  onPressFilter,
  refetchPartyChats,
  iconColor = "lineGray2",
}: Props) {
  // An empty selection gives the outlined chip with a chevron in iconColor. Otherwise the chip is
  // "primary" and its chevron "card", whatever iconColor says.
  const hasChoice = selectedGenres.length > 0;
  return (
    <HStack alignItems="center" gap={6} height={PARTY_CHAT_NOW_SECTION_FILTER_HEIGHT}>
      <RefreshButton onPress={refetchPartyChats} iconColor={iconColor} />
      <Chip
        label={getGenreLabel(selectedGenres)}
        variant={hasChoice ? "primary" : "outline"}
        onPress={onPressFilter}
        rightElement={
          <ThemedIcon color={hasChoice ? "card" : iconColor} width={16}>
            <ChevronDown />
          </ThemedIcon>
        }
      />
    </HStack>
  );
}
