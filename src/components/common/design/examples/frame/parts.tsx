/*
 * Supplies the headings, captions, code boxes and dividers that are placed around examples. Each
 * coloured part takes `isDark` and looks up its own colours through `getFrameColors`, so no theme
 * context is read here. The small parts build the larger ones: `FieldBlock` and `LiveExample` put
 * a heading above their children and a note or code below, while `Sections` strings titled content
 * together. Nothing here holds state.
 */
import { Fragment, type ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { MONOSPACE } from "@/components/common/design/tokens/typography";

const LIGHT = {
  background: "#FFFFFF",
  title: "#171717",
  subTitle: "#404040",
  description: "#7A7A7D",
  divider: "#E5E5E5",
  code: { background: "#F5F5F5", border: "#E5E5E5", text: "#171717" },
  toggle: { background: "#F5F5F5", border: "#E5E5E5", text: "#171717" },
  dot: { backgroundColor: "#FFFFFF", borderWidth: 1, borderColor: "#D4D4D4" },
};

/**
 * The type of `LIGHT` forces both palettes to have the same keys, so the parts can read any colour
 * without checking the mode.
 */
const DARK: typeof LIGHT = {
  background: "#0A0A0A",
  title: "#FAFAFA",
  subTitle: "#E5E5E5",
  description: "#A3A3A3",
  divider: "#404040",
  code: { background: "#1A1A1A", border: "#333333", text: "#E5E5E5" },
  toggle: { background: "#262626", border: "#404040", text: "#FAFAFA" },
  dot: { backgroundColor: "#171717", borderWidth: 0, borderColor: "#171717" },
};

/** Fixed colours, independent of the design tokens. */
export const getFrameColors = (isDark: boolean) => (isDark ? DARK : LIGHT);

type CaptionProps = { children: ReactNode; isDark: boolean; weight?: "regular" | "medium" };

/**
 * Takes the description colour, the same one `SubSectionTitle` uses below its heading.
 */
export const Caption = ({ children, isDark, weight = "medium" }: CaptionProps) => (
  <Typo size="xs" weight={weight} style={{ color: getFrameColors(isDark).description }}>
    {children}
  </Typo>
);

type CodeBlockProps = {
  code: string;
  isDark: boolean;
  /** Smaller text for long samples. */
  isSmall?: boolean;
  /**
   * Padding on all four sides, 16 when left out.
   */
  inset?: number;
};

/**
 * `small` changes size and line height together, from 12/20 to 11/18, and keeps the font and the
 * box of the normal look.
 */
const codeBlockStyles = StyleSheet.create({
  box: { borderRadius: 8, borderWidth: 1, marginTop: 12 },
  text: { fontFamily: MONOSPACE, fontSize: 12, lineHeight: 20 },
  small: { fontSize: 11, lineHeight: 18 },
});

/**
 * Trimming lets callers write the sample as a template literal that starts and ends with a line
 * break, without blank lines in the box. It also strips the first line's indent, while later lines
 * keep theirs.
 */
export function CodeBlock({ code, isDark, isSmall, inset = 16 }: CodeBlockProps) {
  const { background, border, text } = getFrameColors(isDark).code;
  return (
    <View style={[codeBlockStyles.box, { padding: inset, backgroundColor: background, borderColor: border }]}>
      <Text selectable style={[codeBlockStyles.text, isSmall && codeBlockStyles.small, { color: text }]}>
        {code.trim()}
      </Text>
    </View>
  );
}

type DividerProps = { isDark: boolean; opacity?: number };

/**
 * Takes up 65 points of height: the line of 1 and a margin of 32 on either side.
 */
export const Divider = ({ isDark, opacity = 0.3 }: DividerProps) => (
  <View style={{ height: 1, marginVertical: 32, opacity, backgroundColor: getFrameColors(isDark).divider }} />
);

type SectionTitleProps = { title: string; isDark: boolean };

export const SectionTitle = ({ title, isDark }: SectionTitleProps) => (
  <Typo role="heading" size="lg" weight="bold" mb={16} style={{ color: getFrameColors(isDark).title }}>
    {title}
  </Typo>
);

type SubSectionTitleProps = { title: string; description?: string; isDark: boolean };

export function SubSectionTitle({ title, description, isDark }: SubSectionTitleProps) {
  const colors = getFrameColors(isDark);
  return (
    <View style={{ marginBottom: 12, gap: 4 }}>
      <Typo size="sm" weight="semibold" style={{ color: colors.subTitle }}>
        {title}
      </Typo>
      {description && (
        <Typo size="xs" weight="regular" style={{ color: colors.description }}>
          {description}
        </Typo>
      )}
    </View>
  );
}

const exampleRowStyles = StyleSheet.create({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    gap: 12,
    marginTop: 8,
    marginBottom: 16,
  },
});

/**
 * Wraps onto further lines when the children don't fit in one, with 12 between them in both
 * directions.
 */
export const ExampleRow = ({ children }: { children: ReactNode }) => (
  <View style={exampleRowStyles.row}>{children}</View>
);

/**
 * A `note` is tested against undefined, so an empty string still draws its caption. The gap of 12
 * above the note is added only if there are children to separate it from.
 */
type FieldBlockProps = { title: string; note?: string; isDark: boolean; children?: ReactNode };

/** A field with a heading and a note. */
export const FieldBlock = ({ title, note, isDark, children }: FieldBlockProps) => (
  <View style={{ marginBottom: 24 }}>
    <SubSectionTitle title={title} isDark={isDark} />
    {children}
    {note !== undefined && (
      <View style={children ? { marginTop: 12 } : undefined}>
        <Caption weight="regular" isDark={isDark}>
          {note}
        </Caption>
      </View>
    )}
  </View>
);

type LiveExampleProps = {
  title: string;
  description: string;
  code: string;
  isDark: boolean;
  /**
   * Passed on as `inset`; undefined lets `CodeBlock` fall back to its 16.
   */
  codeInset?: number;
  children: ReactNode;
};

/** An example with its heading and code. */
export const LiveExample = ({ title, description, code, isDark, codeInset, children }: LiveExampleProps) => (
  <View>
    <SubSectionTitle title={title} description={description} isDark={isDark} />
    {children}
    <CodeBlock isSmall code={code} isDark={isDark} inset={codeInset} />
  </View>
);

/**
 * The keys are both the titles and the React keys, so two sections can't share a title. They
 * appear in insertion order, except that keys such as "2" or "10" come first in rising order, as
 * in any object. Three sections get two dividers, and an empty record draws nothing.
 */
type SectionsProps = { sections: Record<string, ReactNode>; isDark: boolean; lineOpacity?: number };

/** Titled sections with dividers. */
export const Sections = ({ sections, isDark, lineOpacity }: SectionsProps) =>
  Object.entries(sections).map(([title, content], index) => (
    <Fragment key={title}>
      {index > 0 && <Divider isDark={isDark} opacity={lineOpacity} />}
      <SectionTitle title={title} isDark={isDark} />
      {content}
    </Fragment>
  ));
