/**
 * Holds a usage sample for the tab view as plain text, from defining scenes and routes to
 * scrolling, compact, typography and indicator options. Its imports and components are not
 * compiled, so changes to the real props have to be carried over by hand.
 */
export const code = `
import { type SceneProps, type TabRoute, TabView } from "@orvane/design-system";

// Scene 컴포넌트 정의
const FirstTab = ({ route }: SceneProps) => <Typo>첫 번째 탭</Typo>;
const SecondTab = ({ route }: SceneProps) => <Typo>두 번째 탭</Typo>;

// 기본 사용법
function MyScreen() {
  const routes: TabRoute[] = [
    { key: "first", title: "첫 번째" },
    { key: "second", title: "두 번째", essential: true },
  ];
  return <TabView routes={routes} scenes={{ first: FirstTab, second: SecondTab }} />;
}

// 스크롤 가능한 탭
<TabView routes={routes} scenes={scenes} tabBarProps={{ scrollEnabled: true }} />

// 컴팩트 모드
<TabView routes={routes} scenes={scenes} compact />

// 커스텀 타이포그래피
<TabView
  routes={routes}
  scenes={scenes}
  tabBarProps={{ typoStyle: { size: "sm", weight: "medium" } }}
/>

// 인디케이터 숨김
<TabView routes={routes} scenes={scenes} tabBarProps={{ showIndicator: false }} />
`;
