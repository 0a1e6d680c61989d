import { NgModule } from '@angular/core';
import { mapToCanActivate, RouterModule } from '@angular/router';
import { AgentCodeGuard } from '../../guards/agent-code.guard';
import { AgentCodePage } from './agent-code.page';

const screen = {
  component: AgentCodePage,
  canActivate: mapToCanActivate([AgentCodeGuard]),
  canDeactivate: [(page: AgentCodePage) => page.leave()],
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
