import { buildPromotionLink } from './buildPromotionLink'

test('a promotion link carries the film page as one value, whatever stands in it', () => {
  const link = buildPromotionLink({
    deepLink: 'https://films.example/film/7?from=game&tab=1',
    domain: 'https://go.example/',
    androidPackage: 'com.example.films',
    iosBundle: 'com.example.Films',
    iosStoreId: '123',
  })
  const { origin, searchParams } = new URL(link)
  expect(origin).toBe('https://go.example')
  expect(searchParams.get('link')).toBe('https://films.example/film/7?from=game&tab=1')
  expect(searchParams.get('isi')).toBe('123')
})
