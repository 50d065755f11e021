/*
 * Draws the small marks that stand beside a character's brood and class names, and the text line
 * that pairs them. ARPGMarkIcon picks a paw for "brood" and crossed axes otherwise, then uses one
 * paint for the whole mark: the given color, or a gradient when the entry is hidden. ARPGKinLine
 * passes on each card's own isHidden flag, so the two marks can differ. The paths are drawn for a
 * 24 by 24 view box and scale with size.
 */
import { useId } from "react";
import Svg, { Defs, Ellipse, LinearGradient, Path, Stop } from "react-native-svg";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import type { ARPGCardClass, ARPGOptionKind } from "@/features/arpg/records/game";

type Props = { kind: ARPGOptionKind; isHidden?: boolean; size?: number; color: string };

const PALM =
  "M12 11.5c3.6 0 6.5 3.4 6.5 6.6 0 2.3-1.7 3.4-3.3 3.4-1.2 0-2-.5-3.2-.5s-2 .5-3.2.5c-1.6 0-3.3-1.1-3.3-3.4 0-3.2 2.9-6.6 6.5-6.6Z";
/**
 * Each turn is in degrees about the toe's own centre and also serves as the React key, so the
 * values must stay distinct. The rightmost toe must stay last, because hidden icons drop the
 * fourth entry.
 */
const TOES = [
  { cx: 4, cy: 10.5, rx: 2, ry: 2.7, turn: -24 },
  { cx: 8.7, cy: 5.6, rx: 2.1, ry: 3.1, turn: -8 },
  { cx: 15.3, cy: 5.6, rx: 2.1, ry: 3.1, turn: 8 },
  { cx: 20, cy: 10.5, rx: 2, ry: 2.7, turn: 24 },
];
/**
 * Centred at (20, 8.5), about where the dropped fourth toe would be.
 */
const STAR = "M20 4.1Q20.9 7.6 24.4 8.5Q20.9 9.4 20 12.9Q19.1 9.4 15.6 8.5Q19.1 7.6 20 4.1Z";

const AXES = {
  handles: "M4 20 15 9M20 20 9 9",
  blades: "M13.3 3.3 20.7 10.7C22.5 6 18 1.5 13.3 3.3ZM10.7 3.3 3.3 10.7C1.5 6 6 1.5 10.7 3.3Z",
};
/**
 * The last subpath of blades is a star above the axes, so it takes the same fill without a Path of
 * its own.
 */
const HIDDEN_AXES = {
  handles: "M4 20.5 14 10.5M20 20.5 10 10.5",
  blades:
    "M14 5.5 19.5 11C21 7.5 17.5 4 14 5.5ZM10 5.5 4.5 11C3 7.5 6.5 4 10 5.5ZM12 .2Q12.8 3.6 16.2 4.4Q12.8 5.2 12 8.6Q11.2 5.2 7.8 4.4Q11.2 3.6 12 .2Z",
};

/** Icon of a brood or class; hidden ones have a gradient. */
export function ARPGMarkIcon({ kind, isHidden = false, size = 16, color }: Props) {
  // SVG ids are shared across a web page, so each icon needs its own or it could pick up another's
  // gradient.
  const gradientId = useId();
  // A hidden icon ignores color.
  const paint = isHidden ? `url(#${gradientId})` : color;
  const axes = isHidden ? HIDDEN_AXES : AXES;
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      {isHidden && (
        <Defs>
          <LinearGradient id={gradientId} x1={0} y1={0} x2={24} y2={24} gradientUnits="userSpaceOnUse">
            <Stop stopColor="#FFB52E" />
            <Stop offset={1} stopColor="#FF4F6E" />
          </LinearGradient>
        </Defs>
      )}
      {kind === "brood" ? (
        <>
          <Path d={PALM} fill={paint} />
          {TOES.slice(0, isHidden ? 3 : 4).map(({ turn, ...toe }) => (
            <Ellipse key={turn} {...toe} fill={paint} transform={`rotate(${turn} ${toe.cx} ${toe.cy})`} />
          ))}
          {isHidden && <Path d={STAR} fill={paint} />}
        </>
      ) : (
        <>
          <Path d={axes.handles} fill="none" stroke={paint} strokeWidth={2.6} strokeLinecap="round" />
          <Path d={axes.blades} fill={paint} />
        </>
      )}
    </Svg>
  );
}

/** A character's brood and class. */
export function ARPGKinLine({
  brood,
  classCategory,
}: {
  brood: ARPGCardClass;
  classCategory: ARPGCardClass;
}) {
  const { colors } = useColors();
  return (
    <HStack alignItems="center" flexWrap="wrap" gap={4}>
      <Typo size="xs" weight="medium">
        {brood.name}
      </Typo>
      <ARPGMarkIcon kind="brood" isHidden={brood.isHidden} color={colors.primary} />
      <Typo size="xs" weight="medium">
        •
      </Typo>
      <Typo size="xs" weight="medium">
        {classCategory.name}
      </Typo>
      <ARPGMarkIcon kind="class" isHidden={classCategory.isHidden} color={colors.primary} />
    </HStack>
  );
}
