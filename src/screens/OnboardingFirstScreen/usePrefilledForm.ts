/*
 * Fills the onboarding store from the signed-in account and returns it as the form's state. One
 * effect copies the personal data a single time, guarded by a flag in the store; the other
 * supplies a picture for as long as the default one is in place.
 */
import dayjs from "dayjs";
import { useEffect } from "react";
import { useGetRandomProfileImage } from "@/features/onboarding/queries";
import { useOnboardingStore } from "@/features/onboarding/useOnboardingStore";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";
import { DEFAULT_CHARACTER_IMAGE_URL } from "@/services/links/images";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

const GENDERS: Record<string, "f" | "m"> = { female: "f", male: "m" };

/** Begins with what the account tells, once: whatever somebody has answered stays. */
export function usePrefilledForm() {
  const currentUser = useCurrentUserStore((store) => store.currentUser);
  const userProfile = useUserProfileStore((store) => store.userProfile);
  const { state, setState } = useOnboardingStore();
  const randomImage = useGetRandomProfileImage();

  const { isPrefilled } = state;
  useEffect(() => {
    if (!currentUser || isPrefilled) return;
    const { birth, defaultName, name = "", gender } = currentUser;
    // A missing birth date must become "" here, because dayjs(undefined) is the current day and
    // would pass isValid.
    const birthDate = dayjs(birth ?? "").startOf("day");
    const chatNickname = (defaultName || name).replace(/\s/g, "");
    // Keys without a value are left out rather than set to undefined, so existing answers survive.
    // An unlisted gender turns into "none".
    setState({
      isPrefilled: true,
      ...(birthDate.isValid() && { date: birthDate.toDate() }),
      ...(chatNickname && { chatNickname }),
      ...(gender && { gender: GENDERS[gender] ?? "none" }),
    });
  }, [currentUser, isPrefilled, setState]);

  const hasPicture = state.profileImageUrl !== DEFAULT_CHARACTER_IMAGE_URL;
  const picture = userProfile?.profileImage?.w600 ?? randomImage;
  useEffect(() => {
    if (!hasPicture && picture) setState({ profileImageUrl: picture });
  }, [hasPicture, picture, setState]);

  return { state, setState };
}
