/*
 * Lists the premises of a customer and leads on from them: a press opens the details, the row's
 * side buttons edit or delete, and the header button adds a premise. The customer's id comes from
 * the route's payload, and the permissions decide which of these actions are offered. Adding has
 * to pass the package gate first, while editing goes straight to the same map screen with the
 * premise in its parameters. After a deletion no code here touches the list, as its load follows
 * `premiseChanges`.
 */
import { AddButton } from '@/components/lists/AddButton';
import { ListTab } from '@/components/lists/ListTab';
import { useLoad } from '@/components/loading/useLoad';
import { SwipeEditDeleteRow } from '@/components/rows/SwipeEditDeleteRow';
import { useConfirmation } from '@/components/sheets/useConfirmation';
import { usePackageGate } from '@/components/packages/usePackageGate';
import { _deletePremise, _getCustomerPremises, premiseChanges } from '@/core/backend/premises';
import type { Premise } from '@/core/backend/records';
import { rows } from '@/core/backend/results';
import type { DetailParams, ScreenProps, TopComponentData } from '@/core/navigation/screen';
import { PermissionStore } from '@/core/session/permissions';
import { useSizes } from '@/core/sizes/sizes';
import { useAction } from '@/core/useAction';
import { customerPremises } from '@/texts/sections';
import { useTexts } from '@/texts/texts';
import { listRow } from './listRow';
import { PremiseCard } from './PremiseCard';

export function ScreenCustomerPremises({ navigation, route }: ScreenProps<DetailParams>) {
  const texts = useTexts(customerPremises);
  const sizes = useSizes(listRow);
  const allowed = PermissionStore.getPermissions('customerScreens');
  const customerId: string = route.params.topComponentData.payload.id;

  const premises = useLoad(() => rows(_getCustomerPremises(customerId)), {
    changes: premiseChanges,
  });
  const hasRoom = usePackageGate(texts.addNewPremiseErrorTexts);
  const deletion = useConfirmation();

  // Navigation waits for the gate's answer, and a refusal ends the action here. Meanwhile
  // `adding.busy` is true and the list is given a copy of its load in the state `loading`, so the
  // wait shows in the list itself.
  const adding = useAction(async () => {
    if (await hasRoom({ customerId, type: 'PREMISE' }))
      navigation.navigate('ScreenPremiseMap', { customerId });
  });

  // Asking deletes nothing by itself: `send` is a function, and the request only starts when the
  // confirmation calls it.
  const askToRemove = ({ id }: Premise) =>
    deletion.ask({
      question: {
        title: texts.deleteThePremise,
        description: texts.deleteThePremiseDescription,
        acceptButtonText: texts.deleteThePremiseUpperCase,
      },
      send: () => _deletePremise({ premiseId: id }),
      done: { description: texts.premiseDeleted },
      refused: () => ({ title: texts.networkingProcessTitles.deletePremise }),
    });

  return (
    <ListTab
      load={adding.busy ? { ...premises, state: 'loading' } : premises}
      failure="Mekanlara Ulaşılamadı."
      header={allowed.createPremiseEnabled && <AddButton text={texts.addNewPremise} onPress={adding.run} />}
      renderRow={(premise) => (
        <SwipeEditDeleteRow
          style={sizes.rowSize}
          content={() => <PremiseCard premise={premise} />}
          onPress={() =>
            navigation.navigate('ScreenPremiseDetailsStack', { topComponentData: describe(premise) })
          }
          leftComponentDisabled={!allowed.editPremiseEnabled}
          leftButtonOnPress={() => navigation.navigate('ScreenPremiseMap', { customerId, premise })}
          rightComponentDisabled={!allowed.deletePremiseEnabled}
          rightButtonOnPress={() => askToRemove(premise)}
        />
      )}
    />
  );
}

/**
 * The premise screens read the id, the customer and the address from `payload`, so the whole
 * record is passed along and not just its id.
 */
const describe = (premise: Premise): TopComponentData<Premise> => ({
  type: 'premise',
  titleText: premise.name,
  text: premise.customer?.name,
  payload: premise,
});
