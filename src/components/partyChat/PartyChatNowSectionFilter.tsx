/*
 * Lets a reader narrow a list of parties by genre. The row holds a refresh button and a chip that
 * names the current genres, and pressing the chip calls back to the parent. The bottom sheet keeps
 * its own draft of the selection, which the genre pills toggle. Confirming hands the draft to the
 * parent and hides the sheet, and unmounting the sheet logs the last confirmed genres.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Button } from "@/components/common/design/Button";
import { Chip } from "@/components/common/design/Chip";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import {
  BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM,
  BOTTOM_SHEET_PADDING_TOP,
} from "@/components/common/layouts/layout";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import type { Genre } from "@/features/content/records";
import { Analytics } from "@/services/analytics/Analytics";
import { RefreshButton } from "./RefreshButton";

/** For example "로맨스 외 2개". */
function getGenreLabel([first, ...others]: Pick<Genre, "name">[]): string {
  // An empty array leaves first undefined, so the chip shows its prompt.
  if (!first) return "장르 선택";
  // Counts the genres after the first, so a single genre gives its bare name without a count of 0.
  return others.length ? `${first.name} 외 ${others.length}개` : first.name;
}

type PartyChatNowSectionFilterProps = {
  selectedGenres: Genre[];
  onPressFilter: () => void;
  refetchPartyChats: () => unknown;
  iconColor?: ColorToken;
};

/**
 * Equals the default size of RefreshButton, which the row uses without passing a size, so change
 * both together.
 */
export const PARTY_CHAT_NOW_SECTION_FILTER_HEIGHT = 34;

/** Buttons above a list of parties: refresh and genre filter. */
export function PartyChatNowSectionFilter({
  selectedGenres,
  onPressFilter,
  refetchPartyChats,
  iconColor = "lineGray2",
}: PartyChatNowSectionFilterProps) {
  // Drives both the chip variant and the chevron colour. With a selection the chevron takes
  // "card", and iconColor then affects the refresh button alone.
  const hasSelection = selectedGenres.length > 0;
  return (
    <HStack alignItems="center" gap={6} height={PARTY_CHAT_NOW_SECTION_FILTER_HEIGHT}>
      <RefreshButton onPress={refetchPartyChats} iconColor={iconColor} />
      <Chip
        label={getGenreLabel(selectedGenres)}
        variant={hasSelection ? "primary" : "outline"}
        onPress={onPressFilter}
        rightElement={
          <ThemedIcon color={hasSelection ? "card" : iconColor} width={16}>
            <ChevronDown />
          </ThemedIcon>
        }
      />
    </HStack>
  );
}

type PartyChatNowSectionFilterItemProps = {
  genre: Genre;
  isActive: boolean;
  onPress: (genre: Genre) => void;
};

/**
 * Keeps no state. It hands its genre back on press, so the sheet can share one toggle among all
 * pills.
 */
const PartyChatNowSectionFilterItem = ({ genre, isActive, onPress }: PartyChatNowSectionFilterItemProps) => (
  <HStack.Pressable
    accessibilityRole="checkbox"
    aria-checked={isActive}
    onPress={() => onPress(genre)}
    ph={14}
    pv={8}
    borderRadius={100}
    bgColor={isActive ? "brandForeground" : "card"}
    borderColor={isActive ? "brandForeground" : "border"}
  >
    <Typo size="sm" weight="medium" fontColor={isActive ? "brandStroke" : "lineGray2"}>
      {genre.name}
    </Typo>
  </HStack.Pressable>
);

type PartyChatNowSectionFilterBottomSheetProps = {
  selectedGenres: Genre[];
  genres: Genre[];
  handleUpdateSelectedGenres: (genres: Genre[]) => void;
  serviceDetail: string;
};

/** Genre filter. The selection applies after it is confirmed. */
export function PartyChatNowSectionFilterBottomSheet({
  selectedGenres,
  genres,
  handleUpdateSelectedGenres,
  serviceDetail,
}: PartyChatNowSectionFilterBottomSheetProps) {
  const { hide } = useCustomScreenTrueSheet();
  // The prop seeds the draft on mount only; later changes to selectedGenres don't reach an open
  // sheet.
  const [selected, setSelected] = useState(selectedGenres);
  // A ref, since it is read at unmount and never rendered. Starting from the incoming genres means
  // that closing without confirming logs the selection still in force.
  const confirmed = useRef(selectedGenres);
  // Compares by _id, because the same genre may be a different object in genres and in
  // selectedGenres.
  const isSelected = (genre: Genre) => selected.some(({ _id }) => _id === genre._id);

  // An effect event reads the current serviceDetail although the effect below has no dependencies.
  // An empty selection joins to "", which becomes null.
  const logClosing = useEffectEvent(() =>
    Analytics.logEvent("click_partychat_now_filter_close", {
      feature_name: "party_chat",
      filter_key: "genre",
      filter_option: confirmed.current.map(({ name }) => name).join(",") || null,
      filter_type: "now",
      filter_ui_type: "multiselect",
      is_for_funnel: false,
      service_detail: serviceDetail,
    }),
  );
  // Logs from the cleanup, so it covers each way of unmounting the sheet, confirmed or not.
  useEffect(() => () => logClosing(), []);

  // A new genre goes to the end: from [A, B], pressing A twice gives [B] and then [B, A].
  const toggle = (genre: Genre) =>
    setSelected(isSelected(genre) ? selected.filter(({ _id }) => _id !== genre._id) : [...selected, genre]);
  function confirm() {
    // Must be set before the sheet hides, or the closing event would report the old selection.
    confirmed.current = selected;
    handleUpdateSelectedGenres(selected);
    void hide();
  }

  // The secondary button clears the draft if it holds anything and otherwise selects all: with 1
  // of 5 chosen, the first press gives 0 and the second 5. An empty draft can be confirmed too.
  return (
    <VStack pt={BOTTOM_SHEET_PADDING_TOP} pb={BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM}>
      <VStack ph={20} pt={16} pb={12} gap={20}>
        <Typo size="xl" weight="bold" role="heading">
          장르 선택
        </Typo>
        <HStack flexWrap="wrap" gap={8}>
          {genres.map((genre) => (
            <PartyChatNowSectionFilterItem
              key={genre._id}
              genre={genre}
              isActive={isSelected(genre)}
              onPress={toggle}
            />
          ))}
        </HStack>
      </VStack>
      <HStack ph={20} pv={16} gap={8}>
        <Button
          flex={1}
          variant="secondary"
          label={selected.length ? "선택 해제" : "전체 선택"}
          onPress={() => setSelected(selected.length ? [] : genres)}
        />
        <Button flex={1} label="확인" onPress={confirm} />
      </HStack>
    </VStack>
  );
}
