import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { PlaceholderPage } from '../../shared/placeholder/placeholder.page';

const screen = { component: PlaceholderPage, data: { heading: 'Código de agente' } };

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', ...screen },
      { path: 'edit', ...screen },
    ]),
  ],
})
export class AgentCodePageModule {}
