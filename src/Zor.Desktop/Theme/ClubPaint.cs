using Avalonia.Media;
using Avalonia.Media.Immutable;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The colours of any club as brushes. Pages of the user's own club take those of <see cref="Paint"/>, which follow his career.</summary>
public sealed record ClubPaint(
    IImmutableSolidColorBrush Fill,
    IImmutableSolidColorBrush On,
    IImmutableSolidColorBrush Line,
    IImmutableSolidColorBrush Text,
    IImmutableSolidColorBrush Wash
)
{
    public static ClubPaint Of(ClubLook? club) => Of(ClubTheme.Of(club ?? ClubLook.None));

    public static ClubPaint Of(ClubTheme theme) =>
        new(Brush(theme.Fill), Brush(theme.On), Brush(theme.Line), Brush(theme.Text), Brush(theme.Wash));

    /// <summary>Two clubs side by side, never in colours that can be mistaken.</summary>
    public static (ClubPaint Home, ClubPaint Away) Pair(ClubLook home, ClubLook away)
    {
        var (hosts, guests) = ClubTheme.Pair(home, away);
        return (Of(hosts), Of(guests));
    }

    public static IImmutableSolidColorBrush Brush(SKColor colour) =>
        new ImmutableSolidColorBrush(Color.FromRgb(colour.Red, colour.Green, colour.Blue));
}
