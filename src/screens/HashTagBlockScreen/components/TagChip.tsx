/*
 * Draws one hashtag as a pill with an X button, and leaves the removal to the caller. The # is
 * added here, so tag comes without it, and the button's label contains the tag to tell several
 * chips apart.
 */
import X from "lucide-react-native/icons/x";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

export const TagChip = ({ tag, onRemove }: { tag: string; onRemove: () => void }) => (
  <HStack height={32} ph={12} gap={4} borderRadius={16} bgColor="accent" alignItems="center">
    <Typo size="sm" weight="medium">{`#${tag}`}</Typo>
    <ThemedIcon.Pressable
      accessibilityRole="button"
      accessibilityLabel={`${tag} 지우기`}
      hitSlop={8}
      width={16}
      color="lineGray1"
      onPress={onRemove}
    >
      <X />
    </ThemedIcon.Pressable>
  </HStack>
);
