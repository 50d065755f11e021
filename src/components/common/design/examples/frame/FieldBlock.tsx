/*
 * Stacks a heading, an optional field and an optional note, with space below the block.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { Caption } from "@/components/common/design/examples/frame/Caption";
import { SubSectionTitle } from "@/components/common/design/examples/frame/SubSectionTitle";

/**
 * The note is tested against undefined, so an empty string still takes up its row. It gets 12 of
 * space above when there are children; otherwise the heading's own margin is enough.
 */
type Props = { title: string; note?: string; isDark: boolean; children?: ReactNode };

/** A field with its heading, and what there is to say of it. */
export const FieldBlock = ({ title, note, isDark, children }: Props) => (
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
