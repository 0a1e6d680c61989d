import { Component, Event, h, Mixin, Prop, State, type EventEmitter } from '@stencil/core';
import { Check } from '../../core/check';
import { ControlEventKind } from '../../core/control-events';
import { current } from '../../core/current';
import { formControl, messages } from '../../core/form-control';
import { given } from '../../core/given';
import { Icon } from '../../core/icon';
import { outside } from '../../core/outside';
import { popUp } from '../../core/pop-up';
import { onSize } from '../../core/size';
import { choiceControl, choiceTooltip } from '../choice';

/** One entry to tick. The page reads from `checked` whether it is. */
export interface CheckboxListItem {
  id: unknown;
  description: string;
  checked?: boolean;
}

interface ElementChange {
  /** The entry's position in the list, from 0. */
  selectedElementId: number;
  previousValue: CheckboxListItem;
  currentValue: CheckboxListItem;
  changeType: 'selection' | 'unselection';
}

interface MultipleChanges {
  /** The entries by their position. */
  previousListValue: Record<number, CheckboxListItem>;
  currentListValue: CheckboxListItem[];
  changeType: 'select-all' | 'unselect-all';
}

const pen = document.createElement('canvas').getContext('2d')!;

/** The descriptions in one line, with the number of those that have no room in it. */
function summary(selected: CheckboxListItem[], remaining: number): string {
  const written = selected.slice(0, selected.length - remaining).map(({ description }) => `${description};`);
  return [...written, ...(remaining ? [`+${remaining}`] : [])].join(' ');
}

/**
 * Entries to tick, any number of them. A long list stands in a menu, which opens from a line that sums up what is
 * ticked.
 */
@Component({
  tag: 'tw-checkbox-list',
  styleUrls: [
    '../../core/check.css',
    '../../core/form-control.css',
    '../../core/pop-up.css',
    'tw-checkbox-list.css',
  ],
  shadow: true,
})
export class TwCheckboxList extends Mixin(choiceTooltip, choiceControl, messages, formControl, outside) {
  @Prop() padding: boolean;
  /** "two-columns" puts two entries side by side in a large window. */
  @Prop() checkboxListVersion: string;
  /** From so many entries on they stand in a menu. */
  @Prop() dropdownMinimumItemNumber = 5;
  @Prop() topText: string;
  @Prop() selectionPlaceholderText = 'Select the elements';
  @Prop() dropdownOpenIconName = 'ios-arrow-down';
  @Prop() dropdownCloseIconName = 'ios-arrow-up';
  @Prop({ mutable: true }) checkboxElementList: CheckboxListItem[] = [];
  @Prop() itemSelectedText = 'item selected';
  @Prop() selectAllItemsText = 'Select all';
  @Prop() unselectAllItemsText = 'Reset';
  @Prop() tooltipActive: boolean;
  /** "auto" opens the menu where there is room, "top" above, any other text below. */
  @Prop() dropdownOpeningPosition: string;

  @State() isDropdownOpen = false;
  @State() openTopDropdown = false;
  /** The menu is laid out, invisible, to be measured. */
  @State() openHiddenDropdown = true;
  /** How many ticked entries have no room in the summary. */
  @State() remainingSelectedElements = 0;

  @Event() checkboxElementChange: EventEmitter<ElementChange>;
  @Event() checkboxListMultipleChanges: EventEmitter<MultipleChanges>;
  @Event() dropdownStatusChange: EventEmitter<{ isDropdownOpen: boolean }>;

  /** A tap in here counts neither as leaving the list nor as closing the menu. */
  private main?: HTMLElement;
  private summaryArea?: HTMLElement;
  private summaryWidth = 0;
  /** The user has changed the plain list and not left it yet. */
  private isBlurPending = false;

  private readonly measureSummary = onSize((width) => {
    this.summaryWidth = width;
    this.evaluateSummaryTextRemainingCounter();
  });

  private readonly holdSummary = (area?: HTMLElement): void => {
    this.summaryArea = area;
    this.measureSummary(area);
  };

  private readonly holdMenu = popUp({
    close: () => this.closeMenu(),
    placed: (place) => {
      this.openHiddenDropdown = !place;
      this.openTopDropdown = place === 'above';
    },
    side: () => {
      if (this.dropdownOpeningPosition === 'auto') return undefined;
      return this.dropdownOpeningPosition === 'top' ? 'above' : 'below';
    },
  });

  componentWillRender(): void {
    // Or the next long list would open by itself.
    if (!this.isDropdown()) this.closeMenu();
    this.evaluateSummaryTextRemainingCounter();
  }

  private entries(): CheckboxListItem[] {
    return this.checkboxElementList ?? [];
  }

  private selected(): CheckboxListItem[] {
    return this.entries().filter(({ checked }) => checked);
  }

  private isDropdown(): boolean {
    const minimum = this.dropdownMinimumItemNumber > 0 ? this.dropdownMinimumItemNumber : 5;
    return this.entries().length >= minimum;
  }

  private evaluateSummaryTextRemainingCounter(): void {
    const selected = this.selected();
    let written = 0;
    if (this.summaryArea && this.isDropdown()) {
      const { font, letterSpacing } = getComputedStyle(this.summaryArea);
      Object.assign(pen, { font, letterSpacing: letterSpacing === 'normal' ? '0px' : letterSpacing });
      const fits = (remaining: number) =>
        pen.measureText(summary(selected, remaining)).width <= this.summaryWidth - 1;
      while (written < selected.length && fits(selected.length - written - 1)) written++;
    }
    this.remainingSelectedElements = written && selected.length - written;
  }

  override inside(): HTMLElement | undefined {
    return this.main;
  }

  override tappedOutside(): void {
    this.closeMenu();
    if (this.isBlurPending) this.onEvent(ControlEventKind.BLUR);
    this.isBlurPending = false;
  }

  private closeMenu(): void {
    if (this.isDropdownOpen) this.flip();
  }

  private readonly flip = (): void => {
    if (this.isDropdownOpen) this.onEvent(ControlEventKind.BLUR);
    this.isDropdownOpen = !this.isDropdownOpen;
    this.dropdownStatusChange.emit({ isDropdownOpen: this.isDropdownOpen });
  };

  private take(entries: CheckboxListItem[]): void {
    this.checkboxElementList = entries;
    this.changed();
    this.onEvent(
      ControlEventKind.CLICK,
      this.selected().map(({ id }) => id),
    );
  }

  private toggle(tapped: CheckboxListItem): void {
    const entries = this.entries();
    // The page may have sorted copies of the list since it was drawn, or taken this one out.
    const entry = entries.includes(tapped)
      ? tapped
      : entries.find(({ id, description }) => id === tapped.id && description === tapped.description);
    if (!entry) return;
    const previousValue = { ...entry };
    entry.checked = !entry.checked;
    this.isBlurPending = !this.isDropdown();
    this.take([...entries]);
    this.holdMenu.turn();
    this.checkboxElementChange.emit({
      selectedElementId: entries.indexOf(entry),
      previousValue,
      currentValue: { ...entry },
      changeType: entry.checked ? 'selection' : 'unselection',
    });
  }

  private toggleAll(checked: boolean): void {
    const previousListValue = { ...this.entries() };
    this.take(this.entries().map((entry) => ({ ...entry, checked })));
    this.checkboxListMultipleChanges.emit({
      previousListValue,
      currentListValue: this.checkboxElementList,
      changeType: checked ? 'select-all' : 'unselect-all',
    });
  }

  private renderEntry(entry: CheckboxListItem, invalid = false) {
    // All may have been ticked since, which makes new records of them.
    const now = current(() => this.entries(), 'description');
    return (
      <label class="entry">
        <Check checked={entry.checked} invalid={invalid} onChange={() => this.toggle(now(entry))} />
        <span class="description">{entry.description}</span>
      </label>
    );
  }

  private renderList() {
    return (
      <div
        class={{ list: true, 'two-columns': this.checkboxListVersion === 'two-columns' }}
        role="group"
        aria-labelledby="top-text"
        ref={(list) => (this.main = list)}
      >
        {this.entries().map((entry) => this.renderEntry(entry, !this.disabled && this.hasMessages()))}
      </div>
    );
  }

  private renderMenu(count: number) {
    return (
      <div
        class={{ 'pop-up menu': true, above: this.openTopDropdown, hidden: this.openHiddenDropdown }}
        role="group"
        aria-labelledby="top-text"
        ref={this.holdMenu}
      >
        <div class="menu-header">
          <span>{`${count} ${this.itemSelectedText}`}</span>
          {!this.disabled && (
            <button type="button" class="touch-target" onClick={() => this.toggleAll(count === 0)}>
              {count === 0 ? this.selectAllItemsText : this.unselectAllItemsText}
            </button>
          )}
        </div>
        <div class="menu-list">
          {this.entries().map((entry, position) => [
            position > 0 && <tw-divider hrShow fullWidth />,
            this.renderEntry(entry),
          ])}
        </div>
      </div>
    );
  }

  private renderDropdown() {
    const selected = this.selected();
    return (
      <div class="selector-block" ref={(block) => (this.main = block)}>
        <button
          type="button"
          id="selector"
          class="selector"
          aria-expanded={String(this.isDropdownOpen)}
          aria-labelledby="top-text selector"
          onClick={this.flip}
        >
          <span class="selected-items-summary-text" ref={this.holdSummary}>
            {selected.length > 0 ? (
              summary(selected, this.remainingSelectedElements)
            ) : (
              <span class="placeholder">{this.selectionPlaceholderText}</span>
            )}
          </span>
          <Icon
            name={this.isDropdownOpen ? this.dropdownCloseIconName : this.dropdownOpenIconName}
            glyph
            size="2.4rem"
            color="var(--grey-13)"
          />
        </button>
        <tw-divider hrShow fullWidth />
        {this.isDropdownOpen && this.renderMenu(selected.length)}
      </div>
    );
  }

  render() {
    const hasMessages = this.hasMessages();
    return (
      <fieldset
        role="none"
        class={{ control: true, padding: this.padding, wrong: hasMessages }}
        disabled={this.disabled}
      >
        {(given(this.topText) || this.tooltipActive) && (
          <div class="top-row">
            <div id="top-text" class="top-text">
              {this.topText}
            </div>
            {this.tooltipActive && this.renderTooltip()}
          </div>
        )}
        {this.isDropdown() ? this.renderDropdown() : this.renderList()}
        {hasMessages && <div class="error-block">{this.renderMessages()}</div>}
        {this.renderInstruction({ instruction: true })}
      </fieldset>
    );
  }
}
