import EllipsisVertical from "lucide-react-native/icons/ellipsis-vertical";
import { ScrollView, StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { BottomButton } from "@/components/common/layouts/BottomButton";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import type { ChatProfileData } from "@/features/chatProfiles/records";
import { CHAT_PROFILE_EXAMPLE_IMAGE_URL } from "@/services/links/images";
import type { ChatProfileListState } from "./useChatProfileList";

const EXAMPLE_SIZE = { width: 334, height: 353 };
const MARGIN = 20;

function ChatProfileEmptyList({ onPressCreate }: { onPressCreate: () => void }) {
  const frame = useWindowFrame();
  const scale = Math.min(1, (frame.width - 2 * MARGIN) / EXAMPLE_SIZE.width);
  return (
    <VStack flexGrow={1} alignItems="center" justifyContent="center" gap={24} p={MARGIN}>
      <Image
        uri={CHAT_PROFILE_EXAMPLE_IMAGE_URL}
        width={EXAMPLE_SIZE.width * scale}
        height={EXAMPLE_SIZE.height * scale}
        borderRadius={12}
      />
      <Typo size="lg" weight="semibold" textAlign="center">
        {"작품 내에 반영될\n나의 프로필을 만들어 보세요"}
      </Typo>
      <Button label="대화 프로필 만들기" onPress={onPressCreate} />
    </VStack>
  );
}

type ChatProfileItemProps = {
  item: ChatProfileData;
  isRepresentative: boolean;
  isChatRoomBound: boolean;
  onPressMoreProps: (item: ChatProfileData) => void;
  onPressSelectProps: (item: ChatProfileData) => void;
};

const PADDING = 16;
const ICON_SIZE = 20;
const itemStyles = StyleSheet.create({
  card: { padding: PADDING, gap: 8, borderWidth: 1, borderRadius: 12 },
  name: { flexShrink: 1 },
  menu: { position: "absolute", top: PADDING + 1, right: PADDING + 1 },
});

function ChatProfileItem({
  item,
  isRepresentative,
  isChatRoomBound,
  onPressMoreProps,
  onPressSelectProps,
}: ChatProfileItemProps) {
  const { colors } = useColors();
  const { name, information } = item;
  return (
    <View testID="chat-profile">
      <Pressable
        role="radio"
        aria-checked={isRepresentative}
        accessibilityLabel={[name, information].filter(Boolean).join(", ")}
        pressedEffect={!isRepresentative}
        onPress={() => onPressSelectProps(item)}
        style={[
          itemStyles.card,
          { backgroundColor: colors.card, borderColor: isRepresentative ? colors.border : colors.card },
        ]}
      >
        <HStack alignItems="center" gap={8} minHeight={ICON_SIZE} pr={ICON_SIZE + PADDING}>
          {isRepresentative && (
            <Badge size="medium" type="primary" label={isChatRoomBound ? "현재" : "대표"} />
          )}
          <Typo weight="semibold" leading="none" numberOfLines={1} style={itemStyles.name}>
            {name}
          </Typo>
        </HStack>
        {information ? (
          <Typo size="sm" fontColor="lineGray2">
            {information}
          </Typo>
        ) : null}
      </Pressable>
      <Pressable
        role="button"
        accessibilityLabel={`${name} 더보기`}
        hitSlop={10}
        onPress={() => onPressMoreProps(item)}
        style={itemStyles.menu}
      >
        <EllipsisVertical width={ICON_SIZE} height={ICON_SIZE} color={colors.lineGray2} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { paddingHorizontal: 20, paddingTop: 12, paddingBottom: 20, gap: 12 },
  empty: { flexGrow: 1 },
});

type Props = Omit<ChatProfileListState, "shouldShowAddProfileButton"> & {
  description: string;
  isChatRoomBound: boolean;
  shouldShowAddProfileButton: boolean;
};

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
