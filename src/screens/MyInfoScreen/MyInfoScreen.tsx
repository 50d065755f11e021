/*
 * Lets users view their account email and change their gender and birth date. The form hook lays
 * unsaved edits over the stored profile and hands values and handlers to the list, which only
 * draws them. Saving sends the combined values as a profile patch, then shows a toast and
 * refreshes the home data. The screen itself adds the email, the analytics events and the way to
 * account deletion.
 */
import dayjs from "dayjs";
import { type ReactNode, useEffect, useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Divider } from "@/components/common/design/Divider";
import { Input } from "@/components/common/design/Input";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { BottomButton } from "@/components/common/layouts/BottomButton";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { useToast } from "@/components/common/popups/useToast";
import { BirthDateField, GenderButton } from "@/components/profile/PersonalFields";
import { useRefetchHomeData } from "@/features/content/refreshHomeData";
import { usePatchProfile, useUserProfileStore } from "@/features/userProfile/myProfile";
import type { UserProfile } from "@/features/userProfile/records";
import { getBirth } from "@/lib/dates";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

type Gender = NonNullable<UserProfile["gender"]>;
/**
 * A missing field means that it hasn't been touched, so the profile's value shows through.
 */
type Edit = { gender?: Gender; birthDate?: string };

/** `dayjs` parses a date without a time in the local time zone, `Date` in UTC. */
const toDay = (birth?: string) => (birth && dayjs(birth).isValid() ? dayjs(birth).format("YYYY-MM-DD") : "");

/** Gender and birth date from the profile, with the user's unsaved changes. */
function useMyInfoForm() {
  const profile = useUserProfileStore(({ userProfile }) => userProfile);
  const { refreshHomeData } = useRefetchHomeData();
  const toast = useToast();
  // Separate from the profile, as that may be refetched while editing.
  const [edit, setEdit] = useState<Edit>({});
  // Merges into the latest state, so choosing "m" and then a date keeps both; a plain replacement
  // would drop the gender.
  const change = (next: Edit) => setEdit((old) => ({ ...old, ...next }));

  // Brought into the same form as an edited day, so that the two can be compared as strings; a
  // missing or invalid birth becomes empty.
  const savedBirthDate = toDay(profile?.birth);
  // The fallback "none" matches neither button, so neither appears chosen.
  const gender = edit.gender ?? profile?.gender ?? "none";
  const birthDate = edit.birthDate ?? savedBirthDate;

  const { mutate, isPending } = usePatchProfile({
    onSuccess() {
      toast({ title: "변경 사항이 저장되었어요" });
      void refreshHomeData();
    },
  });

  // Saving is enabled by comparing values, not by whether an edit exists: with "m" stored,
  // pressing female and then male disables the button again.
  return {
    gender,
    /** "2001-01-09" or empty. */
    birthDate,
    isLoading: profile === null,
    isSaving: isPending,
    isSaveDisabled: !profile || (gender === profile.gender && birthDate === savedBirthDate),
    onPressMale: () => change({ gender: "m" }),
    onPressFemale: () => change({ gender: "f" }),
    onConfirmDate: (day: string) => change({ birthDate: day }),
    onPressSave() {
      // Without a profile there is no id to patch.
      if (!profile) return;
      // An empty date leaves birth out of the request altogether, so the params hold the gender
      // alone.
      const birth = birthDate ? { birth: getBirth(birthDate) } : {};
      mutate({ profileId: profile._id, params: { gender, ...birth } });
    },
  };
}

/**
 * The form hook supplies all of these except the email and onPressDeleteUser, which the screen
 * adds.
 */
type Props = {
  email: string;
  gender: string;
  birthDate: string;
  isLoading: boolean;
  isSaving: boolean;
  isSaveDisabled: boolean;
  onPressMale: () => void;
  onPressFemale: () => void;
  onConfirmDate: (day: string) => void;
  onPressDeleteUser: () => void;
  onPressSave: () => void;
};

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  withdrawal: { height: 40, justifyContent: "center", alignSelf: "flex-start" },
});

/**
 * The title is marked as a header, so screen readers can move from section to section.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <VStack gap={8}>
    <Typo size="sm" weight="semibold" accessibilityRole="header">
      {title}
    </Typo>
    {children}
  </VStack>
);

/**
 * Gender is compared with "m" and "f" only, so any other value leaves both buttons unchosen. They
 * stay disabled until the profile is there.
 */
const MyInfoList = ({ email, gender, birthDate, isLoading, isSaving, ...props }: Props) => (
  <>
    <ScrollView contentContainerStyle={styles.page}>
      <VStack ph={20} pt={20} pb={28} gap={28}>
        <Section title="계정">
          <Input accessibilityLabel="계정" value={email} state="disabled" clearable={false} />
        </Section>
        <Section title="성별">
          <HStack role="radiogroup" aria-label="성별" gap={8}>
            <GenderButton
              label="남성"
              isChosen={gender === "m"}
              disabled={isLoading}
              onPress={props.onPressMale}
            />
            <GenderButton
              label="여성"
              isChosen={gender === "f"}
              disabled={isLoading}
              onPress={props.onPressFemale}
            />
          </HStack>
        </Section>
        <Section title="생년월일">
          <BirthDateField value={birthDate} isLoading={isLoading} onChange={props.onConfirmDate} />
        </Section>
      </VStack>
      <Divider />
      <VStack ph={20} pv={12}>
        <Pressable role="button" pressedEffect style={styles.withdrawal} onPress={props.onPressDeleteUser}>
          <Typo size="sm" weight="medium" fontColor="lineGray3">
            회원 탈퇴
          </Typo>
        </Pressable>
      </VStack>
    </ScrollView>
    <BottomButton
      size="large"
      label="저장"
      disabled={props.isSaveDisabled}
      loading={isSaving}
      onPress={props.onPressSave}
    />
  </>
);

/**
 * Shared by the page view and the withdrawal click, so both are filed under the same feature.
 */
const event = { feature_name: "my_profile", service_detail: "set" };

export default function MyInfoScreen() {
  const navigation = useRootNavigation();
  const email = useCurrentUserStore(({ currentUser }) => currentUser?.email ?? "");
  const form = useMyInfoForm();
  // The empty dependency list ties the event to mounting, not to each render. The void keeps the
  // effect from returning a value that React would take for a cleanup.
  useEffect(() => void Analytics.logEvent("view_my_profile_set_page", event), []);

  return (
    <ScreenLayout>
      <NavigationHeader variant="modal" title="내 정보" onBackPress={navigation.goBack} />
      <MyInfoList
        {...form}
        email={email}
        onPressDeleteUser={() => {
          // Logged before leaving; the deletion itself is left to the next screen.
          Analytics.logEvent("click_withdraw_btn", event);
          navigation.navigate("UnregisterScreen");
        }}
      />
    </ScreenLayout>
  );
}
