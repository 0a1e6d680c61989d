import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { LinkService } from './link.service';

let service: LinkService;
let http: HttpTestingController;

beforeEach(() => {
  TestBed.configureTestingModule({ providers: [provideHttpClient(), provideHttpClientTesting()] });
  service = TestBed.inject(LinkService);
  http = TestBed.inject(HttpTestingController);
  vi.spyOn(console, 'error').mockReturnValue();
});

const request = () => http.expectOne(({ url }) => url.endsWith('getTidewellLinksService'));

it.each([
  ['a failed load', () => request().flush(null, { status: 500, statusText: 'Error' })],
  ['an answer without links', () => request().flush({})],
])('after %s, whoever asked gets the link that a later call loads', (_, fail) => {
  const found: unknown[] = [];
  service.getTidewellLink('Garages').subscribe((url) => found.push(url));
  fail();
  service.getTidewellLink('Missing').subscribe((url) => found.push(url));
  expect(found).toEqual([]);
  request().flush({ links: [{ key: 'urlGarages', value: 'https://a.example' }] });
  expect(found).toEqual(['https://a.example', undefined]);
});

it('loads the table once, and takes the later of two keys that differ in case only', () => {
  service.getTidewellLinks().subscribe();
  request().flush({
    links: [
      { key: 'urlFacebook', value: 'https://old.example' },
      { key: 'URLFACEBOOK', value: 'https://new.example' },
    ],
  });
  const found = vi.fn();
  service.getTidewellLink('Facebook').subscribe(found);
  expect(found).toHaveBeenCalledExactlyOnceWith('https://new.example');
  http.verify();
});
