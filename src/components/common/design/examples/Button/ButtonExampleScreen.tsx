/*
 * Lays out buttons as a full grid of variant, state and size. ButtonExampleContent maps the
 * variants to VariantSection, which loops over the states and, inside each, over the sizes. That
 * makes 3 × 3 = 9 buttons a section and 6 × 9 = 54 on the screen, so one more entry in a table
 * adds a whole slice of the grid.
 */
import ArrowRight from "lucide-react-native/icons/arrow-right";
import Heart from "lucide-react-native/icons/heart";
import { StyleSheet, View } from "react-native";
import { Button, type ButtonProps } from "@/components/common/design/Button";
import {
  createExampleScreen,
  type ExampleContentProps,
  ExampleScroll,
} from "@/components/common/design/examples/frame/createExampleScreen";
import { Caption, SectionTitle } from "@/components/common/design/examples/frame/parts";
import { Typo } from "@/components/common/design/Typo";

const VARIANTS = ["primary", "secondary", "outline", "brand", "brandOpacity", "plain"] as const;
/**
 * The keys are the captions on screen, the values the props spread into Button. Each entry sets
 * both flags, so a state never depends on Button's defaults.
 */
const STATES: Record<string, ButtonProps> = {
  Enabled: { loading: false, disabled: false },
  Loading: { loading: true, disabled: false },
  Disabled: { loading: false, disabled: true },
};
/**
 * Maps the caption to the size prop; "as const" keeps the values as literals that Button's size
 * type can accept.
 */
const SIZES = { Small: "small", Default: "default", Large: "large" } as const;

const styles = StyleSheet.create({
  section: { marginBottom: 32 },
  state: { gap: 8, marginBottom: 16 },
  row: { flexDirection: "row", flexWrap: "wrap", gap: 12 },
  cell: { alignItems: "flex-start", gap: 4 },
});

/**
 * One shared handler that does nothing, so the samples get an onPress without any effect.
 */
const nothing = () => {};

/**
 * The state props are spread last on Button, so a field added to a STATES entry, such as a label,
 * would replace the one written here.
 */
const VariantSection = ({ variant, isDark }: { variant: (typeof VARIANTS)[number]; isDark: boolean }) => (
  <View style={styles.section}>
    <SectionTitle title={variant} isDark={isDark} />
    {Object.entries(STATES).map(([state, props]) => (
      <View key={state} style={styles.state}>
        <Caption isDark={isDark}>{state}</Caption>
        <View style={styles.row}>
          {Object.entries(SIZES).map(([caption, size]) => (
            <View key={size} style={styles.cell}>
              <Typo size="xs" fontColor="lineGray3">
                {caption}
              </Typo>
              <Button
                label="Label"
                variant={variant}
                size={size}
                leftIcon={Heart}
                rightIcon={ArrowRight}
                onPress={nothing}
                {...props}
              />
            </View>
          ))}
        </View>
      </View>
    ))}
  </View>
);

const ButtonExampleContent = (props: ExampleContentProps) => (
  <ExampleScroll {...props}>
    {VARIANTS.map((variant) => (
      <VariantSection key={variant} variant={variant} isDark={props.isDark} />
    ))}
  </ExampleScroll>
);

export const ButtonExampleScreen = createExampleScreen(ButtonExampleContent);
