import Svg, { Circle, Ellipse, Path } from "react-native-svg";

/** The app's mascot, a speech bubble. */
export const MascotImage = ({ size = 140 }: { size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 140 140" aria-hidden>
    <Ellipse cx={70} cy={130} rx={38} ry={5} fill="#A3A3A3" opacity={0.25} />
    <Path
      fill="#FF4432"
      d="M70 26c-32 0-54 20-54 46 0 16 9 29 23 37l-3 14c-1 4 3 6 6 4l18-10c3 .5 7 .5 10 .5 32 0 54-20 54-46S102 26 70 26Z"
    />
    <Path fill="none" stroke="#FF9A8E" strokeWidth={5} strokeLinecap="round" d="M31 58c5-12 16-19 29-20" />
    <Ellipse cx={53} cy={70} rx={5} ry={7} fill="#1A1918" />
    <Ellipse cx={87} cy={70} rx={5} ry={7} fill="#1A1918" />
    <Circle cx={55} cy={67} r={1.8} fill="#FFFFFF" />
    <Circle cx={89} cy={67} r={1.8} fill="#FFFFFF" />
    <Path fill="none" stroke="#1A1918" strokeWidth={4} strokeLinecap="round" d="M62 82q8 9 16 0" />
    <Circle cx={42} cy={82} r={5} fill="#FFA99E" />
    <Circle cx={98} cy={82} r={5} fill="#FFA99E" />
    <Path fill="#FFA600" d="M112 8c2 12 7 17 19 19-12 2-17 7-19 19-2-12-7-17-19-19 12-2 17-7 19-19Z" />
  </Svg>
);
