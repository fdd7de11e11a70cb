import type { ComponentProps, ReactNode } from 'react';
import { resultStep as colors } from '@/components/theme/palette';
import { WizardStep } from '@/components/wizard/WizardStep';
import { FramedPicture, PictureText } from './FramedPicture';

type Props = Pick<ComponentProps<typeof WizardStep>, 'progress' | 'onCancel'> & {
  isConnected: boolean;
  texts: Record<'title' | 'description' | 'continue' | 'cancel' | 'tryAgain', string>;
  /** Said of a failure, below the picture. */
  failure: { title: string; description: string };
  picture: ReactNode;
  /** `false` while the way on is closed: then there is one out. */
  onContinue: (() => void) | false;
  onTryAgain: () => void;
  /** What a success has to say. */
  children: ReactNode;
};

/** What has become of a connection: a picture in green with the way on, or one in red with the way to another attempt. */
export function ResultStep(props: Props) {
  const { isConnected, texts, failure, picture, onContinue, onTryAgain, children, ...step } = props;
  const { title, description, cancel, tryAgain } = texts;
  const { borderColor } = colors.scenario[isConnected ? 'success' : 'error'];
  return (
    <WizardStep
      {...step}
      texts={
        isConnected
          ? { title, description, continue: texts.continue, cancel: onContinue ? undefined : cancel }
          : { title, description, cancel, continue: tryAgain }
      }
      again={!isConnected}
      onContinue={isConnected ? onContinue : onTryAgain}
    >
      <FramedPicture picture={picture} borderColor={borderColor}>
        {isConnected ? (
          children
        ) : (
          <>
            <PictureText text={failure.title} bold />
            <PictureText text={failure.description} />
          </>
        )}
      </FramedPicture>
    </WizardStep>
  );
}
