/*
 * Shows the rows that open a character's longer texts, one for the concept and one for the
 * relationship. The component keeps no state: a press reports the type of the row through
 * onPressCharacterDetail, and the parent decides what to open. The relationship row carries a
 * badge while the card lists it among its updates.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import type { ARPGUpdatedType } from "@/features/arpg/records/game";
import { type ARPGDetailType, DETAIL_TITLES } from "./details";

type Props = { updatedTypes: ARPGUpdatedType[]; onPressCharacterDetail: (type: ARPGDetailType) => void };

const styles = StyleSheet.create({ row: { justifyContent: "space-between" } });

/**
 * The accessibility label gives screen readers a meaningful text for the bare letter.
 */
const NewBadge = () => (
  <VStack ph={6} pv={2} borderRadius={999} bgColor="brandForeground" accessibilityLabel="새 소식">
    <Typo size="xs" leading="none" weight="medium" fontColor="brandStroke">
      N
    </Typo>
  </VStack>
);

function Row({
  type,
  onPress,
  children,
}: {
  /**
   * Selects the title and also the divider: the concept row comes first and draws the line between
   * the two, so changing their order means moving the border as well.
   */
  type: ARPGDetailType;
  onPress: () => void;
  /**
   * Placed right after the title; the concept row passes none.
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
      style={styles.row}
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

export const ARPGCharacterDetail = ({ updatedTypes, onPressCharacterDetail }: Props) => (
  <VStack ph={20} pb={20}>
    <VStack bgColor="accent" borderColor="border" borderRadius={16}>
      <Row type="concept" onPress={() => onPressCharacterDetail("concept")} />
      <Row type="relationship" onPress={() => onPressCharacterDetail("relationship")}>
        {updatedTypes.includes("relationship") && <NewBadge />}
      </Row>
    </VStack>
  </VStack>
);
