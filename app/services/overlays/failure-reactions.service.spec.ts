import { TestBed } from '@angular/core/testing';
import { NavController } from '@ionic/angular/nav-controller';
import { Subject } from 'rxjs';
import { AuthService } from '../session/auth.service';
import { DialogService } from './dialog.service';
import { FailureReactionsService } from './failure-reactions.service';
import { LoadingService } from './loading.service';

it('one failure of the network is told once, however late its calls fail', async () => {
  const closings: (() => void)[] = [];
  const offlineError = vi.fn(() => new Promise<void>((close) => closings.push(close)));
  TestBed.configureTestingModule({
    providers: [
      FailureReactionsService,
      { provide: AuthService, useValue: { onLogout: () => new Subject<void>() } },
      { provide: DialogService, useValue: { offlineError } },
      { provide: LoadingService, useValue: {} },
      { provide: NavController, useValue: {} },
    ],
  });
  const reactions = TestBed.inject(FailureReactionsService);
  const sentAt = performance.now();
  reactions.showOffline(sentAt);
  reactions.showOffline(sentAt);
  await new Promise((resolve) => setTimeout(resolve, 5));
  closings[0]!();
  await new Promise((resolve) => setTimeout(resolve, 5));
  reactions.showOffline(sentAt);
  expect(offlineError).toHaveBeenCalledTimes(1);
  reactions.showOffline(performance.now());
  expect(offlineError).toHaveBeenCalledTimes(2);
});
