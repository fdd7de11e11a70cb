import Svg, { Defs, Ellipse, LinearGradient, Stop } from 'react-native-svg';
import { ColorTheme } from '@/components/theme/theme';

/** From the outermost band to the oval in the middle. */
export const layers = [1, 2, 3, 4, 5, 6, 7] as const;
export type Layer = (typeof layers)[number];

/** A colour, or `gradientOf` the same band. */
export type LayerColors = { [L in Layer as `layer${L}Color`]: string };

export const gradientOf = (layer: Layer) => `url(#layer${layer}Color)`;

const centre = { cx: 463, cy: 530 };
const frameWidth = 60;
const opening = { rx: centre.cx - frameWidth, ry: centre.cy - frameWidth };
const bandWidth = 50;

/** An oval `inwards` units inside the frame's opening. */
const oval = (inwards: number) => ({ ...centre, rx: opening.rx - inwards, ry: opening.ry - inwards });

/** The assistant's logo at a quarter of its full size: a small drawing is quicker to redraw for each frame. */
export function ChatbotLayeredLogo(colors: LayerColors) {
  return (
    <Svg width={926 / 4} height={1060 / 4} viewBox="0 0 926 1060">
      <Defs>
        {layers.map((layer) => (
          <LinearGradient
            key={layer}
            id={`layer${layer}Color`}
            gradientUnits="userSpaceOnUse"
            x1={0}
            x2={0}
            y1={centre.cy + opening.ry}
            y2={centre.cy - oval((layer - 1) * bandWidth).ry}
          >
            <Stop offset={0} stopColor={ColorTheme.ScreenChatbot.backgroundShadowColor} />
            <Stop offset={1} stopColor={ColorTheme.ScreenChatbot.backgroundShadowColor} stopOpacity={0} />
          </LinearGradient>
        ))}
      </Defs>
      {layers.map((layer) => {
        const color = colors[`layer${layer}Color`];
        return layer === 7 ? (
          <Ellipse key={layer} {...oval(6 * bandWidth)} fill={color} />
        ) : (
          <Ellipse
            key={layer}
            {...oval((layer - 0.5) * bandWidth)}
            fill="none"
            stroke={color}
            // The overlap hides gaps between the bands.
            strokeWidth={bandWidth + 1}
          />
        );
      })}
      <Ellipse {...oval(-frameWidth / 2)} fill="none" stroke="#FFFFFF" strokeWidth={frameWidth} />
    </Svg>
  );
}
