import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';

/** One action; the page gets it back whole, with whatever else it holds. */
export interface ContractAction {
  /** A picture's own address. */
  icon: string;
  title: string;
}

/** What can be done with a policy: side by side in small windows, one below the other in large ones. */
@Component({ tag: 'tw-contract-actions', styleUrl: 'tw-contract-actions.css', shadow: true })
export class TwContractActions {
  @Prop() contractActions: ContractAction[];
  @Prop() padding: boolean;
  /** The titles are black, otherwise red. */
  @Prop() isBlackVersion = false;

  @Event() eventButton: EventEmitter<ContractAction>;

  render() {
    return (
      <footer class={{ padded: this.padding, black: this.isBlackVersion }}>
        {this.contractActions?.map((action) => (
          <button type="button" onClick={() => this.eventButton.emit(action)}>
            <img src={action.icon} alt="" />
            <span class="description">{action.title}</span>
          </button>
        ))}
      </footer>
    );
  }
}
