import { NgModule } from '@angular/core';
import { mapToCanActivate, RouterModule } from '@angular/router';
import { AgentCodeGuard } from '../../guards/agent-code.guard';
import { PlaceholderPage } from '../../shared/placeholder/placeholder.page';

const screen = {
  component: PlaceholderPage,
  canActivate: mapToCanActivate([AgentCodeGuard]),
  data: { heading: 'Código de agente' },
};

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', ...screen },
      { path: 'edit', ...screen },
    ]),
  ],
})
export class AgentCodePageModule {}
