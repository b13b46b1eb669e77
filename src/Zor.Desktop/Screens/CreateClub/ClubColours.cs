namespace Zor.Desktop;

/// <summary>The cloths and enamels from which kits and badges are made, from light to dark.</summary>
static class ClubColours
{
    // csharpier-ignore
    public static readonly (string Hex, string Name)[] All =
    [
        ("FFFFFF", Translation.Key("colour-white")), ("C9D1D3", Translation.Key("colour-silver")), ("7B888D", Translation.Key("colour-grey")), ("101417", Translation.Key("colour-black")),
        ("F4E9C8", Translation.Key("colour-cream")), ("FFE14D", Translation.Key("colour-yellow")), ("F2C230", Translation.Key("colour-gold")), ("B8862B", Translation.Key("colour-bronze")),
        ("FF8A1F", Translation.Key("colour-orange")), ("F2542D", Translation.Key("colour-vermilion")), ("D3202E", Translation.Key("colour-red")), ("8C1528", Translation.Key("colour-claret")),
        ("F7A6C1", Translation.Key("colour-pink")), ("D6368F", Translation.Key("colour-magenta")), ("7A3FA8", Translation.Key("colour-purple")), ("43235F", Translation.Key("colour-plum")),
        ("9CCBF0", Translation.Key("colour-sky")), ("2E8FE0", Translation.Key("colour-azure")), ("1F4E9E", Translation.Key("colour-blue")), ("14264F", Translation.Key("colour-navy")),
        ("8FE3D2", Translation.Key("colour-mint")), ("13A3A0", Translation.Key("colour-teal")), ("0E6B6B", Translation.Key("colour-petrol")), ("4A2F20", Translation.Key("colour-brown")),
        ("B9E04A", Translation.Key("colour-lime")), ("2FB457", Translation.Key("colour-green")), ("14703A", Translation.Key("colour-forest")), ("0E3B2A", Translation.Key("colour-bottle")),
    ];
}
