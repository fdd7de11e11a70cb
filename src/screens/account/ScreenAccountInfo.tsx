/*
 * Loads the company's address record for the signed-in user and shows it as labelled rows. The
 * record passes through formatAccountInfo, whose keys pick the label texts, so the rows and their
 * order are decided there. The session's user has the same shape and stands in while there is no
 * loaded record. DetailTab gets the load together with the view for a failure.
 */
import { useState } from 'react';
import { DetailTab } from '@/components/details/DetailTab';
import { FieldRows } from '@/components/details/FieldRows';
import { SafeAreaView, StyleSheet, Text, View } from '@/components/kit/kit';
import { useLoad } from '@/components/loading/useLoad';
import { ColorTheme } from '@/components/theme/theme';
import { _getAccountInfo } from '@/core/backend/account';
import { rows } from '@/core/backend/results';
import { SvgIconRefreshLight } from '@/core/icons/icons';
import { SessionStore } from '@/core/session/session';
import { useSizes } from '@/core/sizes/sizes';
import { useTexts } from '@/texts/texts';
import { formatAccountInfo } from './accountInfo';

/** The company's billing data. Until they are loaded, the page shows those in the session. */
export function ScreenAccountInfo() {
  const texts = useTexts((table) => table.ScreenAccountInfo);
  const sizes = useSizes(designValues);
  // Read once, when the screen is mounted, so later renders keep the same user and integratorId.
  const [user] = useState(() => SessionStore.getUser());
  // The call gives a list, of which only the first entry is used. Without a list or with an empty
  // one the result is undefined, and the user from the session stays on the page.
  const billing = useLoad(async () => (await rows(_getAccountInfo(user.integratorId)))?.[0]);

  const info = formatAccountInfo(billing.data ?? user);
  // Object.keys returns plain strings, hence the cast: it lets each name index both the texts and
  // the values.
  const names = Object.keys(info) as (keyof typeof info)[];

  const failure = (
    <View style={styles.failure}>
      <SvgIconRefreshLight />
      <Text text={texts.tryAgain} style={[styles.tryAgain, sizes.tryAgainSize]} />
      <Text text={texts.tryAgainDescription} style={[styles.description, sizes.descriptionSize]} />
    </View>
  );

  return (
    <SafeAreaView style={styles.page}>
      <DetailTab load={billing} failure={failure}>
        <FieldRows
          labels="as written"
          rows={names.map((name) => ({ label: texts[name], value: info[name] }))}
        />
      </DetailTab>
    </SafeAreaView>
  );
}

const designValues = [
  { variableName: 'tryAgainSize', values: { modelFontSize: 20, modelMarginTop: 19 } },
  { variableName: 'descriptionSize', values: { modelWidth: 180, modelFontSize: 14, modelMarginTop: 19 } },
] as const;

const colors = ColorTheme.ScreenAccountInfo;

/**
 * Runs when the module loads, so the colours above must be defined first.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  failure: { alignItems: 'center' },
  tryAgain: { color: ColorTheme.defaultTextColor },
  description: { textAlign: 'center', color: colors.tryAgainDescription },
});
