using System.Globalization;
using Avalonia;
using Avalonia.Media;
using Avalonia.Media.Immutable;
using ME;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// The colours of any club as brushes. Pages of the user's own club take those of <see cref="Paint"/>, which follow his career.
/// </summary>
public sealed record ClubPaint(
    IImmutableSolidColorBrush Fill,
    IImmutableSolidColorBrush On,
    IImmutableSolidColorBrush Line,
    IImmutableSolidColorBrush Text,
    IImmutableSolidColorBrush Wash
)
{
    /// <summary>A background that runs from the club's colour into the dark.</summary>
    public IBrush Shade =>
        new ImmutableLinearGradientBrush(
            [new ImmutableGradientStop(0, Fill.Color), new ImmutableGradientStop(1, Wash.Color)],
            startPoint: new RelativePoint(.3, 0, RelativeUnit.Relative),
            endPoint: new RelativePoint(.7, 1, RelativeUnit.Relative)
        );

    public static ClubPaint Of(ClubLook? club) => Of(ClubTheme.Of(club ?? ClubLook.None));

    public static ClubPaint Of(ClubTheme theme) =>
        new(Brush(theme.Fill), Brush(theme.On), Brush(theme.Line), Brush(theme.Text), Brush(theme.Wash));

    /// <summary>The colours of two clubs side by side on a page. If they are too similar, the visitors change theirs, as on the pitch.</summary>
    public static (ClubPaint Home, ClubPaint Away) Rivals(ClubLook home, ClubLook away)
    {
        var (hosts, guests) = ClubTheme.Pair(home, away);
        return (Of(hosts), Of(guests));
    }

    /// <summary>The colours of the shirts that two clubs wear when they meet.</summary>
    public static (ClubPaint Home, ClubPaint Away) Pair(ClubLook home, ClubLook away) =>
        Pair(new FixtureKitHelper(new SeFixtureInfoData { home = Kits(home), away = Kits(away) }));

    /// <summary>The colours of both sides' shirts.</summary>
    public static (ClubPaint Home, ClubPaint Away) Pair(FixtureKitHelper kits)
    {
        var (home, away) = ClubTheme.Pair(kits.homeColour1.ToSkia(), kits.awayColour1.ToSkia(), kits.awayColour2.ToSkia());
        return (Of(home), Of(away));
    }

    private static SeFixtureInfoTeamData Kits(ClubLook club) =>
        new()
        {
            clubDataID = (short)Math.Max(0, club.Id),
            colour = club.Colour1,
            numberColour = club.Colour2,
            colourAway = club.AwayColour1 ?? club.Colour2,
            numberColourAway = club.AwayColour2 ?? club.Colour1,
            kitID = Kit(club.Kit),
            kitIDAway = Kit(club.AwayKit),
        };

    private static string Kit(ClubKitStyle style) => Club.GetKitOf(style).ToString(CultureInfo.InvariantCulture);

    public static IImmutableSolidColorBrush Brush(SKColor colour) =>
        new ImmutableSolidColorBrush(Color.FromRgb(colour.Red, colour.Green, colour.Blue));
}
