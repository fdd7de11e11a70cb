/*
 * Shows two picture screens, first the parts for the connection and then the wiring. Both pick
 * their pictures by the device model that an earlier step put into the data. They ask for nothing,
 * so they continue without adding data.
 */
import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import { FramedPicture, PictureText } from '@/components/installation/FramedPicture';
import { WizardStep } from '@/components/wizard/WizardStep';
import { textFor } from '@/texts/texts';
import { ConnectionMethodIntSvg, ConnectionMethodJNetSvg } from './diagrams';
import {
  CableIntSvg,
  CableJNetSvg,
  CommunicationChipsetJNetSvg,
  CommunicationModuleIntSvg,
  CommunicationModuleJNetSvg,
} from './kits';
import { PictureCarousel } from './PictureCarousel';
import { fireForm, type FireTexts } from './texts';

/**
 * Ties a step's texts to its screen name, and demands only the model from the gathered data.
 */
type Step<Screen extends keyof FireTexts> = DeviceStepProps<{ deviceModel: string }, FireTexts[Screen]>;

/**
 * The comparison is exact: `Juno-Net` gets three pictures, and any other model, even one spelled
 * differently, gets the two of the other kit.
 */
const kitOf = (model: string) =>
  model === 'Juno-Net'
    ? [CommunicationModuleJNetSvg, CommunicationChipsetJNetSvg, CableJNetSvg]
    : [CommunicationModuleIntSvg, CableIntSvg];

// Turkish in every language, like the texts in the pictures.
const rightParts =
  'Yangın alarm paneli ve Korvane Gateway arasındaki bağlantı için doğru donanımlara sahip olmalısınız.';

/** Shows the parts that are needed to connect the panel to its gateway. */
const PartsStep = ({ texts, data, goOn }: Step<'ScreenDeviceFireFormNecessaryComponents'>) => (
  <WizardStep progress={30} texts={texts} onContinue={() => goOn()}>
    <PictureCarousel pictures={kitOf(data.deviceModel)} text={rightParts} />
  </WizardStep>
);

export const ScreenDeviceFireFormNecessaryComponents = deviceStep(PartsStep, {
  texts: (table) => fireForm(table).ScreenDeviceFireFormNecessaryComponents,
  next: 'ScreenDeviceFireFormConnectionDiagram',
});

/**
 * Shows the wiring diagram together with the description that the texts hold for the model.
 */
function WiringStep({ texts, data, goOn }: Step<'ScreenDeviceFireFormConnectionDiagram'>) {
  // The variable needs its capital letter, because JSX takes a lower-case tag for a built-in
  // element.
  const Diagram = data.deviceModel === 'Juno-Net' ? ConnectionMethodJNetSvg : ConnectionMethodIntSvg;
  return (
    <WizardStep progress={30} texts={texts} onContinue={() => goOn()}>
      <FramedPicture picture={<Diagram width="100%" height="100%" />}>
        <PictureText text={textFor(texts.phaseDescriptions, data.deviceModel)} />
      </FramedPicture>
    </WizardStep>
  );
}

export const ScreenDeviceFireFormConnectionDiagram = deviceStep(WiringStep, {
  texts: (table) => fireForm(table).ScreenDeviceFireFormConnectionDiagram,
  next: 'ScreenDeviceFireFormConnection',
});
