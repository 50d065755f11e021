/*
 * Shows the title of a series page with a back button and two icon buttons, whose actions come
 * from the caller.
 */
import Ellipsis from "lucide-react-native/icons/ellipsis-vertical";
import Share2 from "lucide-react-native/icons/share-2";
import { HStack } from "@/components/common/design/stacks/HStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";

type Props = { onPressShare: () => void; onPressMore: () => void };

export function DetailTopBar({ onPressShare, onPressMore }: Props) {
  // The buttons appear in the order of this list. Each label is both the React key and the name
  // read by screen readers, since the icons have no text, so two entries must not share one.
  const icons = [
    { label: "공유", Icon: Share2, onPress: onPressShare },
    { label: "더보기", Icon: Ellipsis, onPress: onPressMore },
  ];
  return (
    <TopNavigation
      title="시리즈"
      back
      RightElement={
        <HStack gap={16}>
          {icons.map(({ label, Icon, onPress }) => (
            <ThemedIcon.Pressable
              key={label}
              role="button"
              aria-label={label}
              color="lineGray1"
              width={24}
              hitSlop={hitSlop.small}
              onPress={onPress}
            >
              <Icon />
            </ThemedIcon.Pressable>
          ))}
        </HStack>
      }
    />
  );
}
