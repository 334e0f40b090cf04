import type { ServiceProduct } from '@/foundation/models/records';

/** What can be chosen among, led by the entry that stands for all of it. */
export const getServiceOptions = (products: ServiceProduct[], all: string) => [
  all,
  ...[...new Set(products.map(({ name }) => name))].sort(),
];

/** The choice after a press. It holds the first option exactly while it holds all the others. */
export const toggleOption = (options: string[], chosen: string[], pressed: string) => {
  const [all = '', ...others] = options;
  if (pressed === all) return chosen.includes(all) ? [] : options;
  if (chosen.includes(pressed)) return chosen.filter((option) => option !== pressed && option !== all);
  const next = [...chosen, pressed];
  return others.every((option) => next.includes(option)) ? options : next;
};

/** The chosen services that a facility offers, each once. */
export const getChosenServices = (products: ServiceProduct[], chosenNames: string[], facilityId?: number) => {
  const chosen = products.filter(
    ({ name, businessUnits }) =>
      chosenNames.includes(name) && (!facilityId || businessUnits?.some(({ id }) => id === facilityId)),
  );
  const names = new Map(chosen.map(({ id, name }) => [id, name]));
  return { ids: [...names.keys()], names: [...names.values()] };
};
