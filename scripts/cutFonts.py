# Makes the browser's fonts from those of the phones: one file for all weights, and the letters of
# seldom used scripts in another. Run it by hand after an update of the package:
#   python3 scripts/cutFonts.py
# Needs Debian's fonttools and python3-brotli.
from fontTools.designspaceLib import DesignSpaceDocument
from fontTools.subset import Options, Subsetter
from fontTools.ttLib import TTFont
from fontTools.varLib import build

INTER = 'node_modules/@expo-google-fonts/inter/'

# `src/theme/loadFonts.web.ts` names the range of the other letters, too.
PARTS = {
    # What names in Europe need, and the signs that people type.
    'Latin': [
        (0x20, 0x17F),
        (0x218, 0x21B),
        (0x2010, 0x203A),
        (0x20AC, 0x20AC),
        (0x2122, 0x2122),
        (0x2190, 0x2193),
        (0x2212, 0x2212),
        (0x2713, 0x2713),
    ],
    'OtherLetters': [(0x180, 0x217), (0x21C, 0x52F), (0x1D00, 0x1FFF)],
}

# The lightest and the heaviest weight: those between lie on a straight line, or next to it.
CUTS = {
    'Inter': {400: '400Regular/Inter_400Regular', 700: '700Bold/Inter_700Bold'},
    'InterItalic': {
        400: '400Regular_Italic/Inter_400Regular_Italic',
        800: '800ExtraBold_Italic/Inter_800ExtraBold_Italic',
    },
}


def with_all_weights(files):
    design = DesignSpaceDocument()
    design.addAxisDescriptor(
        name='Weight', tag='wght', minimum=min(files), default=min(files), maximum=max(files)
    )
    for weight, file in files.items():
        design.addSourceDescriptor(
            name=str(weight), font=TTFont(f'{INTER}{file}.ttf'), location={'Weight': weight}
        )
    return build(design)[0]


for name, files in CUTS.items():
    for part, ranges in PARTS.items():
        font = with_all_weights(files)
        # Browsers ask for no other features by themselves.
        cutter = Subsetter(
            Options(layout_features=['calt', 'ccmp', 'kern', 'liga', 'locl', 'mark', 'mkmk'])
        )
        cutter.populate(unicodes=[code for first, last in ranges for code in range(first, last + 1)])
        cutter.subset(font)
        font.flavor = 'woff2'
        font.save(f'src/assets/fonts/{name}-{part}.woff2')
