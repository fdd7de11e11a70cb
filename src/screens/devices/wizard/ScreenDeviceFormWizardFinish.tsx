import { returnToDevices } from '@/components/devices/returnToDevices';
import { useLoad } from '@/components/loading/useLoad';
import { useReloadOnReturn } from '@/components/loading/useReloadOnReturn';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { ColorTheme } from '@/components/theme/theme';
import { WizardPage } from '@/components/wizard/WizardPage';
import { recordOf } from '@/core/backend/results';
import { _getPremiseServicesNewAndPlanned, ticketChanges } from '@/core/backend/tickets';
import type { ScreenProps } from '@/core/navigation/screen';
import { useBack } from '@/core/navigation/useBack';
import { deviceForm } from '@/texts/sections';
import { useTexts } from '@/texts/texts';
import type { DeviceWizardFinishParams } from './data';
import { WizardFinishSvg } from './WizardFinishSvg';

const { planTheServiceButton } = ColorTheme.ScreenDeviceFormWizardFinish;

export function ScreenDeviceFormWizardFinish({ navigation, route }: ScreenProps<DeviceWizardFinishParams>) {
  const { premiseId } = route.params;
  const texts = useTexts((table) => deviceForm(table).ScreenDeviceFormWizardFinish);
  // Without this title the sheet would look as if the device hadn't been added.
  const failure = useFailureSheet({ title: texts.planTheService });

  // A premise with an open ticket needs no second one.
  const offer = useLoad(
    async (watch) => {
      const open = recordOf(await watch(_getPremiseServicesNewAndPlanned({ premiseId })));
      return open && open.count === 0;
    },
    { key: premiseId, changes: ticketChanges, onFailure: failure.show },
  );
  useReloadOnReturn(offer);
  // After a new ticket, the old offer no longer counts.
  const offered = offer.state !== 'failed' && offer.data && !offer.outdated;

  // Back would lead to the summary, which would create the device and its package once more.
  useBack(returnToDevices);

  return (
    <WizardPage
      busy={offer.state === 'loading' && offer.data === undefined}
      picture={WizardFinishSvg}
      title={texts.title}
      description={texts.scenario[offered ? 'withService' : 'withoutService'].description}
      button={{ text: texts.customerDetail, onPress: () => returnToDevices() }}
      quietButton={
        offered
          ? {
              text: texts.planTheService,
              colors: planTheServiceButton,
              onPress: () => navigation.navigate('ScreenTechnicServiceAdd'),
            }
          : undefined
      }
    />
  );
}
