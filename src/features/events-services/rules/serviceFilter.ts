import type { ServiceProduct } from '@/foundation/models/records';

/** Returns the options of the service filter: `allOption`, which selects everything, and the names of the services. */
export const getServiceOptions = (products: ServiceProduct[], allOption: string) => [
  allOption,
  ...[...new Set(products.map(({ name }) => name))].sort(),
];

/** Returns the selected options after a press on one of them. The first option means "All": pressing it selects or
 * clears everything, and it is selected whenever all other options are. */
export const toggleOption = (options: string[], selected: string[], pressed: string) => {
  const [allOption = '', ...singleOptions] = options;
  if (pressed === allOption) return selected.includes(allOption) ? [] : options;
  if (selected.includes(pressed)) return selected.filter((option) => option !== pressed && option !== allOption);
  const newSelection = [...selected, pressed];
  return singleOptions.every((option) => newSelection.includes(option)) ? options : newSelection;
};

/** Returns the ids and names of the selected services that the facility offers, without duplicates. */
export const getSelectedServices = (products: ServiceProduct[], selectedNames: string[], facilityId?: number) => {
  const selectedProducts = products.filter(
    ({ name, businessUnits }) =>
      selectedNames.includes(name) && (!facilityId || businessUnits?.some(({ id }) => id === facilityId)),
  );
  const names = new Map(selectedProducts.map(({ id, name }) => [id, name]));
  return { ids: [...names.keys()], names: [...names.values()] };
};
