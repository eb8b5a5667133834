import type { RootState } from '../../store'

/** For `useAppSelector`: screens hold a partner's id, since the record is a new one after each change. */
export const partnerById =
  (id: number) =>
  ({ cinema }: Pick<RootState, 'cinema'>) =>
    cinema.cardGamePersons.find(partner => partner.id === id)
