/*
 * Renders a large bold heading in the frame's title colour, with space below it.
 */
import { Typo } from "@/components/common/design/Typo";
import { getFrameColors } from "./getFrameColors";

type Props = { title: string; isDark: boolean };

export const SectionTitle = ({ title, isDark }: Props) => (
  <Typo role="heading" size="lg" weight="bold" mb={16} style={{ color: getFrameColors(isDark).title }}>
    {title}
  </Typo>
);
