import { ScrollView, StyleSheet } from "react-native";
import type { ExampleScreenProps } from "@/components/common/design/examples/frame/createExampleScreen";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { Typo } from "@/components/common/design/Typo";
import { ThemeProvider } from "@/components/common/design/theme/ThemeProvider";
import { View } from "@/components/common/design/View";
import { SECTIONS } from "./cases";

const styles = StyleSheet.create({
  page: { padding: 16, paddingBottom: 80 },
  divider: { height: 1 },
});

const Inner = () => (
  <ScrollView contentContainerStyle={styles.page}>
    <Typo size="2xl" weight="bold" mb={8}>
      NavigationHeader
    </Typo>
    <Typo size="sm" fontColor="lineGray2" mb={16}>
      Figma 1Depth / 2Depth 헤더 케이스 검증
    </Typo>
    {SECTIONS.map(({ title, variant, cases }) => (
      <View key={title} gap={12}>
        <Typo role="heading" size="lg" weight="bold" mt={24}>
          {title}
        </Typo>
        {cases.map(({ caption, ...header }) => (
          <View key={caption} gap={4}>
            <Typo size="2xs" weight="medium" fontColor="lineGray2" mb={4}>
              {caption}
            </Typo>
            <NavigationHeader variant={variant} {...header} />
            <View bg="border" mv={4} style={styles.divider} />
          </View>
        ))}
      </View>
    ))}
  </ScrollView>
);

export const NavigationHeaderExampleScreen = ({ theme = "light" }: ExampleScreenProps) => (
  <ThemeProvider mode={theme}>
    <Inner />
  </ThemeProvider>
);
