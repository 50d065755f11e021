/*
 * Chooses an item's icon by its kind and grade. The grade is first reduced to a tier, which
 * indexes a table of icon components created once when the module loads. The `satisfies` check on
 * the table makes the compiler demand an icon for every tier of both kinds.
 */
import Svg, { Path, type SvgProps } from "react-native-svg";
import type { IconComponent } from "@/components/common/design/ThemedIcon";
import { type ARPGGradeTier, getGradeTier } from "@/features/arpg/rules";

/**
 * A stroked path keeps its own width, but its colour is that of the fills.
 */
type Line = { d: string; strokeWidth: number };

/** Icon of filled paths and an optional stroked path. */
const createARPGIcon =
  (shapes: string[], line?: Line) =>
  ({ color = "currentColor", ...props }: SvgProps) => (
    <Svg {...props} viewBox="0 0 24 24">
      {shapes.map((d) => (
        <Path key={d} d={d} fill={color} fillRule="evenodd" />
      ))}
      {line && <Path {...line} fill="none" stroke={color} strokeLinecap="round" strokeLinejoin="round" />}
    </Svg>
  );

/**
 * Outlines appended to this string become holes under the even-odd rule: the bar of tier 2, the
 * cross of tier 3 and the star of tier 4 are all cut out of the shield.
 */
const SHIELD = "M12 1.5 21 5v6.5c0 5.3-3.6 9.2-9 11-5.4-1.8-9-5.7-9-11V5Z";
/**
 * In tier 5 the star is a shape of its own, because a smaller shield already hollows out the
 * middle and the star has to be filled there.
 */
const STAR = "M12 6.3q1 4.7 4.8 5.7Q13 13 12 17.7 11 13 7.2 12 11 11 12 6.3Z";
const BLADE = "M21.5 2.5v2.6L9.2 17.4 6.6 14.8 18.9 2.5Z";
/**
 * BLADE reflected in the middle of the view box, x becoming 24 - x: 21.5 turns into 2.5 and 9.2
 * into 14.8. The two blades are passed as separate shapes, since in a single path the even-odd
 * rule would cut a hole where they cross.
 */
const MIRRORED_BLADE = "M2.5 2.5v2.6L14.8 17.4 17.4 14.8 5.1 2.5Z";
const HILT = "M4.6 13.4l6 6M7 17l-4 4";
/**
 * Adds the hilt's mirror image, so 4.6 becomes 19.4 and the relative steps change the sign of x.
 * Strokes aren't subject to the even-odd rule, so one path can hold both.
 */
const HILTS = `${HILT}M19.4 13.4l-6 6M17 17l4 4`;

/** Item icons by kind and grade tier. */
const ARPGIconMap = {
  ARMOR: {
    1: createARPGIcon([SHIELD]),
    2: createARPGIcon([`${SHIELD}M6 9.5h12v2.2H6Z`]),
    3: createARPGIcon([`${SHIELD}M10.9 6h2.2v3.9H17v2.2h-3.9V18h-2.2v-5.9H7V9.9h3.9Z`]),
    4: createARPGIcon([`${SHIELD}${STAR}`]),
    5: createARPGIcon([`${SHIELD}M12 3.6 5 6.3v5.2c0 4.2 2.7 7.3 7 8.9 4.3-1.6 7-4.7 7-8.9V6.3Z`, STAR]),
  },
  WEAPON: {
    1: createARPGIcon(["M17.5 6.5v2.6L9.2 17.4 6.6 14.8 14.9 6.5Z"], { d: HILT, strokeWidth: 2 }),
    2: createARPGIcon([BLADE], { d: HILT, strokeWidth: 2 }),
    3: createARPGIcon(["M22 2v4.8L10.4 18.4 5.6 13.6 17.2 2ZM18.7 4.5 9 14.2l.8.8 9.7-9.7Z"], {
      d: HILT,
      strokeWidth: 2.4,
    }),
    4: createARPGIcon([BLADE, MIRRORED_BLADE], { d: HILTS, strokeWidth: 2 }),
    5: createARPGIcon(
      [BLADE, MIRRORED_BLADE, "M12 .5q.6 2.7 2.9 3.3Q12.6 4.4 12 7.1 11.4 4.4 9.1 3.8 11.4 3.2 12 .5Z"],
      {
        d: HILTS,
        strokeWidth: 2,
      },
    ),
  },
} satisfies Record<string, Record<ARPGGradeTier, IconComponent>>;

/**
 * Returns the component, not an element, so the caller sets colour and size.
 */
export const getItemArmorIcon = (grade: number) => ARPGIconMap.ARMOR[getGradeTier(grade)];

export const getItemWeaponIcon = (grade: number) => ARPGIconMap.WEAPON[getGradeTier(grade)];
