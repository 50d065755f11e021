import ChevronDown from "lucide-react-native/icons/chevron-down";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

/** Shows the selected sort and opens the options. */
export const SortSelector = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} hitSlop={10}>
    <HStack alignItems="center" gap={2}>
      <Typo size="sm">{label}</Typo>
      <ThemedIcon width={16} color="lineGray2">
        <ChevronDown />
      </ThemedIcon>
    </HStack>
  </Pressable>
);
