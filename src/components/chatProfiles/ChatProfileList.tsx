import { ScrollView, StyleSheet } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { BottomButton } from "@/components/common/layouts/BottomButton";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import { ChatProfileEmptyList } from "./ChatProfileEmptyList";
import { ChatProfileItem } from "./ChatProfileItem";
import type { ChatProfileListState } from "./useChatProfileList";

const styles = StyleSheet.create({
  cards: { paddingHorizontal: 20, paddingTop: 12, paddingBottom: 20, gap: 12 },
  empty: { flexGrow: 1 },
});

type Props = Omit<ChatProfileListState, "shouldShowAddProfileButton"> & {
  description: string;
  isChatRoomBound: boolean;
  shouldShowAddProfileButton: boolean;
};

/** The personas of the reader, for stories and characters alike. */
export const ChatProfileList = ({
  chatProfiles,
  isLoading,
  hasFailed,
  refetch,
  representativeProfileId,
  description,
  isChatRoomBound,
  onPressCreate,
  onPressMore,
  onPressSelectProfile,
  shouldShowAddProfileButton,
}: Props) => (
  <ScreenLayout>
    <TopNavigation back />
    {hasFailed && <ListFailure onRetry={refetch} title="대화 프로필을 불러오지 못했어요" />}
    {isLoading && <ListLoading />}
    {!isLoading && !hasFailed && !chatProfiles.length && (
      <ScrollView contentContainerStyle={styles.empty}>
        <ChatProfileEmptyList onPressCreate={onPressCreate} />
      </ScrollView>
    )}
    {chatProfiles.length > 0 && (
      <>
        <ScrollView contentContainerStyle={styles.cards}>
          <VStack gap={8} mb={8}>
            <Typo accessibilityRole="header" size="xl" weight="semibold">
              대화 프로필
            </Typo>
            <Typo size="sm" fontColor="lineGray2">
              {description}
            </Typo>
          </VStack>
          <VStack gap={12} role="radiogroup" aria-label="대화 프로필">
            {chatProfiles.map((profile) => (
              <ChatProfileItem
                key={profile._id}
                item={profile}
                isRepresentative={profile._id === representativeProfileId}
                isChatRoomBound={isChatRoomBound}
                onPressMoreProps={onPressMore}
                onPressSelectProps={onPressSelectProfile}
              />
            ))}
          </VStack>
        </ScrollView>
        {shouldShowAddProfileButton && (
          <BottomButton variant="outline" label="프로필 추가" onPress={onPressCreate} />
        )}
      </>
    )}
  </ScreenLayout>
);
