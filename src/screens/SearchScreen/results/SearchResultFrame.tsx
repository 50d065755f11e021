import WandSparkles from "lucide-react-native/icons/wand-sparkles";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useResultAnnouncement } from "@/components/common/hooks/announcements";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { PebbitLoadingIndicator } from "@/components/common/lists/ListLoading";
import { SearchScreenAnalytics } from "@/features/search/SearchScreenAnalytics";
import { useGateAction } from "@/features/session/useGateAction";
import { isSensitiveContentError } from "@/services/http/errors";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { RealTimePopularSearch } from "../keywords/RealTimePopularSearch";

type EmptySearchComponentProps = { searchId?: string; showCreateCharacterButton?: boolean };

function EmptySearchComponent({ searchId, showCreateCharacterButton = false }: EmptySearchComponentProps) {
  const navigation = useRootNavigation();
  const { gateAction } = useGateAction();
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

type SearchContentEmptyProps = {
  /** Whether the tab is selected. */
  isActive: boolean;
  onPressPopularKeyword: (keyword: string) => void;
  searchId?: string;
};

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: "space-evenly",
    gap: 24,
    paddingHorizontal: PADDING_HORIZONTAL,
    paddingVertical: 24,
  },
});

/** Shown if nothing was found, with popular keywords. */
const SearchContentEmpty = ({ isActive, onPressPopularKeyword, searchId }: SearchContentEmptyProps) => (
  <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
    <EmptySearchComponent searchId={searchId} showCreateCharacterButton />
    <RealTimePopularSearch isVisible={isActive} type="no_results_view" onPress={onPressPopularKeyword} />
  </ScrollView>
);

/** Shown if the server rejects the keyword. */
const SensitiveKeywordSearchResult = () => (
  <VStack flex={1} alignItems="center" justifyContent="center" gap={20} role="alert">
    <Image uri={EMPTY_CASE_IMAGE_URL.DEFAULT} width={80} height={80} />
    <VStack gap={8} alignItems="center">
      <Typo size="xl" weight="semibold" textAlign="center">
        검색어를 확인해주세요
      </Typo>
      <Typo leading="paragraph" fontColor="lineGray1" textAlign="center">
        {"입력하신 내용에 부적절한 요소가\n포함되어 있습니다."}
      </Typo>
    </VStack>
  </VStack>
);

type SearchResultFrameProps = SearchContentEmptyProps & {
  error: unknown;
  hasFailed: boolean;
  isLoading: boolean;
  isEmpty: boolean;
  onRetry: () => void;
  children: ReactNode;
};

/** Shared loading, error and empty states of all search results. */
export function SearchResultFrame({
  error,
  hasFailed,
  isLoading,
  isEmpty,
  onRetry,
  children,
  ...empty
}: SearchResultFrameProps) {
  const isRejected = isSensitiveContentError(error);
  useResultAnnouncement(
    isLoading && empty.isActive,
    isRejected || hasFailed ? undefined : isEmpty ? "검색 결과가 없어요" : "검색 결과가 나왔어요",
  );
  if (isRejected) return <SensitiveKeywordSearchResult />;
  if (hasFailed) return <ListFailure title="검색 결과를 불러오지 못했어요" onRetry={onRetry} />;
  if (isLoading) {
    return (
      <VStack flex={1} alignItems="center" justifyContent="center">
        <PebbitLoadingIndicator />
      </VStack>
    );
  }
  return isEmpty ? <SearchContentEmpty {...empty} /> : children;
}
