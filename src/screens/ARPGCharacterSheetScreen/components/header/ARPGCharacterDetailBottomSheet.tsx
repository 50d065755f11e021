/*
 * Shows one of the character's longer texts in a bottom sheet, with a title, the character's name
 * and a button that closes it. The detail type drives the whole content: it selects the title, the
 * icon and the field that is read from the card.
 */
import ScrollText from "lucide-react-native/icons/scroll-text";
import Sparkles from "lucide-react-native/icons/sparkles";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import {
  BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM,
  BOTTOM_SHEET_PADDING_TOP,
} from "@/components/common/layouts/layout";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { SheetScrollView } from "@/components/common/sheets/SheetScrollView";
import type { ARPGCharacterCard } from "@/features/arpg/records/game";
import { type ARPGDetailType, DETAIL_TITLES } from "./details";

/**
 * The type is used directly as a field name of the card, so each key of DETAIL_TITLES must also be
 * a text field of ARPGCharacterCard.
 */
type Props = { type: ARPGDetailType; characterCard: ARPGCharacterCard };

/**
 * Limits only the scrolling text. Short texts take less room, and longer ones scroll while the
 * title and the button stay in view.
 */
const MAX_HEIGHT = 420;

export function ARPGCharacterDetailBottomSheet({ type, characterCard }: Props) {
  const { hide } = useCustomScreenTrueSheet();
  return (
    <VStack ph={20} pt={BOTTOM_SHEET_PADDING_TOP} pb={BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM}>
      <VStack gap={8} pv={20}>
        <Typo size="xl" weight="semibold">
          {DETAIL_TITLES[type]}
        </Typo>
        <HStack alignItems="center" gap={8}>
          <ThemedIcon width={24}>{type === "concept" ? <ScrollText /> : <Sparkles />}</ThemedIcon>
          <Typo weight="medium">{characterCard.name}</Typo>
        </HStack>
      </VStack>
      <VStack ph={16} pv={11} borderRadius={5} bgColor="accent">
        <SheetScrollView style={{ maxHeight: MAX_HEIGHT }}>
          <Typo fontColor="lineGray1">{characterCard[type]}</Typo>
        </SheetScrollView>
      </VStack>
      <Button mt={16} fullWidth label="확인" onPress={() => void hide()} />
    </VStack>
  );
}
