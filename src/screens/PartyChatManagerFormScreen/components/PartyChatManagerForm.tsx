/*
 * Lays out the form for a new party: a picture preview, room settings, profile texts and a create
 * button pinned below them. All values come from one usePartyChatManagerForm call; the fields
 * report partial changes back to it and get the merged result on the next render. The button stays
 * disabled until that hook finds the form complete, while the scrolling part appears only once
 * chat models have loaded.
 */
import X from "lucide-react-native/icons/x";
import { ScrollView, StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { hitSlop } from "@/components/common/layouts/layout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ImageUploadField } from "@/components/partyChat/form/ImageUploadField";
import { PartyProfileFields } from "@/components/partyChat/form/PartyProfileFields";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { RoomFields } from "./RoomFields";
import { usePartyChatManagerForm } from "./usePartyChatManagerForm";

/**
 * The gap also separates the controls of RoomFields, which returns a fragment, so its children are
 * laid out directly in this container.
 */
const styles = StyleSheet.create({
  fields: { paddingHorizontal: 20, paddingVertical: 20, gap: 28 },
});

/**
 * Takes the heading role so that screen readers can jump between the two sections.
 */
const Caption = ({ children }: { children: string }) => (
  <Typo size="lg" weight="semibold" role="heading">
    {children}
  </Typo>
);

/**
 * The preview shows placeholders for empty texts, but these never reach the form state: an empty
 * nickname shows as "이름" and still keeps the button disabled.
 */
export function PartyChatManagerForm() {
  const navigation = useRootNavigation();
  // Call this once and hand its parts down; a second call would hold separate state, and edits
  // made there would not reach submit.
  const form = usePartyChatManagerForm();
  const { room, texts, picture } = form;
  return (
    <KeyboardScreenLayout
      StickyBottomComponent={
        <VStack ph={20} pv={12}>
          <Button
            fullWidth
            variant="brand"
            label="파티챗 만들기"
            disabled={!form.isComplete}
            loading={form.isCreating}
            onPress={form.submit}
          />
        </VStack>
      }
    >
      <TopNavigation
        back
        title="파티챗"
        RightElement={
          <ThemedIcon.Pressable
            width={24}
            hitSlop={hitSlop.small}
            accessibilityRole="button"
            accessibilityLabel="닫기"
            onPress={navigation.goBack}
          >
            <X />
          </ThemedIcon.Pressable>
        }
      />
      {form.isReady && (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.fields}
        >
          <ImageUploadField
            {...picture}
            title={room.title || "방 제목을 입력해 주세요"}
            nickname={texts.nickname || "이름"}
            description={texts.description || "한 줄 소개"}
            chatModelId={room.chatModel?._id}
          />
          <Caption>채팅방 설정</Caption>
          <RoomFields room={room} models={form.models} onChange={form.changeRoom} />
          <Caption>프로필 설정</Caption>
          <PartyProfileFields texts={texts} onChange={form.changeTexts} />
        </ScrollView>
      )}
    </KeyboardScreenLayout>
  );
}
