/*
 * Lists the documents in cards and leads to the screens that add or show one. Both get the same
 * `refreshCallback`, which raises a counter that the load is given as its `changes`. Counter and
 * callback live in the module and not in the component, so a call still counts after the list that
 * passed it on is gone.
 */
import { AddButton } from '@/components/lists/AddButton';
import { ListTab } from '@/components/lists/ListTab';
import type { FailureText } from '@/components/loading/LoadFailure';
import { useLoad } from '@/components/loading/useLoad';
import { _getPremiseDocuments } from '@/core/backend/documents';
import type { Premise } from '@/core/backend/records';
import { rows } from '@/core/backend/results';
import type { DetailParams, ScreenProps } from '@/core/navigation/screen';
import { increase, observable } from '@/core/observable';
import { PermissionStore } from '@/core/session/permissions';
import { premiseDocuments } from '@/texts/sections';
import { useTexts } from '@/texts/texts';
import { DocumentCard } from './DocumentCard';

/**
 * Takes the texts as an argument instead of holding fixed words, so the message follows the table
 * it is called with.
 */
const unreachable: FailureText = (texts) => {
  const { firstText, secondText } = premiseDocuments(texts).error;
  return { text: firstText, hint: secondText };
};

/** Counts the reloads after a change. An upload may end when another list is open than the one that it began from. */
const changes = observable(0);
const refreshCallback = () => increase(changes);

/** The documents of all the customer's premises; a new one is added to this premise. */
export function ScreenPremiseDocuments({ navigation, route }: ScreenProps<DetailParams<Premise>>) {
  const texts = useTexts(premiseDocuments);
  const { addDocumentEnabled } = PermissionStore.getPermissions('customerScreens');
  const { id: premiseId, customer, customerId = '' } = route.params.topComponentData.payload;

  // The id of the nested customer wins over the separate `customerId`: with "a" in the first and
  // "b" in the second, "a" is asked for. The premise's own id plays no part in this request; it
  // goes to the add page only.
  const documents = useLoad(() => rows(_getPremiseDocuments({ customerId: customer?.id ?? customerId })), {
    changes,
  });

  // Without the permission `header` is false, so no add button is made, while the cards still open
  // the details.
  return (
    <ListTab
      load={documents}
      failure={unreachable}
      header={
        addDocumentEnabled && (
          <AddButton
            text={texts.addNewDocumentButtonText}
            onPress={() => navigation.navigate('ScreenPremiseDocumentAdd', { premiseId, refreshCallback })}
          />
        )
      }
      renderRow={(document) => (
        <DocumentCard
          document={document}
          onPress={() => navigation.navigate('ScreenPremiseDocumentDetails', { document, refreshCallback })}
        />
      )}
    />
  );
}
