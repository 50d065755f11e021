/*
 * Closes a list with a strip of fixed height, so showing or hiding the spinner inside it does not
 * shift the content.
 */
import { ActivityIndicator } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";

export function ListFooter({ isLoading }: { isLoading: boolean }) {
  const { colors } = useColors();
  return (
    <VStack height={48} alignItems="center" justifyContent="center">
      {isLoading && <ActivityIndicator size="small" color={colors.mutedForeground} />}
    </VStack>
  );
}
