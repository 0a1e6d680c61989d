import { Component, h, Prop } from '@stencil/core';
import { marked } from 'marked';
import type { Mermaid } from 'mermaid';
import { safeMarkup } from '../../core/markup';
import { currentLocation, type PageLocation } from '../tw-app/page-location';

/** Shows the document that the address asks for, and draws the diagrams in it. */
@Component({ tag: 'markdown-reader', styleUrl: 'markdown-reader.css' })
export class MarkdownReader {
  /** Its `location.query` holds the `id`; without it the page's own address does. */
  @Prop() history: { location: PageLocation };

  private name: string | undefined;
  private md: string | undefined;
  private mermaid: Mermaid | undefined;
  private section: HTMLElement;

  async componentWillLoad(): Promise<void> {
    const { documents } = await import('./documents');
    const { id = '' } = this.history?.location?.query ?? currentLocation().query;
    const found = documents.get(id);
    if (!found) return;
    this.name = found.name;
    this.md = safeMarkup(await marked(found.md));
    // Their code is larger than the whole library.
    if (this.md.includes('mermaid')) await this.startDiagrams();
  }

  async componentDidLoad(): Promise<void> {
    const start = Date.now();
    const blocks = [...this.section.querySelectorAll('.mermaid, .language-mermaid')];
    this.section.setAttribute('aria-busy', 'true');
    await Promise.all(blocks.map((block, position) => this.draw(block, `graph-${start + position}`)));
    this.section.removeAttribute('aria-busy');
  }

  /** Without them the document can still be read. */
  private async startDiagrams(): Promise<void> {
    try {
      const { default: mermaid } = await import('mermaid');
      mermaid.initialize({ startOnLoad: true });
      this.mermaid = mermaid;
    } catch (error) {
      console.error(error);
    }
  }

  private async draw(block: Element, id: string): Promise<void> {
    block.id = id;
    // Or it would be drawn once more when the page has loaded.
    block.setAttribute('data-processed', 'true');
    try {
      const figure = await this.mermaid?.render(id, block.textContent ?? '', {
        availableWidth: block.clientWidth,
      });
      if (figure) block.innerHTML = figure.svg;
    } catch (error) {
      // Its text stays, where the fault can be seen.
      console.error(error);
    }
  }

  render() {
    return (
      <main class="main-container">
        <header class="default-header">
          <div class="default-header__content container-fluid">
            <h1>{this.name}</h1>
          </div>
        </header>
        <section
          id="md-container-section"
          class="page container-fluid"
          innerHTML={this.md}
          ref={(section) => section && (this.section = section)}
        />
      </main>
    );
  }
}
