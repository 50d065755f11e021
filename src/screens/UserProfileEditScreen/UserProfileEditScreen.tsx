import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { ProfileForm } from "./components/ProfileForm";

/** Always the own profile, whoever's address led here. */
export default function UserProfileEditScreen() {
  const userProfile = useUserProfileStore((state) => state.userProfile);
  return userProfile && <ProfileForm key={userProfile._id} userProfile={userProfile} />;
}
