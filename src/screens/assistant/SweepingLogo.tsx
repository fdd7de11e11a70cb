import { useEffect, useState } from 'react';
import { ColorTheme } from '@/components/theme/theme';
import { ChatbotLayeredLogo, gradientOf, layers, type Layer, type LayerColors } from './ChatbotLayeredLogo';

/** The colours of the bands after the light has passed. */
const passed: Record<Layer, string> = {
  1: '#5D6165',
  2: '#585D61',
  3: '#4E5357',
  4: '#454A4E',
  5: '#3B4046',
  6: '#32373D',
  7: '#2B3137',
};

/** A sweep lights one band after the other; in its last frame none is lit. */
const frames = 8;

type Props = {
  /** Milliseconds before the first sweep, and between the first and the second. */
  delay: number;
  pause: number;
};

/** The assistant's logo, with a light that repeatedly runs outwards from its middle. */
export function SweepingLogo({ delay, pause }: Props) {
  const [step, setStep] = useState(0);
  const frame = step && ((step - 1) % frames) + 1;

  useEffect(() => {
    const rest = step === 0 ? delay : step === frames ? pause : 1000;
    const timer = setTimeout(() => setStep(step + 1), frame % frames ? 50 : rest);
    return () => clearTimeout(timer);
  }, [step, frame, delay, pause]);

  const lit = frames - frame;
  const colorOf = (layer: Layer) => {
    if (layer === lit) return gradientOf(layer);
    return layer > lit || step > frames ? passed[layer] : ColorTheme.ScreenChatbot.background;
  };
  const colors = Object.fromEntries(layers.map((layer) => [`layer${layer}Color`, colorOf(layer)]));
  return <ChatbotLayeredLogo {...(colors as LayerColors)} />;
}
