/*
 * Shows who the character is: a round picture with an edit button on its corner, the name with a
 * level badge, and a line about its kin. Pressing the pencil only calls onPressEditCharacterImage;
 * the change of the picture is up to the parent. A card without a level is shown as level 1.
 */
import Pencil from "lucide-react-native/icons/pencil";
import { StyleSheet } from "react-native";
import { ARPGBadge } from "@/components/arpg/ARPGBadge";
import { ARPGKinLine } from "@/components/arpg/ARPGKinLine";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import type { ARPGCharacterCard } from "@/features/arpg/records/game";

type Props = { characterCard: ARPGCharacterCard; onPressEditCharacterImage: () => void };

/**
 * Width and height in one constant, as half of it serves as the corner radius: 76 gives 38, which
 * makes the square a circle.
 */
const PICTURE = 76;
/**
 * Pins the edit button to the bottom right of the stack around the picture. The button is 24 wide,
 * and its hitSlop of 8 on each side widens the touch area to 40.
 */
const styles = StyleSheet.create({ edit: { position: "absolute", right: 0, bottom: 0 } });

export const ARPGCharacterSummary = ({ characterCard, onPressEditCharacterImage }: Props) => (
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
        style={styles.edit}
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
