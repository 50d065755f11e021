/*
 * Tells that a search found nothing and, where the caller asks for it, offers to create a work.
 * The press runs through gateAction, which holds the log and the navigation together, so neither
 * happens before the gate lets the action run.
 */
import WandSparkles from "lucide-react-native/icons/wand-sparkles";
import { Chip } from "@/components/common/design/Chip";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { SearchScreenAnalytics } from "@/features/search/SearchScreenAnalytics";
import { useGateAction } from "@/features/session/useGateAction";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/**
 * The id is used only in the log of the create press. The flag governs both the hint and the
 * button, so that one never shows without the other; left out, just the picture and the heading
 * remain.
 */
type Props = { searchId?: string; showCreateCharacterButton?: boolean };

/** Nothing was found. Who misses a work may write it. */
export function EmptySearchComponent({ searchId, showCreateCharacterButton = false }: Props) {
  const navigation = useRootNavigation();
  const { gateAction } = useGateAction();
  // This builds the handler and does not run it: the action waits for a press on the chip. The log
  // is written before the screen changes.
  const create = gateAction(() => {
    SearchScreenAnalytics.logPressCreateCharacter({ searchId });
    navigation.navigate("CharacterBuilderScreen", { config: { type: "new" } });
  });
  return (
    <VStack alignItems="center" gap={20}>
      <Image uri={EMPTY_CASE_IMAGE_URL.DEFAULT} width={80} height={80} />
      <VStack gap={8} alignItems="center">
        <Typo size="xl" weight="semibold" textAlign="center">
          검색 결과가 없어요
        </Typo>
        {showCreateCharacterButton && (
          <Typo leading="paragraph" fontColor="lineGray1" textAlign="center">
            {"원하는 작품이 없나요?\n작품 만들기에서 제작해 보세요"}
          </Typo>
        )}
      </VStack>
      {showCreateCharacterButton && (
        <Chip
          label="작품 만들기"
          leftElement={
            <ThemedIcon width={20} color="card">
              <WandSparkles />
            </ThemedIcon>
          }
          onPress={create}
        />
      )}
    </VStack>
  );
}
