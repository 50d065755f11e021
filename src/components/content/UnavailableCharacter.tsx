/*
 * Shows the cover, name and description of a work that can't be used, with one button fixed below
 * the scrolling part. The work's status and adult mark decide that button: either it leads to the
 * settings or it is disabled. Without a work nothing is drawn.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { Typo } from "@/components/common/design/Typo";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { MAX_MOBILE_SCREEN_WIDTH } from "@/components/common/layouts/measures";
import type { ImageSet } from "@/lib/ImageSet";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { CharacterImage } from "./CharacterImage";

type Props = {
  character?: {
    name: string;
    description?: string;
    profileImage?: ImageSet;
    isLiked: boolean;
    likeCount: number;
    /**
     * Only "blocked" and "deleted" are told apart here; any other value is treated alike.
     */
    status: string;
    isAdult?: boolean;
    isOriginal?: boolean;
  };
};

/**
 * Used as the cover width once the frame is wider than the mobile limit; up to and including that
 * limit the cover spans the whole frame.
 */
const MAX_COVER_WIDTH = 375;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  texts: { gap: 12, paddingHorizontal: 20, paddingVertical: 24 },
  bar: { padding: 20 },
});

/** Shown instead of blocked, deleted, private and, without verification, adult works. */
export function UnavailableCharacter({ character }: Props) {
  // Both hooks run before the return for a missing work, because React requires the same hooks in
  // the same order on each render.
  const { width } = useWindowFrame();
  const navigation = useRootNavigation();
  if (!character) return null;
  const { name, description, profileImage, status, isAdult } = character;
  // Settings can only help with an adult work that still exists and isn't blocked. An adult work
  // with status "deleted" gets the disabled button, and so does any work not marked adult.
  const canBeOpened = isAdult && status !== "blocked" && status !== "deleted";
  // A description of blanks alone is left out, so it adds no empty line and gap under the name.
  // The button bar lies outside the scroll view and stays visible with long texts.
  return (
    <View style={styles.fill}>
      <ScrollView style={styles.fill}>
        <CharacterImage
          uri={profileImage?.w600}
          imageLength={width > MAX_MOBILE_SCREEN_WIDTH ? MAX_COVER_WIDTH : width}
          isLiked={character.isLiked}
          likeCount={character.likeCount}
          isOriginal={character.isOriginal}
        />
        <View style={styles.texts}>
          <Typo size="xl" leading="none" weight="semibold" role="heading">
            {name}
          </Typo>
          {description?.trim() ? (
            <Typo size="md" leading="paragraph" weight="medium">
              {description.trim()}
            </Typo>
          ) : null}
        </View>
      </ScrollView>
      <View style={styles.bar}>
        {canBeOpened ? (
          <Button
            label="설정 변경하기"
            size="large"
            fullWidth
            variant="secondary"
            onPress={() => navigation.push("PersonalizedSettingsScreen")}
          />
        ) : (
          <Button label="대화 나누기" size="large" fullWidth disabled />
        )}
      </View>
    </View>
  );
}
