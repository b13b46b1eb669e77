using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Zor.Desktop;

/// <summary>The shades of ratings. The rules say which band a value is in; the theme says how the band looks.</summary>
public static partial class Bands
{
    private static readonly (int Below, IBrush Fill, IBrush Text)[] Ratings =
    [
        (1, Of("#51626A"), Paint.Chalk),
        (41, Of("#B2363F"), Paint.Chalk),
        (55, Of("#A64E14"), Paint.Chalk),
        (65, Of("#F0A03A"), Paint.Ink),
        (75, Of("#B9CF45"), Paint.Ink),
        (85, Of("#55C271"), Paint.Ink),
        (91, Of("#17E0A0"), Paint.Ink),
        (int.MaxValue, Of("#FFFFFF"), Paint.Ink),
    ];

    /// <summary>Fill and text of a rating's hexagon, and its outline: gold for the very best.</summary>
    public static (IBrush Fill, IBrush Text, IBrush Outline) Rating(float rating)
    {
        var (_, fill, text) = Ratings.First(band => rating < band.Below);
        return (fill, text, rating >= 91 ? Paint.Gold : fill);
    }

    /// <summary>
    /// The ground of a position's chip: a fifth of its colour mixed into the panel, so that it also reads on bright pictures.
    /// </summary>
    public static IBrush ChipGround(IImmutableSolidColorBrush colour) =>
        new ImmutableSolidColorBrush(Blend(Paint.Panel.Color, colour.Color, .2));

    private static ImmutableSolidColorBrush Of(string hex) => new(Color.Parse(hex));
}
