/*
 * Draws the last page of the set-up from its props and keeps no state: a spinner while there is no
 * outcome, otherwise the panel's picture with a title and a message. A finished registration,
 * whether added or failed, also gets a Wi-Fi icon and two rows for the connections. The outcome
 * decides which buttons appear and where the continue button leads, while retrying and choosing a
 * package are left to the caller.
 */
import { returnToDevices } from '@/components/devices/returnToDevices';
import { FilledButton } from '@/components/kit/FilledButton';
import { ActivityIndicator, SafeAreaView, ScrollView, StyleSheet, Text, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import {
  SvgIconDoneLight,
  SvgIconFailedLight,
  SvgIconWifiActiveLightsvg,
  SvgIconWifiPassiveLight,
} from '@/core/icons/icons';
import { useSizes } from '@/core/sizes/sizes';
import { useTexts } from '@/texts/texts';
import { SmartPanelSvg } from './SmartPanelSvg';
import { stepTexts, variants, type Variant } from './variants';

/** `released`: the panel is disconnected and needs a package. `unanswered`: no reply came, the device may exist. */
export type Outcome = 'released' | 'added' | 'failed' | 'unanswered';

type Props = {
  variant: Variant;
  /**
   * Independent of the outcome: a failed registration can still show the internet row as done.
   */
  online: boolean;
  /** Undefined while the step is busy. */
  outcome?: Outcome;
  /** Replaces the usual message of the outcome. */
  notice?: string;
  /**
   * Called by the continue button after `released` only. After `added` or `failed` that button
   * returns to the devices.
   */
  choosePackage: () => void;
  /**
   * Offered after `failed` and `unanswered`. The caller decides whether this sends the request
   * again or goes back to the packages.
   */
  tryAgain: () => void;
};

/** The texts of a registration are Turkish in every language. */
const fixed = {
  added: {
    title: 'Cihaz Eklendi',
    message:
      '  Cihaz başarılı bir şekilde müşterinize tanımlandı. Aksesuar eklemek için cihaz detayı sayfasında ilgili yönergeleri gerçekleştirebilirsiniz.',
  },
  failed: { title: 'Cihaz Eklenemedi', message: 'İnternet bağlantınızı kontrol ediniz.' },
};

export function ResultPage({ variant, online, outcome, notice, choosePackage, tryAgain }: Props) {
  const { states, buttons } = useTexts(stepTexts(variant, 'Result'));
  const sizes = useSizes(designValues);

  const added = outcome === 'added';
  // True for exactly the two outcomes that have texts in `fixed`, which makes the lookup below
  // valid. `released` and `unanswered` take the progress title and have no message of their own,
  // so after `unanswered` only `notice` tells what happened.
  const finished = added || outcome === 'failed';
  const { title, message } = finished ? fixed[outcome] : { title: states.progress, message: '' };
  // The active icon needs both conditions. A device that was added while its panel wasn't reported
  // online gets the passive icon, a failed first row and a done second row.
  const Wifi = added && online ? SvgIconWifiActiveLightsvg : SvgIconWifiPassiveLight;

  // The button conditions overlap: `failed` shows both buttons, `unanswered` only the retry,
  // `released` and `added` only the continue button. While busy, the continue button appears,
  // dimmed and disabled, just for variants with `showsContinueWhileBusy`.
  return (
    <SafeAreaView style={styles.page}>
      {outcome ? (
        <ScrollView contentContainerStyle={styles.outcome}>
          {finished && <Wifi width={120} height={80} />}
          <SmartPanelSvg width={120} height={80} />
          <Text text={title} style={[styles.title, sizes.title]} />
          <Text text={notice ?? message} style={[styles.text, styles.message, sizes.text]} />
          {finished && <Row text={'İnternet bağlantısı\u00a0'} done={online} />}
          {finished && <Row text={'Korvane Cloud bağlantısı\u00a0'} done={added} />}
        </ScrollView>
      ) : (
        <View style={styles.waiting}>
          <ActivityIndicator show />
        </View>
      )}
      {(outcome === 'failed' || outcome === 'unanswered') && (
        <FilledButton buttonStyle={sizes.button} buttonText={buttons.tryAgain} onPress={tryAgain} />
      )}
      {/* Leaving an unconfirmed panel would mean to set it up from the start: only the way back does that. */}
      {outcome !== 'unanswered' && (outcome || variants[variant].showsContinueWhileBusy) && (
        <FilledButton
          buttonStyle={[sizes.button, !outcome && styles.locked]}
          buttonText="Devam Et"
          disabled={!outcome}
          onPress={() => (outcome === 'released' ? choosePackage() : returnToDevices())}
        />
      )}
    </SafeAreaView>
  );
}

function Row({ text, done }: { text: string; done: boolean }) {
  const sizes = useSizes(designValues);
  return (
    <View style={styles.row}>
      <Text text={text} style={[styles.text, sizes.text]} />
      {done ? <SvgIconDoneLight /> : <SvgIconFailedLight />}
    </View>
  );
}

const designValues = [
  { variableName: 'title', values: { modelFontSize: 30, modelMarginTop: 15, modelMarginBottom: 35 } },
  { variableName: 'text', values: { modelFontSize: 14 } },
  {
    variableName: 'button',
    values: { modelHeight: 60, modelMarginTop: 15, modelMarginLeft: 20, modelMarginRight: 20 },
  },
] as const;

const colors = ColorTheme.ScreenOstra365SetConnection;

/**
 * `outcome` uses flexGrow so that short content is centred and long content can still scroll.
 * `message` and `row` share the width of 70% to keep their edges in line, so change them together.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: 15, backgroundColor: colors.background },
  waiting: { flex: 1, justifyContent: 'center' },
  outcome: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  title: { textAlign: 'center', color: colors.title },
  text: { color: colors.title },
  message: { width: '70%', marginBottom: 30, textAlign: 'center' },
  row: { width: '70%', marginBottom: 15, flexDirection: 'row', justifyContent: 'space-between' },
  locked: { opacity: 0.5 },
});
