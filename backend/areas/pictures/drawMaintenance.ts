/** The mascot at work. */
export const drawMaintenance = () => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 140 140">
<ellipse cx="70" cy="130" rx="38" ry="5" fill="#A3A3A3" opacity=".25"/>
<path fill="#FF4432" d="M70 26c-32 0-54 20-54 46 0 16 9 29 23 37l-3 14c-1 4 3 6 6 4l18-10c3 .5 7 .5 10 .5 32 0 54-20 54-46S102 26 70 26Z"/>
<g fill="none" stroke="#1A1918" stroke-width="4" stroke-linecap="round">
<path d="M47 74q6-6 12 0M81 74q6-6 12 0M63 86q7 6 14 0"/></g>
<g fill="#FFA99E"><circle cx="40" cy="84" r="5"/><circle cx="100" cy="84" r="5"/></g>
<path fill="#FFA600" d="M34 50a36 32 0 0 1 72 0Z"/>
<path fill="#FFBE3D" d="M62 18h16a4 4 0 0 1 4 4v28H58V22a4 4 0 0 1 4-4Z"/>
<rect x="24" y="47" width="92" height="10" rx="5" fill="#D68B00"/>
</svg>`;
