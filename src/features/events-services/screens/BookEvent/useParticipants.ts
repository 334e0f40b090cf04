import { useCallback, useMemo, useState } from 'react';
import { selectCustomerProfile } from '@/features/accounts/store/customer/selectors';
import type { BusinessUnit, ClubEvent, EventOffer } from '@/foundation/models/records';
import { useAppSelector } from '@/foundation/store/hooks';
import { useSetting } from '@/foundation/store/useSetting';
import {
  type AskedDetail,
  type DetailName,
  hasNameOf,
  type ParticipantEntry,
  type PersonalDetails,
} from '../../rules/participants';
import { showSsnField } from '../../rules/showSsnField';

const nothing: Partial<PersonalDetails> = {};

export function useAskedDetail(event?: ClubEvent, businessUnit?: BusinessUnit): AskedDetail {
  const requireSsnForAge = useSetting('requireSsnForAgeCheckFromEvent') ?? undefined;
  const requireSsnForPerson = useSetting('requireSsnWithPersonConnectionFromEvent') ?? undefined;
  const { minimumAge, registerParticipantAsPerson } = event ?? {};
  if (!minimumAge && !registerParticipantAsPerson) return null;
  const asksNumber = showSsnField(
    businessUnit,
    minimumAge,
    requireSsnForAge,
    registerParticipantAsPerson,
    requireSsnForPerson,
  );
  return asksNumber ? 'ssn' : 'birthDate';
}

/** Who is entered for an event: as many as were chosen, or whom the member's priority offers name. */
export function useParticipants(count: number, offers: EventOffer[], event?: ClubEvent) {
  const profile = useAppSelector(selectCustomerProfile);
  const customerId = useAppSelector((state) => state.auth.customerId);
  const isMemberFixed = !useSetting('allowSetParticipantsForEvent', event?.businessUnit?.id);
  const [typed, setTyped] = useState<Record<number, Partial<PersonalDetails>>>({});
  const [selected, setSelected] = useState<number[]>([]);
  /** What the member said; until then the event decides. */
  const [memberAnswer, setMemberAnswer] = useState<boolean>();
  const isMember = isMemberFixed || (memberAnswer ?? Boolean(event?.bookerAsParticipantOnWebPerDefault));

  const member = useMemo<Partial<PersonalDetails>>(() => {
    const { firstName, lastName, ssn, birthDate } = profile ?? {};
    return { firstName, lastName, ssn, birthDate };
  }, [profile]);

  const changeDetail = useCallback(
    (id: number, name: DetailName, value: string) =>
      setTyped((before) => ({ ...before, [id]: { ...before[id], [name]: value } })),
    [],
  );
  const toggleSelected = useCallback(
    (id: number) =>
      setSelected((before) => (before.includes(id) ? before.filter((other) => other !== id) : [...before, id])),
    [],
  );
  const toggleMember = useCallback(() => {
    setMemberAnswer(!isMember);
    // Who is no longer the member is somebody new, and a friend's details are not the member's.
    setTyped((before) => (!isMember && hasNameOf(member, before[1]) ? before : { ...before, 1: {} }));
  }, [isMember, member]);

  const entries: ParticipantEntry[] =
    offers.length > 0
      ? offers.map(({ participant }, index) => ({
          id: index + 1,
          known: participant ?? nothing,
          typed: typed[index + 1] ?? nothing,
          customer: participant?.customer,
          isSelected: selected.includes(index + 1),
        }))
      : Array.from({ length: count }, (_, index) => ({
          id: index + 1,
          known: index === 0 && isMember ? member : nothing,
          typed: typed[index + 1] ?? nothing,
          // Only who says so is entered as the customer.
          customer: (index === 0 && isMember && memberAnswer && customerId) || undefined,
          isSelected: false,
        }));

  return { entries, isMember, isMemberFixed, changeDetail, toggleSelected, toggleMember };
}
