using Avalonia;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Zor.Desktop;

/// <summary>Every colour of the interface under its name. No other place writes a colour.</summary>
public static class Paint
{
    // Surfaces, dark to light.
    public static readonly IImmutableSolidColorBrush Bg = Of("#070B0D"),
        Chrome = Of("#0C1215"),
        Panel = Of("#121B1F"),
        Raise = Of("#1A262B"),
        Field = Of("#24333A"),
        Line = Of("#2C3D45"),
        Stripe = Of("#162126"),
        FieldOver = Of("#2E4049"),
        FieldPressed = Of("#1D2A30");

    /// <summary>The part of a mark that is not filled, on any surface.</summary>
    public static readonly IImmutableSolidColorBrush Hollow = Of("#2892A3A7");

    // Text, and ink for text on bright grounds.
    public static readonly IImmutableSolidColorBrush Chalk = Of("#F4F7F5"),
        T2 = Of("#B6C4C6"),
        T3 = Of("#92A3A7"),
        Ink = Of("#0B1113");

    // The only accent colour, which marks what to press now.
    public static readonly IImmutableSolidColorBrush Bib = Of("#DDF247"),
        BibOver = Of("#EBFB6E"),
        BibPressed = Of("#C3D92E");

    // Colours with a meaning, such as good, bad or a warning.
    public static readonly IImmutableSolidColorBrush Pos = Of("#4ADE94"),
        Neg = Of("#FF7575"),
        Warn = Of("#FFB84D"),
        Info = Of("#6EC1FF"),
        Gold = Of("#F2C94C"),
        Danger = Of("#4A2226"),
        DangerOver = Of("#5C2B30"),
        DangerText = Of("#FFB3B3");

    public static readonly IImmutableSolidColorBrush Keeper = Of("#7ED58A"),
        Defence = Of("#F2A65A"),
        Midfield = Of("#4FCBD3"),
        Attack = Of("#D692EA");

    public static readonly IImmutableSolidColorBrush FormWin = Of("#1F7A4D"),
        FormDraw = Of("#6B5320"),
        FormLoss = Of("#8C2F38"),
        FormText = Of("#FFFFFF");

    /// <summary>The bar of the last continental places; the other places of a table take the colours with a meaning.</summary>
    public static readonly IImmutableSolidColorBrush ZoneLower = Of("#2F9E8F");

    /// <summary>A pitch seen from above: in the light, at its edges, and the ground round it.</summary>
    public static readonly IImmutableSolidColorBrush Turf = Of("#2B7A4B"),
        TurfEdge = Of("#123B2B"),
        TurfRound = Of("#0E2A20");

    /// <summary>Behind dialogs, and behind words that stand on the 3D picture.</summary>
    public static readonly IImmutableSolidColorBrush Dim = Of("#B8040709"),
        OverScene = Of("#F2090F12"),
        None = Of("#00000000");

    /// <summary>Stands in for things that are still being loaded.</summary>
    public static readonly IBrush Skeleton = new ImmutableLinearGradientBrush(
        [new ImmutableGradientStop(0, Raise.Color), new ImmutableGradientStop(.5, Field.Color), new ImmutableGradientStop(1, Raise.Color)],
        startPoint: new RelativePoint(0, .5, RelativeUnit.Relative),
        endPoint: new RelativePoint(1, .5, RelativeUnit.Relative)
    );

    /// <summary>The grass under a line-up, brightest where the light falls.</summary>
    public static readonly IBrush LitTurf = new ImmutableRadialGradientBrush(
        [new ImmutableGradientStop(0, Turf.Color), new ImmutableGradientStop(1, TurfEdge.Color)],
        center: new RelativePoint(.5, .42, RelativeUnit.Relative),
        gradientOrigin: new RelativePoint(.5, .42, RelativeUnit.Relative),
        radiusX: new RelativeScalar(.75, RelativeUnit.Relative),
        radiusY: new RelativeScalar(.75, RelativeUnit.Relative)
    );

    /// <summary>The shadow of a man on the grass.</summary>
    public static readonly IImmutableSolidColorBrush Shadow = Of("#52000000");

    /// <summary>Lights up what lies under the pointer on a club's colour, where names may be dark or light.</summary>
    public static readonly IImmutableSolidColorBrush Glow = Of("#24FFFFFF");

    /// <summary>Floodlight on a large area of club colour: a little brighter above, darker below.</summary>
    public static readonly IBrush Light = new ImmutableLinearGradientBrush(
        [
            new ImmutableGradientStop(0, Color.Parse("#1AFFFFFF")),
            new ImmutableGradientStop(.5, Color.Parse("#00000000")),
            new ImmutableGradientStop(1, Color.Parse("#33000000")),
        ],
        startPoint: RelativePoint.TopLeft,
        endPoint: new RelativePoint(0, 1, RelativeUnit.Relative)
    );

    /// <summary>Darkens the foot of a picture so that a name can stand on it.</summary>
    public static readonly IBrush Plate = new ImmutableLinearGradientBrush(
        [new ImmutableGradientStop(0, Color.Parse("#00070B0D")), new ImmutableGradientStop(.6, Color.Parse("#E0070B0D"))],
        startPoint: RelativePoint.TopLeft,
        endPoint: new RelativePoint(0, 1, RelativeUnit.Relative)
    );

    /// <summary>The opacity mask of what is disabled.</summary>
    public static readonly IBrush? Disabled = Faint(.42);

    public static readonly BoxShadows MenuShadow = BoxShadows.Parse("0 16 40 0 #8C000000"),
        DialogShadow = BoxShadows.Parse("0 32 96 0 #B3000000"),
        KnobShadow = BoxShadows.Parse("0 2 6 0 #CC000000"),
        ChosenRing = BoxShadows.Parse("0 0 0 2 #0B1113, 0 0 0 4 #DDF247");

    // The user's club. These brushes change colour when the career does, and everything painted with them follows.
    public static SolidColorBrush Club => Own("Club");
    public static SolidColorBrush ClubOn => Own("ClubOn");
    public static SolidColorBrush ClubLine => Own("ClubLine");
    public static SolidColorBrush ClubText => Own("ClubText");
    public static SolidColorBrush ClubWash => Own("ClubWash");

    /// <summary>Gold and grey in shades that stand out from the club's colour.</summary>
    public static SolidColorBrush ClubGold => Own("ClubGold");
    public static SolidColorBrush ClubGrey => Own("ClubGrey");

    /// <summary>
    /// The opacity mask of a control that is fainter as a whole. If its opacity were lower instead, each of its parts would shine through the
    /// next. Null at full strength.
    /// </summary>
    /// <remarks>
    /// The toolkit's own way to do so, full opacity handling, ends the game when memory is cleared at the wrong moment: nothing keeps the
    /// paint that it draws with.
    /// </remarks>
    public static IBrush? Faint(double strength) => strength < 1 ? new ImmutableSolidColorBrush(Colors.White, strength) : null;

    private static SolidColorBrush Own(string key) => (SolidColorBrush)ZorTheme.Current.Resources[key]!;

    private static ImmutableSolidColorBrush Of(string hex) => new(Color.Parse(hex));
}
