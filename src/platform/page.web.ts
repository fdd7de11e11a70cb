import { AppRegistry } from 'react-native';
import { keepDragsFromPressing } from './drags.web';

const pressable = ['tab', 'radio', 'checkbox', 'combobox'].map((role) => `[role="${role}"]`).join();

/** The library's own controls take Enter, but the space bar only as buttons: it would scroll a list of choices away. */
function pressBySpace(event: KeyboardEvent) {
  const control = event.target as HTMLElement;
  if (event.key !== ' ' || !control.matches(pressable)) return;
  event.preventDefault();
  if (!event.repeat) control.click();
}

export function startInPage(name: string) {
  const style = document.createElement('style');
  // The navigation leaves covered screens in the page, where the keyboard would still reach them. What only the
  // program can focus is no control and needs no outline. A date's own field is unseen, so its surroundings wear the
  // outline. A double click on a control would mark the words around it. Nobody hears of a mouse that is let go over a
  // disabled field: the button from which it was dragged there would stay faded.
  style.textContent = `
    [aria-hidden="true"] * { visibility: hidden !important }
    [tabindex="-1"]:focus { outline: none }
    :has(> [type="date"]:focus-visible, > [type="time"]:focus-visible) { outline: auto -webkit-focus-ring-color }
    [role="button"], [role="tab"], [role="radio"], [role="checkbox"], [role="combobox"] { user-select: none }
    :disabled { pointer-events: none }
  `;
  document.head.append(style);
  keepDragsFromPressing();
  document.addEventListener('keydown', pressBySpace);

  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
}

/** By it a browser reads the page aloud, divides words and offers a translation. */
export const setPageLanguage = (language: string) => (document.documentElement.lang = language);
