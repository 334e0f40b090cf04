"""Creates the app's icon font from all icons of Feather, and a few from two larger icon sets.

npm install --no-save @expo/vector-icons
python3 scripts/cutIcons.py

Requires the Python package fonttools. To add an icon of the larger sets, add a line to EXTRA_ICONS.
"""
import json
from fontTools.fontBuilder import FontBuilder
from fontTools.pens.transformPen import TransformPen
from fontTools.pens.ttGlyphPen import TTGlyphPen
from fontTools.ttLib import TTFont

SETS = 'node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons'
# The name of each icon in the app, and its name in the icon set.
EXTRA_ICONS = {
    'MaterialCommunityIcons': {
        'check-bold': 'check',
        'chevron-left-circle': 'chevron-left-circle',
        'minus-circle-filled': 'minus-circle',
        'plus-circle-filled': 'plus-circle',
        'text-box-check-outline': 'text-box-check-outline',
        'ticket-confirmation-outline': 'ticket-confirmation-outline',
    },
    'MaterialIcons': {
        'bar-chart-bold': 'bar-chart',
        'keyboard-arrow-down': 'keyboard-arrow-down',
        'radio-button-checked': 'radio-button-checked',
        'radio-button-unchecked': 'radio-button-unchecked',
        'search-bold': 'search',
    },
}
# In all sets, icons are squares of this size.
SIZE = 512
# In the new font, as in Feather, the squares reach this far below the baseline.
DESCENT = 64

code_points, glyphs, widths = {}, {'.notdef': TTGlyphPen(None).glyph()}, {'.notdef': SIZE}


def load_icon_set(name):
    with open(f'{SETS}/glyphmaps/{name}.json') as file:
        return TTFont(f'{SETS}/Fonts/{name}.ttf'), json.load(file)


def add_icon(icon, font, code_point, offset):
    """Copies an icon to the new font, moved up by `offset`."""
    pen = TTGlyphPen(None)
    glyph = font.getGlyphSet()[font.getBestCmap()[code_point]]
    glyph.draw(TransformPen(pen, (1, 0, 0, 1, 0, offset)))
    glyphs[icon], widths[icon] = pen.glyph(), glyph.width
    code_points[icon] = 0xE000 + len(code_points)


feather, feather_code_points = load_icon_set('Feather')
for icon, code_point in feather_code_points.items():
    add_icon(icon, feather, code_point, 0)
for name, icons in EXTRA_ICONS.items():
    font, set_code_points = load_icon_set(name)
    for icon, name_in_set in icons.items():
        add_icon(icon, font, set_code_points[name_in_set], -font['hhea'].descent - DESCENT)

metrics = feather['hhea']
builder = FontBuilder(SIZE, isTTF=True)
builder.setupGlyphOrder(list(glyphs))
builder.setupCharacterMap({code: icon for icon, code in code_points.items()})
builder.setupGlyf(glyphs)
builder.setupHorizontalMetrics(
    {icon: (widths[icon], glyph.xMin if glyph.numberOfContours else 0) for icon, glyph in glyphs.items()}
)
builder.setupHorizontalHeader(ascent=metrics.ascent, descent=metrics.descent, lineGap=metrics.lineGap)
# iOS doesn't load fonts without a psName.
builder.setupNameTable({'familyName': 'Icons', 'styleName': 'Regular', 'psName': 'Icons-Regular'})
builder.setupOS2(
    sTypoAscender=metrics.ascent,
    sTypoDescender=metrics.descent,
    sTypoLineGap=metrics.lineGap,
    usWinAscent=metrics.ascent,
    usWinDescent=-metrics.descent,
)
builder.setupPost(keepGlyphNames=False)
builder.save('src/assets/fonts/Icons.ttf')
with open('src/assets/fonts/Icons.json', 'w') as file:
    file.write(json.dumps(code_points, indent=2) + '\n')
