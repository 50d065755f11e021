import dayjs from "dayjs";
import { useState } from "react";
import { useToast } from "@/components/common/popups/useToast";
import { useRefetchHomeData } from "@/features/content/refreshHomeData";
import { usePatchProfile, useUserProfileStore } from "@/features/userProfile/myProfile";
import type { UserProfile } from "@/features/userProfile/records";
import { getBirth } from "@/lib/dates/getBirth";

type Gender = NonNullable<UserProfile["gender"]>;
type Edit = { gender?: Gender; birthDate?: string };

/** Dayjs reads a plain date as a day of this place; `Date` would take it for one in Greenwich. */
const toDay = (birth?: string) => (birth && dayjs(birth).isValid() ? dayjs(birth).format("YYYY-MM-DD") : "");

/** Gender and birth date as the profile has them, until something else is chosen. */
export function useMyInfoForm() {
  const profile = useUserProfileStore(({ userProfile }) => userProfile);
  const { refreshHomeData } = useRefetchHomeData();
  const toast = useToast();
  // The profile is also loaded anew for other reasons: what was chosen outlives that.
  const [edit, setEdit] = useState<Edit>({});
  const change = (next: Edit) => setEdit((old) => ({ ...old, ...next }));

  const savedBirthDate = toDay(profile?.birth);
  const gender = edit.gender ?? profile?.gender ?? "none";
  const birthDate = edit.birthDate ?? savedBirthDate;

  const { mutate, isPending } = usePatchProfile({
    onSuccess() {
      toast({ title: "변경 사항이 저장되었어요" });
      void refreshHomeData();
    },
  });

  return {
    gender,
    /** "2001-01-09", or empty while there is none. */
    birthDate,
    isLoading: profile === null,
    isSaving: isPending,
    isSaveDisabled: !profile || (gender === profile.gender && birthDate === savedBirthDate),
    onPressMale: () => change({ gender: "m" }),
    onPressFemale: () => change({ gender: "f" }),
    onConfirmDate: (day: string) => change({ birthDate: day }),
    onPressSave() {
      if (!profile) return;
      const birth = birthDate ? { birth: getBirth(birthDate) } : {};
      mutate({ profileId: profile._id, params: { gender, ...birth } });
    },
  };
}
