/*
 * Draws one person in a follow list, with an area that opens the profile and a button that follows
 * or unfollows. The row owns its following flag, which starts from the parent's value. After that
 * a refetched list, a change in the cached profile or the callback of the row's own mutation can
 * replace it.
 */
import { useQuery } from "@tanstack/react-query";
import { useRef, useState } from "react";
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { CertifiedCreatorIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { useDeleteFollowUser, usePostFollowUser } from "@/components/profile/useFollowMutation";
import { userProfileQueryKeys } from "@/features/userProfile/queries";
import type { FollowEntry } from "@/features/userProfile/records";
import { useUserProfileNavigation } from "@/features/userProfile/useUserProfileNavigation";

type FollowButtonProps = { nickname: string; isFollowing: boolean; isPending: boolean; onPress: () => void };

const followButtonStyles = StyleSheet.create({
  button: { height: 28, paddingHorizontal: 12, borderRadius: 6, justifyContent: "center" },
});

/**
 * isPending only marks the button as busy; presses still reach onPress, so the caller has to stop
 * repeats. The nickname in the accessibility label tells apart buttons that otherwise read the
 * same in each row. With hitSlop the touch height is 28 + 10 + 10 = 48.
 */
function FollowButton({ nickname, isFollowing, isPending, onPress }: FollowButtonProps) {
  const { colors } = useColors();
  // The label names the current state, not what a press will do.
  const label = isFollowing ? "팔로잉" : "팔로우";
  return (
    <Pressable
      pressedEffect
      accessibilityRole="button"
      accessibilityLabel={`${nickname} ${label}`}
      aria-busy={isPending}
      hitSlop={10}
      style={[followButtonStyles.button, { backgroundColor: isFollowing ? colors.accent : colors.primary }]}
      onPress={onPress}
    >
      <Typo size="sm" leading="none" weight="medium" fontColor={isFollowing ? "primary" : "card"}>
        {label}
      </Typo>
    </Pressable>
  );
}

type FollowListItemProps = { item: FollowEntry; initialFollowing: boolean };

/**
 * Half of this is used as the corner radius, 52 / 2 = 26, which makes the picture a circle.
 */
const IMAGE_SIZE = 52;

/**
 * The name may shrink, so a long nickname is cut to one line and leaves room for the creator
 * badge.
 */
const followListItemStyles = StyleSheet.create({
  variables: { flex: 1, flexDirection: "row", alignItems: "center", gap: 12 },
  name: { flexShrink: 1 },
});

export function FollowListItem({ item: { profile }, initialFollowing }: FollowListItemProps) {
  const openUserProfile = useUserProfileNavigation();
  const follow = usePostFollowUser({ position: "follow_list" });
  const unfollow = useDeleteFollowUser({ position: "follow_list" });
  // Locks toggleFollow until its request settles. It is a ref because the new value must be
  // visible at once; the isPending flags of the mutations change only with a render.
  const isPending = useRef(false);
  const { _id: profileId, zorliUid, userId, nickname, introduction, profileImage } = profile;
  // Set when the user follows or unfollows on the profile screen above this list.
  const { data } = useQuery({ ...userProfileQueryKeys.getProfile({ zorliUid }), enabled: false });
  // The disabled query does not fetch by itself but still follows the cache entry, so this is
  // undefined until something else has loaded that profile.
  const profileFollowing = data?.isFollowing;
  // The last seen inputs are stored beside the flag so that a render can tell when one has
  // changed. A profile value already cached at mount is only recorded: with initialFollowing true
  // and a cached false, the row starts as true.
  const [state, setState] = useState({ initialFollowing, profileFollowing, following: initialFollowing });
  // The list was refetched.
  if (state.initialFollowing !== initialFollowing)
    setState({ initialFollowing, profileFollowing, following: initialFollowing });
  else if (state.profileFollowing !== profileFollowing)
    setState({ initialFollowing, profileFollowing, following: profileFollowing ?? state.following });
  // Setting state during render makes React run the component again before it draws the children,
  // so an outdated flag is not shown. Each branch stores the new inputs, which makes the next
  // comparison equal and ends the loop. If both inputs change together, the list wins. If the
  // cached profile disappears, the ?? keeps the current flag.
  const { following } = state;

  async function toggleFollow() {
    // A second tap can come before the next render.
    if (isPending.current) return;
    isPending.current = true;
    // Uses the flag as it was at the tap, so calling this twice sets the same value instead of
    // flipping back. Spreading the latest state keeps inputs that were recorded while the request
    // ran.
    const callback = () => setState((latest) => ({ ...latest, following: !following }));
    const variables = { profileId, zorliUid, userId, callback };
    await (following
      ? unfollow.mutateAsync(variables)
      : follow.mutateAsync({ ...variables, userProfile: profile })
    )
      // The mutation shows the error.
      .catch(() => undefined);
    // Also reached after a failure, because the rejection is swallowed above. Otherwise one failed
    // request would leave the button dead until the row is mounted again.
    isPending.current = false;
  }

  // The profile area and the button are siblings, so pressing the button does not open the
  // profile.
  return (
    <HStack ph={20} pv={12} gap={12} alignItems="center" testID="follow">
      <Pressable
        pressedEffect
        accessibilityRole="button"
        style={followListItemStyles.variables}
        onPress={() => openUserProfile({ zorliUid, isWithdrawn: false })}
      >
        <VStack borderRadius={IMAGE_SIZE / 2} bgColor="accent">
          <Image
            uri={profileImage?.w600}
            width={IMAGE_SIZE}
            height={IMAGE_SIZE}
            borderRadius={IMAGE_SIZE / 2}
            borderWidth={1}
          />
        </VStack>
        <VStack flex={1} gap={6}>
          <HStack gap={4} alignItems="center">
            <Typo
              size="base"
              leading="none"
              weight="semibold"
              numberOfLines={1}
              style={followListItemStyles.name}
            >
              {nickname}
            </Typo>
            {profile.isCertifiedCreator && (
              <ThemedIcon color="brandStroke" width={20}>
                <CertifiedCreatorIcon />
              </ThemedIcon>
            )}
          </HStack>
          {introduction ? (
            <Typo size="sm" leading="paragraph" weight="medium" fontColor="lineGray1" numberOfLines={1}>
              {introduction}
            </Typo>
          ) : null}
        </VStack>
      </Pressable>
      <FollowButton
        nickname={nickname}
        isFollowing={following}
        isPending={follow.isPending || unfollow.isPending}
        onPress={() => void toggleFollow()}
      />
    </HStack>
  );
}
