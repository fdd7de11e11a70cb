/*
 * Makes sure that a customer has an account at the video service and hands its id to the caller.
 * `check` shows a loading sheet, reads or opens the account, and then shows either the account
 * sheet or a failure sheet that can start the check again. The account sheet and the downloads
 * sheet lead to each other, and the flow ends when the account sheet is accepted. A shared counter
 * decides whether a result that arrives late may still open a sheet.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { ActivityIndicator, Linking, StyleSheet, Text, TouchableOpacity, View } from '@/components/kit/kit';
import { AlertBottomSheet, BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { useSheet } from '@/components/sheets/useSheet';
import { palette } from '@/components/theme/palette';
import { _postUserToIvideon } from '@/core/backend/cameras';
import { _getCustomerDetails } from '@/core/backend/customers';
import { record } from '@/core/backend/results';
import { cameraServerDownloads } from '@/core/config';
import { log } from '@/core/reporting/log';
import { useLatest } from '@/core/useLatest';
import type { CameraTexts } from './texts';

type Texts = CameraTexts['ScreenDeviceIPCAddMethod'];

/**
 * The object around the id separates two cases for `accountOf`: a customer that could not be read
 * gives an empty result, and one without an account gives an object whose `id` is empty.
 */
const readAccount = async (customerId: string) => {
  const customer = await record(_getCustomerDetails(customerId));
  return customer && { id: customer.config?.ivideon_account?.id };
};

/** The id of the customer's account at the video service. Opens an account if there is none. */
async function accountOf(customerId: string) {
  const read = await readAccount(customerId);
  // An unread customer ends here with undefined, so no account is opened on the strength of a
  // failed read. An existing id is returned as it is.
  if (!read || read.id) return read?.id;
  const opened = await _postUserToIvideon({ customerId });
  // The id is taken from the customer's record, not from the answer to the post, so the record has
  // to be read again.
  return opened.status === 'succeed' ? (await readAccount(customerId))?.id : undefined;
}

/**
 * Checks that the customer has the account that the camera server needs. Sheets show the progress, and the last one
 * calls `onVerified`. `cancel` is for an installer who chooses another method meanwhile.
 */
export function useVideoAccount(customerId: string, texts: Texts, onVerified: (userId: string) => void) {
  const navigation = useNavigation();
  const { show } = useSheet(AlertBottomSheet);
  // The number of the latest check. Both a new check and `cancel` raise it, which makes each
  // earlier check outdated.
  const newest = useRef(0);
  const { FooterComponentTexts: words, BSprops: verified } = texts.customerValidationSuccessBSContentTexts;
  const { FooterComponentTexts: links, BSprops: downloads } = texts.downloadLinksBSContentTexts;

  // If the installer has left the screen, the result must not open a sheet over the next one.
  const cancel = useLatest(() => void newest.current++);
  useEffect(() => {
    const stop = navigation.addListener('blur', cancel);
    return () => {
      stop();
      // Unmounting also outdates a running check, not just the loss of focus.
      cancel();
    };
  }, [navigation, cancel]);

  const showAccount = (userId: string) =>
    show({
      BottomSheetIconKey: BottomSheetIconKeys.informationPurple,
      ...verified,
      descriptionStyle: styles.description,
      FooterComponent: () => (
        <>
          <Link text={words.downloadLink} onPress={() => showDownloads(userId)} />
          <Text text={words.description} style={styles.hint} />
        </>
      ),
      acceptCloses: true,
      acceptHandler: () => onVerified(userId),
    });

  // Carries `userId` along so that accepting this sheet can return to the account sheet without
  // another request.
  const showDownloads = (userId: string) =>
    show({
      BottomSheetIconKey: BottomSheetIconKeys.informationPurple,
      ...downloads,
      descriptionStyle: styles.description,
      FooterComponent: () => (
        <View style={styles.links}>
          <Link text={links.win64LinkTitle} address={cameraServerDownloads.win64} />
          <Link text={links.win32LinkTitle} address={cameraServerDownloads.win32} />
          <Link text={links.macOSLinkTitle} address={cameraServerDownloads.macOS} />
          <Link text={links.linuxLinkTitle} address={cameraServerDownloads.linux} />
        </View>
      ),
      acceptHandler: () => showAccount(userId),
    });

  async function check() {
    // If this check takes 1 and the screen then loses focus, the counter becomes 2, and the result
    // of turn 1 is dropped below.
    const turn = ++newest.current;
    show({
      ...texts.validationLoadingBSContent.BSprops,
      descriptionStyle: styles.description,
      customIcon: () => <ActivityIndicator show />,
    });
    const userId = await accountOf(customerId);
    if (turn !== newest.current) return;
    if (userId) showAccount(userId);
    else
      show({
        BottomSheetIconKey: BottomSheetIconKeys.error,
        ...texts.customerValidationFailBSContentTexts.BSprops,
        descriptionStyle: styles.description,
        // Trying again runs the whole check with a new turn, beginning with the loading sheet.
        acceptHandler: () => void check(),
      });
  }
  return { check, cancel };
}

/**
 * Give either `address` or `onPress`. With both, `onPress` wins, and with neither there is nothing
 * to open.
 */
type LinkProps = { text: string; address?: string; onPress?: () => void };

function Link({ text, address, onPress }: LinkProps) {
  // `openURL` returns a promise that rejects if the address can't be opened. The catch logs that,
  // so the rejection doesn't go unhandled.
  const open = () => Linking.openURL(address!).catch((error) => log('The link has no application', error));
  return (
    <TouchableOpacity accessibilityRole="link" onPress={onPress ?? open} style={styles.link}>
      <Text text={text} style={styles.linkText} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  description: { fontSize: 16, lineHeight: 18.56, color: palette.black },
  links: { marginBottom: 20 },
  link: { alignSelf: 'center', padding: 10 },
  linkText: { fontSize: 18, fontWeight: '600', color: palette.link },
  hint: { marginTop: 10, marginBottom: 30, fontSize: 14, textAlign: 'center', color: palette.dim },
});
