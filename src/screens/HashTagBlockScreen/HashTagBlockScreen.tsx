/*
 * Lets the user collect hashtags and block them all in one request. useHashTagEntry holds the list
 * and the text being typed: submitting the field turns the text into a chip, and the chip's X
 * takes it out again. The bottom button logs the list and posts it through usePostBlockHashTag,
 * which on success refreshes the cached block list, goes back and shows a toast. After a failure
 * the screen stays open with its tags, so that the user can submit them again.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import X from "lucide-react-native/icons/x";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useTypographyStyle } from "@/components/common/design/hooks/useTypographyStyle";
import { HStack } from "@/components/common/design/stacks/HStack";
import { TextInput } from "@/components/common/design/TextInput";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { BottomButton } from "@/components/common/layouts/BottomButton";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useToast } from "@/components/common/popups/useToast";
import { postBlockHashTag } from "@/features/blocks/blocks";
import { Analytics } from "@/services/analytics/Analytics";
import { getErrorUserMessage } from "@/services/http/errors";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/**
 * The toast in enter and the help text on the screen spell out the same 10, so change all three
 * together.
 */
const MAX_HASHTAGS = 10;

/** Entered hashtags, and the text that is being typed. */
function useHashTagEntry() {
  const [content, setContent] = useState<string[]>([]);
  const [text, setText] = useState("");
  const toast = useToast();
  return {
    content,
    text,
    setText,
    // A refused tag stays in the field for editing. With "cat" in the list, " cat " is trimmed and
    // refused as a duplicate; with ten tags, a new one gets the limit toast. The blank check comes
    // last, so a blank entry is ignored silently only while there is still room.
    enter() {
      const tag = text.trim();
      if (content.includes(tag)) return toast({ title: "이미 등록된 해시태그입니다" });
      if (content.length >= MAX_HASHTAGS) return toast({ title: "등록은 한 번에 10개까지 가능해요" });
      if (!tag) return;
      // Builds a new array, because React compares state by reference and wouldn't render again
      // for one changed in place.
      setContent([...content, tag]);
      setText("");
    },
    // enter keeps the list free of duplicates, so filtering by value drops exactly one tag.
    remove: (tag: string) => setContent(content.filter((each) => each !== tag)),
  };
}

function usePostBlockHashTag() {
  const queryClient = useQueryClient();
  const navigation = useRootNavigation();
  const toast = useToast();
  return useMutation({
    mutationFn: postBlockHashTag,
    async onSuccess() {
      // Matches cached queries whose key starts with these two parts. Awaiting it delays the
      // return until the active ones have refetched, and the mutation stays pending until then,
      // which keeps the button loading.
      await queryClient.invalidateQueries({ queryKey: ["getBlockList", "tag"] });
      navigation.goBack();
      toast({ title: "해시태그를 차단했어요" });
    },
    // An empty message also falls back to the fixed text, which ?? would not do.
    onError: (error) => toast({ title: getErrorUserMessage(error) || "차단에 실패했어요" }),
  });
}

/**
 * The # is added for display only: entering "cat" shows #cat, but "cat" is what is stored and
 * posted.
 */
const TagChip = ({ tag, onRemove }: { tag: string; onRemove: () => void }) => (
  <HStack height={32} ph={12} gap={4} borderRadius={16} bgColor="accent" alignItems="center">
    <Typo size="sm" weight="medium">{`#${tag}`}</Typo>
    <ThemedIcon.Pressable
      accessibilityRole="button"
      accessibilityLabel={`${tag} 지우기`}
      hitSlop={8}
      width={16}
      color="lineGray1"
      onPress={onRemove}
    >
      <X />
    </ThemedIcon.Pressable>
  </HStack>
);

/**
 * Limits the raw text, before enter trims it, so surrounding spaces count too. The counter under
 * the box shows the same raw length: "cat " reads 4/10.
 */
const MAX_HASHTAG_LENGTH = 10;

const styles = StyleSheet.create({
  fields: { padding: 20, gap: 12 },
  box: { borderWidth: 1, borderRadius: 8, padding: 12, gap: 12 },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  input: { minHeight: 24, padding: 0 },
});

export default function HashTagBlockScreen() {
  const { colors } = useColors();
  const typography = useTypographyStyle({ size: "base", weight: "medium", fontColor: "primary" });
  const { content, text, setText, enter, remove } = useHashTagEntry();
  const { mutate: blockHashTags, isPending } = usePostBlockHashTag();

  function submit() {
    // Logged at the press, before the outcome of the request is known.
    Analytics.logEvent("click_blockcenter_hashtag_block_btn", {
      content,
      feature_name: "",
      screen_name: "HashTagBlockScreen",
      service_detail: "my_character",
    });
    // The button is disabled while the list is empty, so at least one tag is sent. Text still in
    // the field isn't part of the request.
    blockHashTags({ tags: content });
  }

  return (
    <KeyboardScreenLayout
      isSaving={isPending}
      StickyBottomComponent={
        <BottomButton
          size="large"
          label="등록"
          disabled={content.length === 0}
          loading={isPending}
          onPress={submit}
        />
      }
    >
      <TopNavigation back title="차단할 해시태그 등록" />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        <Typo weight="medium" accessibilityRole="header">
          해시태그
        </Typo>
        <Typo size="sm" leading="paragraph" fontColor="mutedForeground">
          {"차단하고 싶은 해시태그를 입력해 주세요. (최대 10개)\n단어 입력 후 엔터를 눌러주세요."}
        </Typo>
        <View style={[styles.box, { borderColor: colors.border }]}>
          {content.length > 0 && (
            <View style={styles.chips}>
              {content.map((tag) => (
                <TagChip key={tag} tag={tag} onRemove={() => remove(tag)} />
              ))}
            </View>
          )}
          <TextInput
            accessibilityLabel="해시태그"
            placeholder="단어 입력 후 엔터"
            placeholderTextColor={colors.mutedForeground}
            value={text}
            maxLength={MAX_HASHTAG_LENGTH}
            returnKeyType="done"
            blurOnSubmit={false}
            style={[typography, styles.input]}
            onChangeText={setText}
            onSubmitEditing={enter}
          />
        </View>
        <HStack justifyContent="flex-end">
          <Typo
            size="xs"
            weight="semibold"
            fontColor="mutedForeground"
          >{`${text.length}/${MAX_HASHTAG_LENGTH}`}</Typo>
        </HStack>
      </ScrollView>
    </KeyboardScreenLayout>
  );
}
