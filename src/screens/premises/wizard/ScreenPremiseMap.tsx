/*
 * Lets the user choose a point by tapping a map or searching for an address, and passes the
 * point's address to the form. For an edited premise the current record is loaded before the map
 * is shown. Each choice starts a geocoder request that is kept in a ref, and continuing waits for
 * the answer to the latest choice. The draft that the later steps share is created here, so it
 * lasts as long as this screen stays mounted.
 */
import { useRef, useState } from 'react';
import { FilledButton } from '@/components/kit/FilledButton';
import { ActivityIndicator, StyleSheet, View } from '@/components/kit/kit';
import { CurrentRecord } from '@/components/loading/CurrentRecord';
import { Loading } from '@/components/loading/Loading';
import { useLoad } from '@/components/loading/useLoad';
import { AlertBottomSheet, BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { useSheet } from '@/components/sheets/useSheet';
import { wizardStep as colors } from '@/components/theme/palette';
import { _getPremiseDetails, _getSelectedLocationDetails } from '@/core/backend/premises';
import { content } from '@/core/backend/results';
import type { Navigation, ScreenProps } from '@/core/navigation/screen';
import { positionOf } from '@/core/position';
import { useSizes } from '@/core/sizes/sizes';
import { useAction } from '@/core/useAction';
import { PlaceMap } from '@/platform/PlaceMap';
import { currentPosition, type Position } from '@/platform/position';
import { premiseForm } from '@/texts/sections';
import { useTexts } from '@/texts/texts';
import { AddressSearch } from './AddressSearch';
import { newDraft, type LocationInfo, type PremiseFormParams, type PremiseMapParams } from './data';

/** Where the map opens if the phone's position is unknown. */
const fallback = { centre: { latitude: 41.06, longitude: 28.97 } };

/**
 * A refused or failed position is turned into the fallback, so this promise doesn't reject. The
 * fallback sets no span and leaves that to the map.
 */
const aroundPhone = () =>
  currentPosition().then(
    (centre) => ({ centre, span: 0.0032 }),
    () => fallback,
  );

/**
 * Goes under the geocoder's answer, so a field that the answer leaves out is an empty string and
 * not undefined.
 */
const emptyAddress: LocationInfo = { resaddress: '', city: '', district: '', zipCode: '' };

/**
 * The address of a point. If the geocoder doesn't answer, a stored premise keeps its address: the marker may only have
 * been corrected, and the form can't change the city.
 */
async function locationOf(point: Position, stored: LocationInfo): Promise<LocationInfo> {
  const found = await content(_getSelectedLocationDetails(point));
  // The new point overrides the position while the stored texts remain. For a new premise stored
  // is empty, so the result is just the point.
  if (!found) return { ...stored, ...point };
  // Later spreads win: the found fields replace the empty ones, and the position comes last. The
  // geocoder's own position is preferred, and the chosen point is used if the answer has none.
  return { ...emptyAddress, ...found, ...(positionOf(found) ?? point) };
}

/** The first step: marks on a map where the premise stands. */
export function ScreenPremiseMap({ navigation, route }: ScreenProps<PremiseMapParams>) {
  const { params } = route;
  // A new premise has nothing to load. An edited one is fetched again by its id, because the
  // record in the params may be older than the one in the backend.
  if (!params.premise) return <PremiseMap navigation={navigation} params={params} />;
  const { customerId } = params;
  return (
    <CurrentRecord id={params.premise.id} load={(premiseId) => _getPremiseDetails({ premiseId, customerId })}>
      {(current) => <PremiseMap navigation={navigation} params={{ ...params, premise: current }} />}
    </CurrentRecord>
  );
}

type Props = { navigation: Navigation; params: PremiseMapParams };

function PremiseMap({ navigation, params }: Props) {
  // Separates the position from the texts. The rest, address, is the fallback for a newly chosen
  // point and so can't bring the old coordinates back.
  const { latitude, longitude, ...address } = params.premise?.address ?? {};
  const stored = positionOf({ latitude, longitude });
  const texts = useTexts((table) => premiseForm(table).ScreenPremiseMap);
  const sizes = useSizes(designValues);
  const notice = useSheet(AlertBottomSheet);

  // The initializer runs once per mount. A draft made on each render would lose the areas that the
  // user has entered when coming back from a later step.
  const [draft] = useState(() => newDraft(params));
  const start = useLoad(async () => (stored ? { centre: stored } : aroundPhone()));
  // The buttons and the search stay hidden until the map reports that it is ready.
  const [ready, setReady] = useState(false);
  // The last point chosen, by tap or by search. Once set, it replaces the whole starting view,
  // including its span.
  const [selected, setSelected] = useState<Position>();
  // Kept apart from selected, because a search can move the map without placing a marker.
  const [marker, setMarker] = useState(stored);
  const [text, setText] = useState('');
  // Holds a finished address or the request for one. It starts with the stored address, so an
  // unmoved marker needs no geocoder request. It is a ref because code that resumes after an await
  // must see the latest value, not that of its own render.
  const location = useRef<LocationInfo | Promise<LocationInfo>>({ ...address, ...stored });

  // Used by taps and search results alike. shown is the text to display until the geocoder
  // answers.
  const select = (point: Position, shown: string) => {
    setSelected(point);
    setText(shown);
    const answer = locationOf(point, address);
    // Replacing the promise outdates earlier ones. If A is chosen and then B, a late answer for A
    // no longer equals location.current and leaves the text alone.
    location.current = answer;
    void answer.then(({ resaddress }) => {
      // Text that the user has typed since isn't overwritten.
      if (answer === location.current && resaddress) setText((now) => (now === shown ? resaddress : now));
    });
  };

  const proceed = useAction(async () => {
    // A search alone doesn't satisfy this: the user has to tap the map to place the first marker.
    if (!marker) {
      const { title, description, cancel } = texts.errors.noMarker;
      notice.show({
        BottomSheetIconKey: BottomSheetIconKeys.warning,
        title,
        description,
        cancelButtonText: cancel,
      });
      return;
    }
    const locationInfo = await newest(location);
    // The user went back meanwhile: don't open the next step.
    if (!navigation.isFocused()) return;
    // params holds the freshly loaded premise when editing, so the form starts from current
    // values.
    const next: PremiseFormParams = { ...params, locationInfo, draft };
    navigation.navigate('ScreenPremiseForm', next);
  });

  return (
    <View style={styles.page}>
      {start.data ? (
        <PlaceMap
          {...(selected ? { centre: selected } : start.data)}
          marker={marker}
          onReady={() => setReady(true)}
          onPress={(point) => {
            // A tap sets the marker at once and keeps the text in the search field until the
            // address arrives.
            setMarker(point);
            select(point, text);
          }}
        />
      ) : (
        <Loading />
      )}
      {ready && (
        <>
          <View style={[styles.buttons, sizes.buttonsRowSize]}>
            <FilledButton
              colors={colors.cancelButton}
              buttonStyle={[styles.button, sizes.buttonSize]}
              buttonText={texts.cancel}
              buttonTextStyle={sizes.cancelButtonTextSize}
              onPress={navigation.goBack}
            />
            <FilledButton
              colors={colors.blueButton}
              buttonStyle={[styles.button, sizes.buttonSize]}
              buttonText={texts.continue}
              buttonTextStyle={sizes.continueButtonTextSize}
              indicator={proceed.busy && <ActivityIndicator show />}
              onPress={proceed.run}
            />
          </View>
          <AddressSearch
            text={text}
            onChangeText={setText}
            noResult={texts.noResult}
            onPick={({ name, ...coordinates }) => {
              const point = positionOf(coordinates);
              // A search result without a usable position is ignored.
              if (!point) return;
              // An existing marker follows the search result. Without one, the map just centres
              // there and the user marks the exact spot.
              if (marker) setMarker(point);
              select(point, name);
            }}
          />
        </>
      )}
    </View>
  );
}

/** Waits again if the user has chosen another point during the request. */
async function newest<Answer>(asked: { current: Answer }): Promise<Awaited<Answer>> {
  // The request is remembered before waiting and compared afterwards. If A was replaced by B in
  // the meantime, A's answer is dropped and the wait starts over with B. A finished address passes
  // straight through, since await accepts plain values.
  const { current } = asked;
  const answer = await current;
  return current === asked.current ? answer : newest(asked);
}

/**
 * Each variableName is the key under which the component reads the result from sizes, so the two
 * must be renamed together.
 */
const designValues = [
  {
    variableName: 'buttonsRowSize',
    values: { modelHeight: 640, modelPaddingBottom: 20, modelPaddingLeft: 10, modelPaddingRight: 10 },
  },
  { variableName: 'buttonSize', values: { modelHeight: 50, modelMarginLeft: 10, modelMarginRight: 10 } },
  { variableName: 'cancelButtonTextSize', values: { modelFontSize: 14 } },
  { variableName: 'continueButtonTextSize', values: { modelFontSize: 16 } },
] as const;

/**
 * The button row covers at least 80% of the map's height. With 'box-none' the row itself takes no
 * touches, so taps above the buttons still reach the map.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  // The height comes from the design. The limits keep the buttons near the bottom of a low window or an upright tablet.
  buttons: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    minHeight: '80%',
    maxHeight: '100%',
    flexDirection: 'row',
    alignItems: 'flex-end',
    pointerEvents: 'box-none',
  },
  button: { flex: 1 },
});
