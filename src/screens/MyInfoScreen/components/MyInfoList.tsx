/*
 * Draws the form for personal details: a read-only email, a choice of gender, a birth date, a link
 * to account deletion and a save button. It holds no state, so each value comes from the props and
 * each change goes back through a callback. The save button stands outside the scroll view and
 * therefore stays in place while the fields scroll.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Divider } from "@/components/common/design/Divider";
import { Input } from "@/components/common/design/Input";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { BottomButton } from "@/components/common/layouts/BottomButton";
import { BirthDateField } from "@/components/profile/BirthDateField";
import { GenderButton } from "@/components/profile/GenderButton";

type Props = {
  email: string;
  gender: string;
  /**
   * Passed unchanged to the date field; onConfirmDate receives the newly chosen day.
   */
  birthDate: string;
  /**
   * Locks the gender buttons and is passed on to the date field, while isSaving affects only the
   * save button.
   */
  isLoading: boolean;
  isSaving: boolean;
  isSaveDisabled: boolean;
  onPressMale: () => void;
  onPressFemale: () => void;
  onConfirmDate: (day: string) => void;
  onPressDeleteUser: () => void;
  onPressSave: () => void;
};

/**
 * Growing lets short content fill the scroll view, and aligning to the start keeps the withdrawal
 * link from stretching across the full width.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  withdrawal: { height: 40, justifyContent: "center", alignSelf: "flex-start" },
});

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <VStack gap={8}>
    <Typo size="sm" weight="semibold" accessibilityRole="header">
      {title}
    </Typo>
    {children}
  </VStack>
);

/**
 * The buttons form a radio group in which at most one is chosen, as gender is compared with "m"
 * for one and "f" for the other.
 */
export const MyInfoList = ({ email, gender, birthDate, isLoading, isSaving, ...props }: Props) => (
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
