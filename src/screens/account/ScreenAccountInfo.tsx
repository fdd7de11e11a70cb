import { useState } from 'react';
import { DetailTab } from '@/components/details/DetailTab';
import { FieldRows } from '@/components/details/FieldRows';
import { SafeAreaView, StyleSheet } from '@/components/kit/kit';
import { useLoad } from '@/components/loading/useLoad';
import { ColorTheme } from '@/components/theme/theme';
import { _getAccountInfo } from '@/core/backend/account';
import { rows } from '@/core/backend/results';
import { SessionStore } from '@/core/session/session';
import { useTexts } from '@/texts/texts';
import { formatAccountInfo } from './accountInfo';

/** The company's billing data; until they are there, what the account itself knows of them. */
export function ScreenAccountInfo() {
  const texts = useTexts((table) => table.ScreenAccountInfo);
  const [user] = useState(() => SessionStore.getUser());
  const billing = useLoad(async () => (await rows(_getAccountInfo(user.integratorId)))?.[0]);

  const info = formatAccountInfo(billing.data ?? user);
  const names = Object.keys(info) as (keyof typeof info)[];

  return (
    <SafeAreaView style={styles.page}>
      <DetailTab load={billing} failure={() => ({ text: texts.tryAgain, hint: texts.tryAgainDescription })}>
        <FieldRows rows={names.map((name) => ({ label: texts[name], value: info[name] }))} />
      </DetailTab>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorTheme.ScreenAccountInfo.background },
});
