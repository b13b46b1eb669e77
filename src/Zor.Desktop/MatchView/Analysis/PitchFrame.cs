using Avalonia;
using ME;

namespace Zor.Desktop;

/// <summary>Which part of the pitch the analysis shows: all of it, or the half where it happened, upright and larger.</summary>
/// <param name="Goal">The end that a half lies at, 1 or -1, and that is on top; 0 for the whole pitch.</param>
public readonly record struct PitchFrame(int Goal)
{
    public const double Length = 1040,
        Width = 780;

    /// <summary>How much larger a half is drawn.</summary>
    private const double Zoom = Length / Width;

    public Size Size => Goal == 0 ? new Size(Length, Width) : new Size(Width * Zoom, Length / 2 * Zoom);

    /// <summary>The half in which all of these lie, if there is one.</summary>
    public static PitchFrame Around(IEnumerable<v3d> places)
    {
        var ends = places.Select(place => Math.Sign(place.vx)).Where(end => end != 0).Distinct().ToList();
        return new(ends is [var end] ? end : 0);
    }

    public Point At(v3d place)
    {
        double along = place.vx / cSoccerEngine.pitchLength + .5,
            across = place.vy / cSoccerEngine.pitchWidth + .5;
        return Goal switch
        {
            0 => new(along * Length, across * Width),
            > 0 => new(across * Width * Zoom, (1 - along) * Length * Zoom),
            _ => new((1 - across) * Width * Zoom, along * Length * Zoom),
        };
    }

    /// <summary>The grass, of which a half shows the upper part.</summary>
    public PitchLines Grass()
    {
        var grass = PitchLines.Board();
        grass.Upright = Goal != 0;
        (grass.Width, grass.Height) = Goal == 0 ? (Length, Width) : (Width * Zoom, Length * Zoom);
        return grass;
    }
}
