import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { HttpClient } from '@angular/common/http';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { forkJoin } from 'rxjs';
import { operation } from '../../http/back-end';
import { AgentCodeService } from '../../services/agent-code.service';
import type { PersonalDataClient } from '../../services/client-data.records';
import { CLIENT_DATA, toClientDataParams } from '../../services/client-hand-overs';
import type { BusinessAmountResponse, RelationsResponse } from '../../services/client-profile.records';
import { HandOverService } from '../../services/hand-over.service';
import { ScreenHeaderComponent } from '../../shared/screen-header/screen-header.component';

/** Stands in for the profile of a client until that is built, and only leads to the client's data. */
@Component({
  selector: 'app-client-profile',
  imports: [IonButton, IonContent, ScreenHeaderComponent, TranslatePipe],
  template: `
    <app-screen-header title="Ficha de cliente">
      <ion-button id="more_info" (click)="openClientData()">{{
        'CLIENT_PROFILE.MORE_INFO' | translate
      }}</ion-button>
    </app-screen-header>
    <ion-content class="ion-padding"><p>Esta pantalla aún no está disponible.</p></ion-content>
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ClientProfilePage {
  private readonly http = inject(HttpClient);
  private readonly agentCodeService = inject(AgentCodeService);
  private readonly handOverService = inject(HandOverService);
  private readonly navigation = inject(NavController);

  readonly customerId = input.required({ transform: given });
  readonly potentialId = input.required({ transform: given });

  protected openClientData(): void {
    const [customerId, potentialId] = [this.customerId(), this.potentialId()];
    const about = {
      customerId,
      potentialId,
      reference: this.agentCodeService.getReference(),
      scopeList: this.agentCodeService.getScopeList(),
    };
    forkJoin({
      person: this.http.post<PersonalDataClient>(operation('getPersonalDataClient'), about),
      business: this.http.post<BusinessAmountResponse>(operation('getCustomerBusinessAmount'), about),
      relations: this.http.post<RelationsResponse>(operation('getRelacionesClient'), {
        ...about,
        customerId: potentialId || customerId,
        holder: true,
        mediator: !!customerId,
        potencial: !!potentialId,
      }),
    }).subscribe(({ person: { data, ...lists }, business, relations }) => {
      if (!data) return;
      const score = business.economicData?.likelihoodrecommend?.value;
      this.handOverService.give(CLIENT_DATA, toClientDataParams({ ...lists, data }, score, relations.client));
      void this.navigation.navigateForward('/main/client-data');
    });
  }
}

function given(id: string): string {
  return id === 'null' ? '' : id;
}
