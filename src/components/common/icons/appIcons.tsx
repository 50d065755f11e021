import Svg, { Path, type SvgProps } from "react-native-svg";

/** The age rating 19. */
export const AdultIcon = ({ color = "currentColor", ...props }: SvgProps) => (
  <Svg {...props} viewBox="0 0 24 24">
    <Path
      fill="none"
      stroke={color}
      strokeWidth={2.6}
      strokeLinecap="round"
      strokeLinejoin="round"
      d="M4.5 8.2 7.8 6v12M19.2 9.8a3.8 3.8 0 1 0-7.6 0 3.8 3.8 0 1 0 7.6 0c0 4-1.6 6.9-4.8 8.2"
    />
  </Svg>
);

/** Shown after the names of certified authors. */
export const CertifiedCreatorIcon = ({ color = "currentColor", ...props }: SvgProps) => (
  <Svg {...props} viewBox="0 0 24 24" fill="none">
    <Path
      fill={color}
      d="M20.5 15.5A3.9 3.9 0 0 1 15.5 20.5 3.9 3.9 0 0 1 8.5 20.5 3.9 3.9 0 0 1 3.5 15.5 3.9 3.9 0 0 1 3.5 8.5 3.9 3.9 0 0 1 8.5 3.5 3.9 3.9 0 0 1 15.5 3.5 3.9 3.9 0 0 1 20.5 8.5 3.9 3.9 0 0 1 20.5 15.5Z"
    />
    <Path
      stroke="#fff"
      strokeWidth={2.4}
      strokeLinecap="round"
      strokeLinejoin="round"
      d="m8 12.4 2.8 2.7L16 9.5"
    />
  </Svg>
);

/** The app's logo: a speech bubble with a star. */
export const LogoIcon = ({ color, ...props }: SvgProps) => (
  <Svg viewBox="92 102 328 328" {...props}>
    <Path
      fill={color}
      fillRule="evenodd"
      d="M256 118c-88 0-152 56-152 128 0 45 25 83 65 106l-11 52c-2 9 7 16 15 11l57-34c8 1 17 2 26 2 88 0 152-58 152-137S344 118 256 118ZM256 170c7 48 26 68 74 76-48 8-67 28-74 76-7-48-26-68-74-76 48-8 67-28 74-76Z"
    />
  </Svg>
);

/** The app's currency. */
export const PebbitIcon = ({ color = "#FF4432", ...props }: SvgProps) => (
  <Svg viewBox="0 0 16 16" {...props}>
    <Path
      fill={color}
      d="M9.1 2.2c3.4 0 5.6 2.6 5.6 5.9 0 3.4-2.9 5.7-6.9 5.7S1.3 12 1.3 9c0-3.3 3.7-6.8 7.8-6.8Z"
    />
    <Path
      d="M4.3 7.9c.8-1.6 2.3-2.7 4-2.9"
      fill="none"
      stroke="#fff"
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeOpacity={0.85}
    />
  </Svg>
);

/** A single path, since lists render dozens of them. */
export const PictureIcon = ({ color = "currentColor", ...props }: SvgProps) => (
  <Svg {...props} viewBox="0 0 24 24">
    <Path
      fill="none"
      stroke={color}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
      d="M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2ZM11 9a2 2 0 1 0-4 0 2 2 0 1 0 4 0ZM21 15l-3.1-3.1a2 2 0 0 0-2.8 0L6 21"
    />
  </Svg>
);
