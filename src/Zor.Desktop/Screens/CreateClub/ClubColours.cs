namespace Zor.Desktop;

/// <summary>The colours from which kits and badges are made, from light to dark.</summary>
static class ClubColours
{
    // csharpier-ignore
    public static readonly (string Hex, TextKey Name)[] All =
    [
        ("FFFFFF", "colour-white"), ("C9D1D3", "colour-silver"), ("7B888D", "colour-grey"), ("101417", "colour-black"),
        ("F4E9C8", "colour-cream"), ("FFE14D", "colour-yellow"), ("F2C230", "colour-gold"), ("B8862B", "colour-bronze"),
        ("FF8A1F", "colour-orange"), ("F2542D", "colour-vermilion"), ("D3202E", "colour-red"), ("8C1528", "colour-claret"),
        ("F7A6C1", "colour-pink"), ("D6368F", "colour-magenta"), ("7A3FA8", "colour-purple"), ("43235F", "colour-plum"),
        ("9CCBF0", "colour-sky"), ("2E8FE0", "colour-azure"), ("1F4E9E", "colour-blue"), ("14264F", "colour-navy"),
        ("8FE3D2", "colour-mint"), ("13A3A0", "colour-teal"), ("0E6B6B", "colour-petrol"), ("4A2F20", "colour-brown"),
        ("B9E04A", "colour-lime"), ("2FB457", "colour-green"), ("14703A", "colour-forest"), ("0E3B2A", "colour-bottle"),
    ];
}
