/*
 * Renders the top of a character sheet, with picture, name, level and origin line, and below it
 * two rows that lead to longer texts. Presses are passed up through callbacks, so the header
 * neither opens sheets nor changes the picture itself. The bottom sheet for those texts is
 * exported separately, and the parent shows it with the type it got from the row. DETAIL_TITLES
 * ties the two together, because its keys name the rows, select the title and pick the text on the
 * card.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import Pencil from "lucide-react-native/icons/pencil";
import ScrollText from "lucide-react-native/icons/scroll-text";
import Sparkles from "lucide-react-native/icons/sparkles";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { ARPGBadge } from "@/components/arpg/ARPGBadge";
import { ARPGKinLine } from "@/components/arpg/originIcons";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import {
  BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM,
  BOTTOM_SHEET_PADDING_TOP,
} from "@/components/common/layouts/layout";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { SheetScrollView } from "@/components/common/sheets/SheetScrollView";
import type { ARPGCharacterCard, ARPGUpdatedType } from "@/features/arpg/records/game";

/**
 * The keys double as field names of the character card, since the bottom sheet reads
 * characterCard[type]. A new key needs a matching field there, and a row below to reach it.
 */
export const DETAIL_TITLES = { concept: "캐릭터 설정", relationship: "성좌와의 관계" } as const;
type ARPGDetailType = keyof typeof DETAIL_TITLES;

type ARPGCharacterDetailProps = {
  updatedTypes: ARPGUpdatedType[];
  onPressCharacterDetail: (type: ARPGDetailType) => void;
};

const detailStyles = StyleSheet.create({ row: { justifyContent: "space-between" } });

const NewBadge = () => (
  <VStack ph={6} pv={2} borderRadius={999} bgColor="brandForeground" accessibilityLabel="새 소식">
    <Typo size="xs" leading="none" weight="medium" fontColor="brandStroke">
      N
    </Typo>
  </VStack>
);

/**
 * The line under the concept row separates it from the relationship row, which is last and has
 * none. Reordering the rows or adding one means changing that condition.
 */
function Row({
  type,
  onPress,
  children,
}: {
  type: ARPGDetailType;
  onPress: () => void;
  /**
   * Shown right after the title, which is where the relationship row puts its badge.
   */
  children?: ReactNode;
}) {
  return (
    <HStack.Pressable
      role="button"
      p={16}
      alignItems="center"
      borderBottomColor="border"
      borderBottomWidth={type === "concept" ? 1 : 0}
      style={detailStyles.row}
      onPress={onPress}
    >
      <HStack alignItems="center" gap={6}>
        <Typo size="sm" leading="none" weight="medium">
          {DETAIL_TITLES[type]}
        </Typo>
        {children}
      </HStack>
      <ThemedIcon width={20} color="lineGray2">
        <ChevronRight />
      </ThemedIcon>
    </HStack.Pressable>
  );
}

/**
 * The relationship row alone can carry the badge. An update of another type, such as "item", has
 * no effect here.
 */
const ARPGCharacterDetail = ({ updatedTypes, onPressCharacterDetail }: ARPGCharacterDetailProps) => (
  <VStack ph={20} pb={20}>
    <VStack bgColor="accent" borderColor="border" borderRadius={16}>
      <Row type="concept" onPress={() => onPressCharacterDetail("concept")} />
      <Row type="relationship" onPress={() => onPressCharacterDetail("relationship")}>
        {updatedTypes.includes("relationship") && <NewBadge />}
      </Row>
    </VStack>
  </VStack>
);

type ARPGCharacterDetailBottomSheetProps = { type: ARPGDetailType; characterCard: ARPGCharacterCard };

/**
 * Caps the text area, not the whole sheet. Longer text scrolls inside it, so the title and the
 * confirm button stay in view.
 */
const MAX_HEIGHT = 420;

/**
 * Shows the card it was given and loads nothing itself. The confirm button closes the sheet
 * through the same hook that the parent uses to show it.
 */
export function ARPGCharacterDetailBottomSheet({ type, characterCard }: ARPGCharacterDetailBottomSheetProps) {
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

type ARPGCharacterSummaryProps = { characterCard: ARPGCharacterCard; onPressEditCharacterImage: () => void };

/**
 * Half of this is used as the corner radius, so 76 gives a radius of 38 and a round picture.
 */
const PICTURE = 76;
/**
 * Pins the edit button to the lower right corner of the picture. The button is 24 wide, and its
 * hitSlop of 8 on both sides makes a touch target of 40.
 */
const summaryStyles = StyleSheet.create({ edit: { position: "absolute", right: 0, bottom: 0 } });

/**
 * A card without a level is shown as level 1. The origin line receives the whole card as props and
 * picks what it needs from them.
 */
const ARPGCharacterSummary = ({ characterCard, onPressEditCharacterImage }: ARPGCharacterSummaryProps) => (
  <HStack alignItems="center" p={20} gap={12}>
    <VStack>
      <Image
        uri={characterCard.brood.profileImage}
        width={PICTURE}
        height={PICTURE}
        borderRadius={PICTURE / 2}
        accessibilityLabel={characterCard.name}
      />
      <VStack.Pressable
        role="button"
        accessibilityLabel="이미지 바꾸기"
        hitSlop={8}
        width={24}
        height={24}
        borderRadius={12}
        borderColor="border"
        bgColor="popover"
        alignItems="center"
        justifyContent="center"
        style={summaryStyles.edit}
        onPress={onPressEditCharacterImage}
      >
        <ThemedIcon width={16}>
          <Pencil />
        </ThemedIcon>
      </VStack.Pressable>
    </VStack>
    <VStack flex={1} gap={8}>
      <HStack alignItems="center" gap={6}>
        <Typo leading="none" weight="semibold">
          {characterCard.name}
        </Typo>
        <ARPGBadge label={`Lv. ${characterCard.level ?? 1}`} />
      </HStack>
      <ARPGKinLine {...characterCard} />
    </VStack>
  </HStack>
);

type ARPGCharacterSheetHeaderProps = {
  characterCard: ARPGCharacterCard;
  onPressCharacterDetail: (type: ARPGDetailType) => void;
  onPressEditCharacterImage: () => void;
};

/**
 * A card without updatedTypes is treated as having no updates, because the detail rows call
 * includes on the list.
 */
export const ARPGCharacterSheetHeader = ({
  characterCard,
  onPressCharacterDetail,
  onPressEditCharacterImage,
}: ARPGCharacterSheetHeaderProps) => (
  <VStack>
    <ARPGCharacterSummary
      characterCard={characterCard}
      onPressEditCharacterImage={onPressEditCharacterImage}
    />
    <ARPGCharacterDetail
      updatedTypes={characterCard.updatedTypes ?? []}
      onPressCharacterDetail={onPressCharacterDetail}
    />
  </VStack>
);
