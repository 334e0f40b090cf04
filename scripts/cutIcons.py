"""Draws the app's icons into one font: all of Feather, and the filled ones from two larger sets.

npm install --no-save @expo/vector-icons
python3 scripts/cutIcons.py

It needs fonttools. A new filled icon is a line in FILLED.
"""
import json
from fontTools.fontBuilder import FontBuilder
from fontTools.pens.transformPen import TransformPen
from fontTools.pens.ttGlyphPen import TTGlyphPen
from fontTools.ttLib import TTFont

SETS = 'node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons'
FILLED = {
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
SIZE = 512  # all sets draw in a square of this size, most of them with its foot this far below the line
FOOT = 64

codes, glyphs, widths = {}, {'.notdef': TTGlyphPen(None).glyph()}, {'.notdef': SIZE}


def read_set(name):
    with open(f'{SETS}/glyphmaps/{name}.json') as file:
        return TTFont(f'{SETS}/Fonts/{name}.ttf'), json.load(file)


def draw(icon, font, place, lift):
    pen = TTGlyphPen(None)
    drawn = font.getGlyphSet()[font.getBestCmap()[place]]
    drawn.draw(TransformPen(pen, (1, 0, 0, 1, 0, lift)))
    glyphs[icon], widths[icon] = pen.glyph(), drawn.width
    codes[icon] = 0xE000 + len(codes)


feather, places = read_set('Feather')
for icon, place in places.items():
    draw(icon, feather, place, 0)
for name, icons in FILLED.items():
    font, places = read_set(name)
    for icon, there in icons.items():
        draw(icon, font, places[there], -font['hhea'].descent - FOOT)

line = feather['hhea']
builder = FontBuilder(SIZE, isTTF=True)
builder.setupGlyphOrder(list(glyphs))
builder.setupCharacterMap({code: icon for icon, code in codes.items()})
builder.setupGlyf(glyphs)
builder.setupHorizontalMetrics(
    {icon: (widths[icon], glyph.xMin if glyph.numberOfContours else 0) for icon, glyph in glyphs.items()}
)
builder.setupHorizontalHeader(ascent=line.ascent, descent=line.descent, lineGap=line.lineGap)
# An iPhone loads no font without the last of these names.
builder.setupNameTable({'familyName': 'Icons', 'styleName': 'Regular', 'psName': 'Icons-Regular'})
builder.setupOS2(
    sTypoAscender=line.ascent,
    sTypoDescender=line.descent,
    sTypoLineGap=line.lineGap,
    usWinAscent=line.ascent,
    usWinDescent=-line.descent,
)
builder.setupPost(keepGlyphNames=False)
builder.save('src/assets/fonts/Icons.ttf')
with open('src/assets/fonts/Icons.json', 'w') as file:
    file.write(json.dumps(codes, indent=2) + '\n')
