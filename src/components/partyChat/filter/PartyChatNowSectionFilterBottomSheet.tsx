/*
 * Lets the user choose several genres in a sheet and passes them on when confirmed. Presses on the
 * pills change a local draft, which is dropped if the sheet unmounts without confirmation. A ref
 * remembers the last confirmed genres for the analytics event sent on unmount.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import {
  BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM,
  BOTTOM_SHEET_PADDING_TOP,
} from "@/components/common/layouts/layout";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import type { Genre } from "@/features/content/records";
import { Analytics } from "@/services/analytics/Analytics";
import { PartyChatNowSectionFilterItem } from "./PartyChatNowSectionFilterItem";

type Props = {
  selectedGenres: Genre[];
  genres: Genre[];
  handleUpdateSelectedGenres: (genres: Genre[]) => void;
  serviceDetail: string;
};

/** The genres of the parties to be listed; nothing changes before it is confirmed. */
export function PartyChatNowSectionFilterBottomSheet({
  selectedGenres,
  genres,
  handleUpdateSelectedGenres,
  serviceDetail,
}: Props) {
  const { hide } = useCustomScreenTrueSheet();
  // Seeded once on mount, so a later change of selectedGenres doesn't overwrite the draft.
  const [picked, setPicked] = useState(selectedGenres);
  const confirmed = useRef(selectedGenres);
  // Matches on _id, so separate objects for one genre count as the same.
  const isPicked = (genre: Genre) => picked.some(({ _id }) => _id === genre._id);

  // Reads confirmed and not picked, so an abandoned draft isn't logged. Two genres are joined as
  // "A,B", and none gives null.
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
  // The empty dependency list makes the cleanup run at unmount rather than after each change of
  // the draft.
  useEffect(() => () => logClosing(), []);

  // Removing keeps the order of the rest, and adding appends, so the genre chosen first stays
  // first.
  const toggle = (genre: Genre) =>
    setPicked(isPicked(genre) ? picked.filter(({ _id }) => _id !== genre._id) : [...picked, genre]);
  function confirm() {
    // Comes before hide, because the event sent on unmount reads this ref.
    confirmed.current = picked;
    handleUpdateSelectedGenres(picked);
    void hide();
  }

  // The secondary button selects all genres only from an empty draft; with any picked, it clears
  // them first.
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
              isActive={isPicked(genre)}
              onPress={toggle}
            />
          ))}
        </HStack>
      </VStack>
      <HStack ph={20} pv={16} gap={8}>
        <Button
          flex={1}
          variant="secondary"
          label={picked.length ? "선택 해제" : "전체 선택"}
          onPress={() => setPicked(picked.length ? [] : genres)}
        />
        <Button flex={1} label="확인" onPress={confirm} />
      </HStack>
    </VStack>
  );
}
