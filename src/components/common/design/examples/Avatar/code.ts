/**
 * Holds sample avatar JSX as one template literal, with Korean notes on fallback, ratio, marker,
 * blur and sizes. It is plain text, so the compiler does not check the props written in it.
 */
export const code = `
import { Avatar } from "@orvane/design-system";

// 기본 사용 (이미지)
<Avatar size="md" shape="Circle" source={{ uri }} />

// Fallback (Square, Rectangle은 로고 표시)
<Avatar type="Fallback" size="lg" shape="Square" />
<Avatar type="Fallback" size="lg" shape="Rectangle" />

// 2:3 비율
<Avatar size="4xl" shape="Rectangle" source={{ uri }} />

// 타비오 오리지널 마커 (Square, Rectangle만 가능)
<Avatar size="4xl" shape="Square" source={{ uri }} badge />
<Avatar size="4xl" shape="Rectangle" source={{ uri }} badge />

// 이미지 블러 (이미지가 있는 Rectangle만 가능)
<Avatar size="4xl" shape="Rectangle" source={{ uri }} imageBlur />

// 사이즈: xs(24) sm(32) md(40) lg(48) xl(56) 2xl(64) 4xl(96) 6xl(128) 99xl(192)
`;
