/*
 * Shows one document from the record in the route parameters, without loading it again, and offers
 * to download or delete it. A download fetches the content, saves it, and then offers to open the
 * saved file. A deletion runs through a confirmation, which gets the request, the texts for both
 * outcomes and the list's reload; closing the success sheet leads back. The download and its
 * outcome sheets are handled apart from the deletion's.
 */
import { PanelButton, TopPanel } from '@/components/details/TopPanel';
import { Inactive } from '@/components/kit/Inactive';
import { ScrollView, StyleSheet, Text, View } from '@/components/kit/kit';
import { Loading } from '@/components/loading/Loading';
import { AlertBottomSheet, BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { useConfirmation } from '@/components/sheets/useConfirmation';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { useSheet } from '@/components/sheets/useSheet';
import { palette } from '@/components/theme/palette';
import { ColorTheme } from '@/components/theme/theme';
import { _deleteTheDocument, _downloadTheDocument } from '@/core/backend/documents';
import type { PremiseDocument } from '@/core/backend/records';
import { SvgIconDeleteLight, SvgIconDownloadLight, SvgIconNavigatorDocumentLight } from '@/core/icons/icons';
import type { ScreenProps } from '@/core/navigation/screen';
import { PermissionStore } from '@/core/session/permissions';
import { useSizes } from '@/core/sizes/sizes';
import { useAction } from '@/core/useAction';
import { saveFile } from '@/platform/files';
import { premiseDocuments } from '@/texts/sections';
import { upperCase, useTexts } from '@/texts/texts';
import { addedAt } from './DocumentCard';

/**
 * The parameters hold a function, so they can't be serialised into a link or a stored navigation
 * state.
 */
type Params = {
  document: PremiseDocument;
  /** Reloads the list of documents. */
  refreshCallback: () => void;
};

/** Shows the details of a document, and downloads, opens or deletes it. */
export function ScreenPremiseDocumentDetails({ navigation, route }: ScreenProps<Params>) {
  // This is the record as the list had it when the card was pressed; a later reload of the list
  // doesn't change what is shown here.
  const { document, refreshCallback } = route.params;
  // The name gets a default because it is also passed on as the file name when saving. The type
  // may stay undefined, both in its row and in `saveFile`.
  const { id: documentId, name = '', type, size, premise, user } = document;
  // The add page's section is read as well, for the cancel label of the download sheet.
  const { ScreenPremiseDocumentDetails: texts, ScreenPremiseDocumentAdd: addTexts } =
    useTexts(premiseDocuments);
  const sizes = useSizes(designValues);
  // Without this permission the delete button isn't drawn; the download button doesn't depend on
  // it.
  const { deleteDocumentEnabled } = PermissionStore.getPermissions('customerScreens');

  const notice = useSheet(AlertBottomSheet);
  const failure = useFailureSheet();
  const deletion = useConfirmation();

  // Two failures meet in one sheet: empty content skips the saving, and a rejected save is turned
  // into undefined, so `file` is missing in both cases.
  const download = useAction(async () => {
    const content = await _downloadTheDocument({ documentId });
    // The `catch` belongs to the save alone. Without it a rejected save would leave the action
    // before the test below, and the failure sheet wouldn't be shown from here.
    const file = content && (await saveFile(name, type, content).catch(() => undefined));
    if (!file) {
      failure.showNow();
      return;
    }
    // Shown only once the file is saved, because the accept button opens that same `file`. Opening
    // is a separate step that can fail after a successful download, and it then uses the same
    // failure sheet.
    notice.show({
      BottomSheetIconKey: BottomSheetIconKeys.success,
      title: texts.downloadedTitle,
      description: texts.downloadedDescription,
      acceptButtonText: texts.openTheFileButtonText,
      // The phone may have no application for this type of file.
      acceptHandler: () => file.open().catch(() => failure.showNow()),
      cancelButtonText: addTexts.cancel,
    });
  });

  // Asking changes nothing by itself. The title is the premise's name, not the document's, and is
  // absent if the document has no premise.
  const askToRemove = () =>
    deletion.ask({
      question: {
        BottomSheetIconKey: BottomSheetIconKeys.delete,
        title: premise?.name,
        description: texts.deleteDescription,
        acceptButtonText: texts.deleteButtonText,
        cancelButtonText: texts.cancelButtonText,
      },
      // The request is made when the confirmation calls this function; calling it here directly
      // would delete the document before the user answers.
      send: () => _deleteTheDocument({ documentId }),
      done: {
        BottomSheetIconKey: BottomSheetIconKeys.biggerSuccess,
        title: premise?.name,
        description: texts.documentDeletedDescription,
        cancelButtonText: texts.closeButtonText,
        // The user may also close the sheet by a press beside it: nothing is left to see or to delete here.
        onClosed: () => navigation.isFocused() && navigation.goBack(),
      },
      reload: refreshCallback,
      // Shows the message of the service's error as it is, with no title and no text of the app's
      // own in its place.
      refused: ({ error }) => ({ description: error.message, cancelButtonText: texts.okayButtonText }),
    });

  // Each pair is a title and its value, drawn in this order. The titles are also the React keys,
  // so they must differ from each other. `type &&` passes a missing type through instead of
  // upper-casing it. English rules are named because Turkish ones would turn the i of `tiff` into
  // a dotted capital.
  const rows = [
    [texts.detailCard.documentName, name],
    [texts.detailCard.adding, user?.name],
    [texts.detailCard.type, type && upperCase(type, 'en')],
    [texts.detailCard.size, size],
    [texts.detailCard.createdAt, addedAt(document)],
  ] as const;

  // Both buttons sit inside one `Inactive`, so a running download covers deletion too, and a
  // document isn't deleted from here while it is being fetched. `Loading` stands beside the
  // `ScrollView` and not in it, so it doesn't scroll away with the rows.
  return (
    <View style={styles.page}>
      <TopPanel
        outerSize={sizes.outerSize}
        topSize={sizes.topSize}
        buttons={
          <Inactive when={download.busy}>
            <View style={styles.buttons}>
              <PanelButton
                icon={<SvgIconDownloadLight color={palette.white} />}
                text={texts.downloadIconButtonText}
                onPress={download.run}
              />
              {deleteDocumentEnabled && (
                <PanelButton
                  icon={<SvgIconDeleteLight />}
                  text={texts.deleteIconButtonText}
                  onPress={askToRemove}
                />
              )}
            </View>
          </Inactive>
        }
      >
        <View style={[styles.heading, sizes.headingSize]}>
          <SvgIconNavigatorDocumentLight />
          <Text text={premise?.name} numberOfLines={1} style={[styles.premise, sizes.premiseSize]} />
          <Text text={user?.name} numberOfLines={1} style={[styles.user, sizes.userSize]} />
        </View>
      </TopPanel>
      <View style={styles.body}>
        <ScrollView>
          {rows.map(([title, value]) => (
            <View key={title} style={[styles.row, sizes.rowSize]}>
              <Text text={title} style={[styles.title, sizes.textSize]} />
              <Text text={value} style={[styles.value, sizes.textSize]} />
            </View>
          ))}
        </ScrollView>
        {download.busy && <Loading />}
      </View>
    </View>
  );
}

/**
 * `outerSize` and `topSize` are handed to `TopPanel`, which applies them; the others are used on
 * the views of this screen.
 */
const designValues = [
  { variableName: 'outerSize', values: { modelHeight: 220 } },
  { variableName: 'topSize', values: { modelHeight: 150, modelMarginBottom: 5 } },
  { variableName: 'headingSize', values: { modelMarginTop: 30, modelMarginBottom: 17 } },
  { variableName: 'premiseSize', values: { modelFontSize: 18, modelMarginTop: 9, modelMarginBottom: 4 } },
  { variableName: 'userSize', values: { modelFontSize: 14 } },
  {
    variableName: 'rowSize',
    values: {
      modelPaddingTop: 16,
      modelPaddingBottom: 16,
      modelMarginLeft: 20,
      modelMarginRight: 20,
    },
  },
  { variableName: 'textSize', values: { modelFontSize: 14 } },
] as const;

/**
 * In a row the title keeps its full width and the value gives way, so a long file name wraps on
 * the right instead of squeezing its title.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorTheme.ScreenPremiseDocumentDetails.background },
  buttons: { flex: 1, flexDirection: 'row', justifyContent: 'space-evenly' },
  heading: { flexShrink: 1, paddingHorizontal: 50, alignItems: 'center', justifyContent: 'flex-end' },
  premise: { fontWeight: '600', color: palette.white },
  user: { color: palette.white },
  body: { flex: 1 },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 20,
    borderBottomWidth: 1,
    borderBottomColor: palette.box,
  },
  title: { flexShrink: 0, color: palette.cardLabel },
  // In a browser a long word only breaks if its box may be narrower than the word.
  value: { flexShrink: 1, minWidth: 0, fontWeight: '600', textAlign: 'right', color: palette.white },
});
