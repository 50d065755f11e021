/*
 * Provides the two parts of the profile header below the identity block: the action buttons and
 * the introduction box. The buttons depend entirely on props, with the pending flags and handlers
 * coming from the caller. The introduction keeps its own expanded flag and combines it with a
 * measured overflow to decide whether the text is cut.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useLineOverflow } from "@/components/common/hooks/useLineOverflow";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import type { UserProfile } from "@/features/userProfile/records";

type Props = {
  userProfile: UserProfile;
  isMyProfile: boolean;
  isFollowPending: boolean;
  isGiving: boolean;
  onPressEditProfile: () => void;
  onPressDonate: () => void;
  onPressFollowButton: () => void;
};

/** The buttons of a profile: follow and gift, or edit on the user's own profile. */
export function UserProfileStats({
  userProfile: { isFollowing },
  isMyProfile,
  isFollowPending,
  isGiving,
  onPressEditProfile,
  onPressDonate,
  onPressFollowButton,
}: Props) {
  // On the user's own profile the follow state and both pending flags play no part.
  if (isMyProfile)
    return <Button fullWidth variant="secondary" label="프로필 수정" onPress={onPressEditProfile} />;
  // Each button has its own loading flag, so a pending follow does not make the gift button look
  // busy. Equal flex splits the row in half.
  return (
    <HStack gap={8}>
      <Button
        flex={1}
        variant={isFollowing ? "outline" : "primary"}
        label={isFollowing ? "팔로잉" : "팔로우"}
        loading={isFollowPending}
        onPress={onPressFollowButton}
      />
      <Button
        flex={1}
        variant="brandOpacity"
        label="페빗 선물"
        LeftElement={<PebbitIcon width={16} height={16} />}
        loading={isGiving}
        onPress={onPressDonate}
      />
    </HStack>
  );
}

/**
 * Used both for measuring the overflow and for cutting the text. The two must agree, or the expand
 * button could appear on text that already fits.
 */
const MAX_LINES = 2;

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderRadius: 8 },
  more: { position: "absolute", right: 12, bottom: 12 },
});

/** The introduction, collapsed to two lines. */
export function UserProfileBio({ userProfile: { introduction } }: { userProfile: UserProfile }) {
  const { colors } = useColors();
  // Only ever set to true here; a remount is what collapses the box again.
  const [isExpanded, setExpanded] = useState(false);
  const { isOverflow, textProps } = useLineOverflow(MAX_LINES);
  // Stands after the hooks so that their order holds when an introduction is added or removed. An
  // empty text draws no box at all.
  if (!introduction) return null;
  // A five-line text overflows, so it starts cut to two lines with the button over its end.
  // Pressing sets isExpanded, which lifts the limit and removes the button. A one-line text never
  // gets either.
  const isCollapsed = isOverflow && !isExpanded;
  return (
    <VStack p={12} bgColor="card" style={[styles.box, { borderColor: colors.border }]}>
      <Typo
        size="sm"
        leading="paragraph"
        fontColor="lineGray1"
        numberOfLines={isCollapsed ? MAX_LINES : undefined}
        {...textProps}
      >
        {introduction}
      </Typo>
      {isCollapsed && (
        <Pressable
          accessibilityRole="button"
          hitSlop={12}
          style={styles.more}
          onPress={() => setExpanded(true)}
        >
          <VStack bgColor="card" pl={8}>
            <Typo size="sm" leading="paragraph" weight="semibold" fontColor="lineGray2">
              더보기
            </Typo>
          </VStack>
        </Pressable>
      )}
    </VStack>
  );
}
