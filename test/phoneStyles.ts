import { StyleSheet } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';

type Attribute = true | { process?: (value: unknown) => unknown };

const known: Record<string, Attribute> = jest.requireActual(
  'react-native/Libraries/Components/View/ReactNativeStyleAttributes',
).default;

/** React Navigation gives them to phones, too. */
const OF_LIBRARIES = ['visibility'];

/** What a phone would make nothing of: properties of browsers, colours and shadows that it cannot read. */
function faultsOf(style: object): string[] {
  return Object.entries(style).flatMap(([name, value]) => {
    if (value === undefined || value === null || OF_LIBRARIES.includes(name)) return [];
    const attribute = known[name];
    if (!attribute) return [name];
    if (Number.isNaN(value)) return [`${name}: NaN`];
    if (attribute === true || !attribute.process) return [];
    try {
      return attribute.process(value) === undefined ? [`${name}: ${JSON.stringify(value)}`] : [];
    } catch (error) {
      return [`${name}: ${error}`];
    }
  });
}

export function styleFaults(drawn: ReactTestRendererJSON | string): string[] {
  if (typeof drawn === 'string') return [];
  const own = faultsOf(StyleSheet.flatten(drawn.props.style) ?? {}).map((fault) => `${drawn.type} ${fault}`);
  return [...own, ...(drawn.children ?? []).flatMap(styleFaults)];
}
