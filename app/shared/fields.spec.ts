import { Component, signal, type Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { FormControl, ReactiveFormsModule, Validators } from '@angular/forms';
import { provideTranslateService } from '@ngx-translate/core';
import { DateHourComponent, dateHourControls } from './date-hour/date-hour.component';
import { DatePickerComponent } from './date-picker/date-picker.component';
import { InputAutocompleteComponent } from './input-autocomplete/input-autocomplete.component';
import { InputFieldComponent } from './input-field/input-field.component';
import { ItemSwitchComponent } from './item-switch/item-switch.component';
import { SelectSearchComponent } from './select-search/select-search.component';
import { SelectComponent } from './select/select.component';
import { TimePickerComponent } from './time-picker/time-picker.component';

beforeEach(() => {
  // The test's document has no layout to scroll or watch.
  Element.prototype.scrollIntoView = () => undefined;
  vi.stubGlobal(
    'ResizeObserver',
    class {
      observe = () => undefined;
      disconnect = () => undefined;
    },
  );
  TestBed.configureTestingModule({ providers: [provideTranslateService()] });
});

/** Draws a screen with one widget and acts on it as a user does. */
async function draw<Screen>(screen: Type<Screen>) {
  const fixture = TestBed.createComponent(screen);
  await fixture.whenStable();
  const page: HTMLElement = fixture.nativeElement;
  const box = () => page.querySelector('input')!;
  const tap = async (element: HTMLElement) => {
    element.click();
    await fixture.whenStable();
  };
  return {
    page,
    screen: fixture.componentInstance,
    stable: () => fixture.whenStable(),
    box,
    tap,
    open: () => tap(box()),
    type: async (text: string) => {
      box().value = text;
      box().dispatchEvent(new Event('input', { bubbles: true }));
      await fixture.whenStable();
    },
    rows: () => [...page.querySelectorAll('.option')].map((row) => row.textContent.trim()),
    press: async (...keys: string[]) => {
      for (const key of keys) {
        box().dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true, cancelable: true }));
        await fixture.whenStable();
      }
    },
    pick: (text: string) =>
      tap(
        [...page.querySelectorAll<HTMLElement>('button')].find(
          (button) => button.textContent.trim() === text,
        )!,
      ),
  };
}

describe('the input field', () => {
  @Component({
    imports: [InputFieldComponent, ReactiveFormsModule],
    template: `<app-input-field id="phone" [formControl]="control" [control]="control" [maxlength]="5" />`,
  })
  class Screen {
    readonly control = new FormControl('', [Validators.pattern(/^\d+$/), Validators.minLength(3)]);
  }

  it('explains its errors while the user types, in a fixed order', async () => {
    const { page, type, screen } = await draw(Screen);
    const messages = () => [...page.querySelectorAll('.message')].map((line) => line.textContent);
    screen.control.setValue('a');
    expect(messages()).toEqual([]);

    await type('ab');
    expect(messages()).toEqual(['COMMON.FORMS.ERRORS.MINLENGHT', 'COMMON.FORMS.ERRORS.PATTERN']);
    await type('123');
    expect(messages()).toEqual([]);
  });

  it('gives its identifier to the text box alone', async () => {
    const { page, box } = await draw(Screen);
    expect([...page.querySelectorAll('#phone')]).toEqual([box()]);
  });
});

describe('the select', () => {
  @Component({
    imports: [SelectComponent],
    template: `<app-select
      [control]="control"
      [options]="options()"
      defaultOption="---"
      [searchSelect]="true"
      (newValueSelect)="picked.push($event)"
    />`,
  })
  class Screen {
    readonly control = new FormControl<string | number | null>('');
    readonly options = signal([
      { value: 'Abc', code: '5' },
      { value: 'xab', code: 'x' },
    ]);
    readonly picked: unknown[] = [];
  }

  it('narrows its entries while the user types', async () => {
    const { type, rows, pick, screen } = await draw(Screen);
    await type('AB');
    expect(rows()).toEqual(['Abc', 'xab']);
    await type('zz');
    expect(rows()).toEqual(['Without results']);
    await pick('Without results');
    expect(screen.picked).toEqual([]);
    await type('');
    expect(rows()).toEqual(['---', 'Abc', 'xab']);
  });

  it('shows the text of the code that the control holds', async () => {
    const { box, open, pick, stable, screen } = await draw(Screen);
    const shows = async (code: string | number | null) => {
      screen.control.setValue(code);
      await stable();
      return box().value;
    };
    expect(box().value).toBe('---');
    expect(await shows(5)).toBe('Abc');
    expect(await shows('')).toBe('');
    expect(await shows('y')).toBe('');
    screen.options.update((options) => [...options, { value: 'Late', code: 'y' }]);
    await stable();
    expect(box().value).toBe('Late');

    await open();
    await pick('---');
    expect([box().value, screen.control.value, screen.picked]).toEqual(['', null, [null]]);
  });

  it('closes at a tap outside, even if what was tapped inside is gone by then', async () => {
    const { open, pick, tap, rows, screen } = await draw(Screen);
    await open();
    await pick('Abc');
    expect(screen.control.touched).toBe(false);
    await open();
    expect(rows()).not.toEqual([]);
    await tap(document.body);
    expect(rows()).toEqual([]);
    expect(screen.control.touched).toBe(true);
  });
});

describe('the searchable select', () => {
  @Component({
    imports: [SelectSearchComponent],
    template: `<app-select-search [control]="control" [options]="options()" />`,
  })
  class Screen {
    readonly control = new FormControl('-Selección');
    readonly options = signal([
      { name: 'Selección', id: '' },
      { name: 'Madrid-Centro', id: '02' },
      { name: 'Norte', id: '03' },
    ]);
  }

  it('finds rows by code and name, and shows the name and writes the code of the picked one', async () => {
    const { box, type, rows, pick, open, screen } = await draw(Screen);
    await type('03');
    expect(rows()).toEqual(['03 - Norte']);
    await type('madrid');
    await pick('02 - Madrid-Centro');
    expect([box().value, screen.control.value]).toEqual(['Madrid-Centro', '02']);
    await open();
    await type('');
    await pick('Selección');
    expect([box().value, screen.control.value]).toEqual(['', '']);
  });

  it('lists what holds a value written by the screen, but all of a new list', async () => {
    const { box, open, rows, stable, screen } = await draw(Screen);
    screen.control.setValue('02-Madrid-Centro');
    await open();
    expect([box().value, rows()]).toEqual(['Madrid-Centro', ['02 - Madrid-Centro']]);
    screen.control.setValue('-Selección');
    await stable();
    expect([box().value, rows().length]).toEqual(['', 3]);
    screen.control.setValue('04-Sur');
    screen.options.set([
      { name: 'Sur', id: '04' },
      { name: 'Este', id: '05' },
    ]);
    await stable();
    expect([box().value, rows()]).toEqual(['Sur', ['04 - Sur', '05 - Este']]);
  });

  it('shows the choice again when another search is given up', async () => {
    const { box, type, rows, pick, open, tap, screen } = await draw(Screen);
    await type('zz');
    await tap(document.body);
    await open();
    expect([box().value, rows().length]).toEqual(['', 3]);
    await pick('02 - Madrid-Centro');
    await type('Nor');
    await tap(document.body);
    expect([box().value, screen.control.value]).toEqual(['Madrid-Centro', '02']);
  });
});

describe('the autocomplete', () => {
  @Component({
    imports: [InputAutocompleteComponent],
    template: `<app-input-autocomplete
      [control]="control"
      [options]="options()"
      [staticOptions]="staticOptions()"
      (optionClick)="picked.push([$event, control.value])"
    />`,
  })
  class Screen {
    readonly control = new FormControl('');
    readonly options = signal(['10-AB', '20-CD']);
    readonly staticOptions = signal(false);
    readonly picked: unknown[] = [];
  }

  it('suggests the options that hold the text', async () => {
    const { type, rows, pick, screen } = await draw(Screen);
    await type('ab');
    expect(rows()).toEqual(['10-AB']);
    await type('');
    expect(rows()).toEqual(['10-AB', '20-CD']);
    await pick('20-CD');
    expect(screen.picked).toEqual([[0, '20-CD']]);
  });

  it('is used by keyboard alone, and Enter reaches the screen unless it picks', async () => {
    const { page, press, open, rows, screen } = await draw(Screen);
    let confirmed = 0;
    page.addEventListener('keydown', ({ key }) => key === 'Enter' && confirmed++);
    await open();
    await press('Enter', 'Escape');
    expect([confirmed, rows()]).toEqual([1, []]);
    await press('ArrowDown');
    expect(rows()).toEqual(['10-AB', '20-CD']);
    await press('ArrowDown', 'ArrowDown', 'ArrowDown', 'Enter');
    expect([confirmed, screen.picked, rows()]).toEqual([1, [[0, '20-CD']], []]);
  });

  it('suggests what the screen found until the text changes', async () => {
    const { type, rows, pick, stable, screen } = await draw(Screen);
    screen.staticOptions.set(true);
    await type('an');
    expect(rows()).toEqual([]);
    screen.options.set(['Ana', 'Juan']);
    await stable();
    expect(rows()).toEqual(['Ana', 'Juan']);
    await pick('Juan');
    expect([screen.picked, rows()]).toEqual([[[1, 'Juan']], []]);
  });
});

describe('the date and time pickers', () => {
  @Component({
    imports: [DatePickerComponent, TimePickerComponent],
    template: `
      <app-date-picker [control]="date" minDate="03/05/2021" (changeValue)="changes.push($event)" />
      <app-time-picker [control]="hour" [hours]="['10:00', '10:30']" minHour="10:15" />
    `,
  })
  class Screen {
    readonly date = new FormControl('15/03/2021');
    readonly hour = new FormControl('');
    readonly changes: string[] = [];
  }

  it('write what is picked, within their bounds', async () => {
    const { page, open, tap, pick, screen } = await draw(Screen);
    await open();
    expect(page.querySelector('.daySelected')!.textContent.trim()).toBe('15');
    await pick('4');
    expect(screen.changes).toEqual([]);
    await pick('5');
    expect([screen.date.value, screen.changes]).toEqual(['05/03/2021', ['05/03/2021']]);

    await tap(page.querySelector('app-time-picker input')!);
    await pick('10:00');
    expect(screen.hour.value).toBe('');
    await pick('10:30');
    expect(screen.hour.value).toBe('10:30');
    expect(page.querySelector('.hours')).toBeNull();
  });
});

describe('a typed date', () => {
  @Component({
    imports: [DatePickerComponent],
    template: `<app-date-picker [control]="date" [minDate]="minDate()" />`,
  })
  class Screen {
    readonly date = new FormControl('');
    readonly minDate = signal<string | undefined>(undefined);
  }

  it.each([
    ['1/2/1985', undefined, '01/02/1985'],
    ['3/9/40', undefined, '03/09/1940'],
    ['3/9/22', undefined, '03/09/1922'],
    ['31/12/21', undefined, '31/12/2021'],
    ['3/9/40', '03/15/2021', '03/09/2040'],
    ['31/2/27', '03/15/2021', '31/2/27'],
  ])(
    '%s, where days begin at %s, is %s at once, and stands there so afterwards',
    async (text, first, day) => {
      vi.useFakeTimers({ toFake: ['Date'], now: new Date('2021-03-15T10:17') });
      const { box, type, stable, screen } = await draw(Screen);
      screen.minDate.set(first);
      await stable();
      await type(text);
      expect([box().value, screen.date.value]).toEqual([text, day]);
      box().dispatchEvent(new Event('blur'));
      await stable();
      expect([box().value, screen.date.value]).toEqual([day, day]);
      vi.useRealTimers();
    },
  );

  it('may be the beginning of a longer one until the user goes elsewhere', async () => {
    const { box, type, stable, screen } = await draw(Screen);
    await type('5/6/19');
    expect(screen.date.value).toBe('5/6/19');
    box().dispatchEvent(new Event('blur'));
    await stable();
    expect([box().value, screen.date.value]).toEqual(['05/06/2019', '05/06/2019']);
  });
});

describe('the day with its hour', () => {
  @Component({
    imports: [DateHourComponent],
    template: `<app-date-hour [date]="controls.date" [hour]="controls.hour" />`,
  })
  class Screen {
    readonly controls = dateHourControls();
  }

  it('must lie ahead, and another day asks for an hour anew', async () => {
    vi.useFakeTimers({ toFake: ['Date'], now: new Date('2021-03-15T10:17') });
    const { type, screen } = await draw(Screen);
    const { date, hour } = screen.controls;
    const fault = () => Object.keys({ ...date.errors, ...hour.errors });

    await type('14/03/2021');
    hour.setValue('10:00');
    expect(fault()).toEqual(['minDateInvalid']);
    await type('15/03/2021');
    expect(fault()).toEqual(['required']);
    hour.setValue('10:00');
    expect(fault()).toEqual(['minHourInvalid']);
    await type('16/03/2021');
    hour.setValue('10:00');
    expect(fault()).toEqual([]);
    vi.useRealTimers();
  });
});

describe('the switch', () => {
  @Component({
    imports: [ItemSwitchComponent],
    template: `<qv-item-switch
      [activeSwitch]="active()"
      (onChangedSwitch)="moves.push($event.detail.checked)"
    />`,
  })
  class Screen {
    readonly active = signal(true);
    readonly moves: boolean[] = [];
  }

  it('reports moves by the user and by the screen, each once', async () => {
    const { page, stable, screen } = await draw(Screen);
    const toggle = page.querySelector('ion-toggle')!;
    expect(screen.moves).toEqual([]);
    toggle.dispatchEvent(new CustomEvent('ionChange', { detail: { checked: false } }));
    await stable();
    screen.active.set(false);
    await stable();
    expect(screen.moves).toEqual([false]);
    screen.active.set(true);
    await stable();
    expect(screen.moves).toEqual([false, true]);
  });
});
