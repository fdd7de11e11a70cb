import type { ComponentProps, ReactNode } from 'react';
import { resultStep as colors } from '@/components/theme/palette';
import { WizardStep } from '@/components/wizard/WizardStep';
import { FramedPicture, PictureText } from './FramedPicture';

type Props = Pick<ComponentProps<typeof WizardStep>, 'progress' | 'onCancel'> & {
  isConnected: boolean;
  texts: Record<'title' | 'description' | 'continue' | 'cancel' | 'tryAgain', string>;
  /** Shown below the picture after a failure. */
  failure: { title: string; description: string };
  picture: ReactNode;
  /** `false` while the user can't continue. The cancel button then shows after a success too. */
  onContinue: (() => void) | false;
  onTryAgain: () => void;
  /** Shown below the picture after a success. */
  children: ReactNode;
};

/** The outcome of a connection: a green frame and a button to continue, or a red frame and a button to try again. */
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
