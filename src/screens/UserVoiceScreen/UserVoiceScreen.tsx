/*
 * Collects feedback on one area of the app: an area, a satisfaction score and an optional text.
 * All three live as state in UserVoiceScreen and are set by the filter items, ScoreFaces and the
 * text field. The submit button stays disabled until an area and a score are chosen; submit then
 * logs an event and hands the answers to the mutation.
 */
import Angry from "lucide-react-native/icons/angry";
import Frown from "lucide-react-native/icons/frown";
import Laugh from "lucide-react-native/icons/laugh";
import Meh from "lucide-react-native/icons/meh";
import Smile from "lucide-react-native/icons/smile";
import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextField, TextFieldCounter } from "@/components/common/design/TextField";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { BottomButton } from "@/components/common/layouts/BottomButton";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { FilterItem } from "@/components/home/FilterList";
import { FEEDBACK_MAX_LENGTH, type UserVoice } from "@/features/userVoice/records";
import { usePostUserVoice } from "@/features/userVoice/usePostUserVoice";
import { Analytics } from "@/services/analytics/Analytics";

/**
 * The asterisk is nested in the title's own Typo, so it belongs to the same header.
 */
const RequiredTitle = ({ title }: { title: string }) => (
  <Typo weight="medium" fontColor="foreground" accessibilityRole="header">
    {title}
    <Typo weight="medium" fontColor="brandStroke">
      {" *"}
    </Typo>
  </Typo>
);

type Props = { score: number; onPressScore: (score: number) => void };

/** By score, from 1 to 5. */
const FACES = [
  { label: "매우 불만족", icon: <Angry /> },
  { label: "불만족", icon: <Frown /> },
  { label: "보통", icon: <Meh /> },
  { label: "만족", icon: <Smile /> },
  { label: "매우 만족", icon: <Laugh /> },
];

/**
 * Adds to the section padding of 20, so the faces start 52 from the edge of the scroll content.
 */
const faceStyles = StyleSheet.create({ faces: { marginHorizontal: 32 } });

/**
 * The score is the position in FACES plus one, so the order of that list sets the meaning of each
 * score: pressing the third face reports 3, and only the face whose index + 1 equals score is
 * checked and coloured. Reordering the list would change the scores that are sent.
 */
const ScoreFaces = ({ score, onPressScore }: Props) => (
  <HStack role="radiogroup" aria-label="만족도" justifyContent="space-between" style={faceStyles.faces}>
    {FACES.map(({ label, icon }, index) => (
      <ThemedIcon.Pressable
        key={label}
        role="radio"
        aria-label={label}
        aria-checked={score === index + 1}
        width={40}
        color={score === index + 1 ? "brand" : "lineGray3"}
        onPress={() => onPressScore(index + 1)}
      >
        {icon}
      </ThemedIcon.Pressable>
    ))}
  </HStack>
);

/**
 * Only the category is sent; the name isn't part of the request.
 */
type Area = { name: string; category: UserVoice["category"] };

/**
 * Categories serve as list keys, so each may appear only once.
 */
const AREAS: Area[] = [
  { name: "채팅", category: "chat" },
  { name: "작품 만들기", category: "character_builder" },
  { name: "탐색 (홈, 검색 등)", category: "navigation" },
  { name: "페빗 결제 및 지급", category: "mega_talk" },
  { name: "세이프티", category: "safety" },
  { name: "기타", category: "etc" },
];

const styles = StyleSheet.create({
  sections: { paddingHorizontal: 20, paddingVertical: 24, gap: 40 },
  areas: { flexWrap: "wrap" },
});

/** Feedback form for one area of the app. */
export default function UserVoiceScreen() {
  // Holds the chosen entry of AREAS itself, undefined until a choice is made.
  const [area, setArea] = useState<Area>();
  // 0 stands for no choice and keeps the button disabled, since real scores start at 1.
  const [satisfaction, setSatisfaction] = useState(0);
  const [feedback, setFeedback] = useState("");
  const { mutate, isPending } = usePostUserVoice();

  // Called by the button, which is disabled without an area and a score. The text isn't checked
  // here, so empty feedback can be sent.
  function submit() {
    if (!area) return;
    // The event carries the score but neither the area nor the text.
    Analytics.logEvent("click_user_voice_submit", {
      feature_name: "user",
      satisfaction,
      screen_name: "UserVoiceScreen",
      service_detail: "my_page",
    });
    mutate({ category: area.category, feedback, satisfaction });
  }

  return (
    <KeyboardScreenLayout
      isSaving={isPending}
      StickyBottomComponent={
        <BottomButton
          size="large"
          label="제출"
          disabled={!area || satisfaction === 0}
          loading={isPending}
          onPress={submit}
        />
      }
    >
      <TopNavigation back title="소리함" />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.sections}
      >
        <VStack gap={16}>
          <RequiredTitle title="어떤 기능에 대한 의견인가요?" />
          <HStack gap={8} style={styles.areas}>
            {AREAS.map((each, index) => (
              <FilterItem
                key={each.category}
                filter={each}
                index={index}
                currentFilter={area}
                onPressFilter={setArea}
              />
            ))}
          </HStack>
        </VStack>
        <VStack gap={16}>
          <RequiredTitle title="이 기능에 얼마나 만족하셨나요?" />
          <ScoreFaces score={satisfaction} onPressScore={setSatisfaction} />
        </VStack>
        <TextField
          label="추가로 전하고 싶은 의견이 있으신가요?"
          description="남겨주신 의견은 전부 세심하게 살펴볼게요"
          placeholder="의견을 작성해 주세요"
          value={feedback}
          onChangeText={setFeedback}
          maxLength={FEEDBACK_MAX_LENGTH}
          minHeight={120}
          bottomAdornment={<TextFieldCounter />}
        />
      </ScrollView>
    </KeyboardScreenLayout>
  );
}
