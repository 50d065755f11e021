import Svg, { Ellipse, Path } from "react-native-svg";

/** Part of the code, so that it is there without a connection. */
export const ErrorIllustration = () => (
  <Svg width={144} height={120} viewBox="0 0 144 120" aria-hidden>
    <Ellipse cx={72} cy={113} rx={40} ry={4.5} fill="#A3A3A3" opacity={0.25} />
    <Path
      fill="#A3A3A3"
      d="M72 14c-31 0-52 18-52 42 0 15 8 27 22 34l-3 13c-1 4 3 6 6 4l17-10c3 .5 7 .5 10 .5 31 0 52-18 52-41.5S103 14 72 14Z"
    />
    <Path
      fill="none"
      stroke="#FFFFFF"
      strokeWidth={4.5}
      strokeLinecap="round"
      d="M47 49q6 6 12 0M85 49q6 6 12 0M63 72q9-7 18 0"
    />
    <Path
      fill="#FF4432"
      d="M122 4c1.6 9 5.4 13 14 14.5-8.6 1.5-12.4 5.5-14 14.5-1.6-9-5.4-13-14-14.5 8.6-1.5 12.4-5.5 14-14.5Z"
    />
  </Svg>
);
