/*
 * Title row with a back button for detail screens. It must be rendered inside a navigator, because
 * goBack comes from the nearest navigation context. The title is cut to one line, so a long event
 * name or URL path keeps the row's height.
 */
import { useNavigation } from "@react-navigation/native";
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

export function LoggerDetailHeader({ title }: { title: string }) {
  const { goBack } = useNavigation();
  return (
    <HStack ph={20} pv={8} gap={8} alignItems="center">
      <ThemedIcon.Pressable
        accessibilityRole="button"
        accessibilityLabel="뒤로 가기"
        hitSlop={8}
        width={16}
        onPress={goBack}
      >
        <ChevronLeft />
      </ThemedIcon.Pressable>
      <Typo size="sm" weight="semibold" numberOfLines={1} flex={1}>
        {title}
      </Typo>
    </HStack>
  );
}
