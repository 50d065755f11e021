/*
 * Offers two exclusive choices of room visibility as a pair of buttons acting as a radio group.
 * The chosen one is derived from currentVisibility at each render, so a press does not move the
 * selection until the parent passes the new value back.
 */
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { PartyChatVisibility } from "@/features/partyChat/enums";
import { FieldLabel } from "./FieldLabel";

type Props = {
  currentVisibility: PartyChatVisibility;
  /**
   * Also called when the chosen button is pressed again, so handling the same value twice must be
   * harmless.
   */
  onPressVisibility: (visibility: PartyChatVisibility) => void;
};

/**
 * The order here is the order on screen; each visibility also serves as the React key and must be
 * unique.
 */
const CHOICES = [
  { visibility: PartyChatVisibility.PUBLIC, label: "공개" },
  { visibility: PartyChatVisibility.LINKONLY, label: "링크 공개" },
];

/** Who may find the party: everybody, or whoever has its link. */
export const VisibilitySelectField = ({ currentVisibility, onPressVisibility }: Props) => (
  <VStack gap={12}>
    <FieldLabel
      required
      label="채팅방 공개"
      labelSize="base"
      labelWeight="semibold"
      caption="채팅방 공개여부를 설정해주세요."
      captionSize="sm"
    />
    <HStack gap={8} accessibilityRole="radiogroup">
      {CHOICES.map(({ visibility, label }) => (
        <Button
          key={visibility}
          flex={1}
          label={label}
          accessibilityRole="radio"
          aria-checked={visibility === currentVisibility}
          variant={visibility === currentVisibility ? "brandOpacity" : "outline"}
          onPress={() => onPressVisibility(visibility)}
        />
      ))}
    </HStack>
  </VStack>
);
