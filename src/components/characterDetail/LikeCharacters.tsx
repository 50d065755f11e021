/*
 * Draws a title over a sideways strip of round portraits, each with a one-line name. The items
 * come ready from the parent and have no press handler.
 */
import { StyleSheet, View } from "react-native";
import { FlatList } from "react-native-gesture-handler";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import type { Character } from "@/features/content/records";

/**
 * Serves as item width, image width and image height alike. Half of it is the corner radius, 76 /
 * 2 = 38, which turns the square into a circle, so change the size here and nowhere else.
 */
const SIDE = 76;

/**
 * The side padding sits on the title and on the strip's content, not on the column, so portraits
 * can scroll out to the column's edges.
 */
const styles = StyleSheet.create({
  column: { gap: 16 },
  title: { paddingHorizontal: 20 },
  strip: { gap: 8, paddingHorizontal: 20 },
  item: { width: SIDE, alignItems: "center", gap: 8 },
});

/** Characters that resemble the one on the page. */
export const LikeCharacters = ({ data }: { data: Pick<Character, "_id" | "name" | "profileImage">[] }) => (
  <View style={styles.column}>
    <Typo size="lg" weight="semibold" role="heading" style={styles.title}>
      이 캐릭터와 비슷해요
    </Typo>
    <FlatList
      horizontal
      data={data}
      keyExtractor={({ _id }) => _id}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
      renderItem={({ item }) => (
        <View style={styles.item}>
          <Image uri={item.profileImage?.w200} width={SIDE} height={SIDE} borderRadius={SIDE / 2} />
          <Typo size="xs" weight="medium" fontColor="lineGray1" numberOfLines={1}>
            {item.name}
          </Typo>
        </View>
      )}
    />
  </View>
);
