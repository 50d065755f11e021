import { useFreshProfile } from "@/features/userProfile/useFreshProfile";
import { ProfileForm } from "./components/ProfileForm";

/** Always the own profile, whoever's address led here. */
export default function UserProfileEditScreen() {
  const userProfile = useFreshProfile();
  return userProfile && <ProfileForm key={userProfile._id} userProfile={userProfile} />;
}
