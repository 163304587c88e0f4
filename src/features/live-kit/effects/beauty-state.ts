/*
 * Keeps the three beauty levels that the device reports and, beside them, the positions of a
 * panel's sliders, which belong to the app alone. Levels are changed through native operations
 * that check the range first, while slider positions are written straight to the store.
 */
import { nativeOperation } from '../calls/operation';
import { PerLiveStore } from '../stores/per-live-store';
import { fieldReaders, readNumber } from '../stores/pushed-fields';
import { perLiveAccessor, usePerLiveAccessor } from '../stores/use-per-live-accessor';

const HIGHEST_LEVEL = 9;
/**
 * Serves as the first state and again at each reset. That works because a change of one value
 * makes a new object and leaves this one as it is.
 */
const UNTOUCHED = { whiteness: 0, smooth: 0, ruddy: 0 };

type UiValues = typeof UNTOUCHED;

interface BeautyState {
  /** From 0 to 9. */
  smoothLevel: number;
  whitenessLevel: number;
  ruddyLevel: number;
  /** Where the panel's sliders stand. The native side never gets them. */
  realUiValues: UiValues;
}

const beautyStore = new PerLiveStore<BeautyState>('BaseBeautyStore', {
  smoothLevel: 0,
  whitenessLevel: 0,
  ruddyLevel: 0,
  realUiValues: UNTOUCHED,
});

/**
 * Makes the operation for one level. The field is at once the parameter's name, the key that is
 * checked and the word in the error: a smoothLevel of 10 throws "smoothLevel must be between 0 and
 * 9", while 0 and 9 pass.
 */
const levelSetter = <Field extends string>(api: string, field: Field, failureText: string) =>
  nativeOperation<Record<Field, number>>(api, failureText, {
    given: [field],
    check({ [field]: level }) {
      if (level < 0 || level > HIGHEST_LEVEL)
        throw new Error(`${field} must be between 0 and ${HIGHEST_LEVEL}`);
    },
  });

export const beauty = perLiveAccessor({
  store: beautyStore,
  fields: fieldReaders<BeautyState>({
    smoothLevel: readNumber,
    whitenessLevel: readNumber,
    ruddyLevel: readNumber,
  }),
  operations: {
    setSmoothLevel: levelSetter('setSmoothLevel', 'smoothLevel', 'Set smooth level failed'),
    setWhitenessLevel: levelSetter('setWhitenessLevel', 'whitenessLevel', 'Set whiteness level failed'),
    setRuddyLevel: levelSetter('setRuddyLevel', 'ruddyLevel', 'Set ruddy level failed'),
  },
  forRoom: ({ add, removeAll }, liveID = '') => ({
    // Copies the values that the store holds at the moment of the call and replaces one: whiteness
    // 5 makes { whiteness: 5, smooth: 0, ruddy: 0 } of untouched values. The device's levels are
    // not touched.
    setRealUiValue: (key: keyof UiValues, value: number) =>
      beautyStore.setState(liveID, {
        realUiValues: { ...beautyStore.getState(liveID).realUiValues, [key]: value },
      }),
    // A plain read at the time of the call, which doesn't by itself make a component render again.
    getRealUiValue: (key: keyof UiValues) => beautyStore.getState(liveID).realUiValues[key],
    // Puts just the slider positions back to 0. The picture stays as it is until the level setters
    // are called.
    resetRealUiValues: () => beautyStore.setState(liveID, { realUiValues: UNTOUCHED }),
    addBeautyListener: add,
    removeBeautyListener: removeAll,
  }),
  keysNameRoom: false,
  listensWithoutRoom: true,
});

export const useBaseBeautyState = (liveID: string | undefined) => usePerLiveAccessor(beauty, liveID);
