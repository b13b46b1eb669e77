using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using ME;

namespace Zor.Desktop;

/// <summary>Which part of the pitch the analysis shows: all of it, or the end where it happened, upright and larger, with the goal on top.</summary>
/// <param name="Goal">The end that is shown, 1 or -1; 0 for the whole pitch.</param>
/// <param name="Depth">How many metres before the goal are shown.</param>
/// <param name="IsTurned">The whole pitch is seen from the other side, so that the guests attack to the right.</param>
public readonly record struct PitchFrame(int Goal, double Depth = 0, bool IsTurned = false)
{
    private const double Length = 1040,
        Width = 780,
        Metre = Length / cSoccerEngine.pitchWidth;

    /// <summary>Before the goal that much is shown at least, and behind it there is room for the net and for what flies over it.</summary>
    private const double LeastDepth = 35,
        Behind = 3.8;

    /// <summary>How deep the net is, and where a ball goes that has flown over or past the goal.</summary>
    private const double Net = 2.2,
        Over = 3.2,
        Past = .8;

    /// <summary>What is noted of a shot is where it was just before the line.</summary>
    private const double NearLine = 4;

    public Size Size => Goal == 0 ? new Size(Length, Width) : new Size(Length, (Behind + Depth) * Metre);

    /// <summary>The net seen from above; nothing where the whole pitch is shown.</summary>
    public Rect GoalNet =>
        Goal == 0
            ? default
            : new Rect((Length - cSoccerEngine.goalY * Metre) / 2, (Behind - Net) * Metre, cSoccerEngine.goalY * Metre, Net * Metre);

    /// <summary>The whole pitch, on which a side attacks to the right.</summary>
    public static PitchFrame Whole(TeamID side) => new(0, IsTurned: side == TeamID.AWAY);

    /// <summary>The end at which all of these shots were taken, if there is one.</summary>
    public static PitchFrame Around(IEnumerable<StatsMark> shots)
    {
        var places = shots.SelectMany(shot => shot.to is { } to ? new[] { shot.from, to } : [shot.from]).ToList();
        return places.Select(place => Math.Sign(place.vx)).Where(end => end != 0).Distinct().ToList() is [var end]
            ? new(end, Math.Max(LeastDepth, places.Max(new PitchFrame(end).DistanceFromLine) + 1))
            : default;
    }

    /// <summary>A place as the whole pitch shows it.</summary>
    public v3d Turned(v3d place) => IsTurned ? new(-place.vx, -place.vy, place.vz) : place;

    public Point At(v3d place)
    {
        if (Goal != 0)
            return At(Goal * place.vy, DistanceFromLine(place));
        var shown = Turned(place);
        return new((shown.vx / cSoccerEngine.pitchLength + .5) * Length, (shown.vy / cSoccerEngine.pitchWidth + .5) * Width);
    }

    /// <summary>Where an arrow ends: a goal in the net, and a miss beside the goal or, between the posts, over it.</summary>
    public Point EndOf(StatsMark mark)
    {
        var to = mark.to!.Value;
        double across = Goal * to.vy,
            post = cSoccerEngine.goalY / 2;
        if (Goal == 0 || DistanceFromLine(to) > NearLine)
            return At(to);
        return mark.kind switch
        {
            StatsKind.Goal => At(Math.Clamp(across, -post + .4, post - .4), -Net / 2),
            StatsKind.OffTarget => At(across, Math.Abs(across) < post ? -Over : -Past),
            _ => At(to),
        };
    }

    /// <summary>The grass, of which an end shows the upper part.</summary>
    public Canvas Grass()
    {
        var pitch = PitchLines.Board();
        pitch.Upright = Goal != 0;
        (pitch.Width, pitch.Height) = Goal == 0 ? (Length, Width) : (Length, cSoccerEngine.pitchLength * Metre);
        Canvas.SetTop(pitch, Goal == 0 ? 0 : Behind * Metre);
        return new Canvas
        {
            Background = Paint.TurfRound,
            FlowDirection = FlowDirection.LeftToRight,
            Children = { pitch },
        };
    }

    private double DistanceFromLine(v3d place) => cSoccerEngine.pitchHalfLength - Goal * place.vx;

    /// <param name="across">In metres from the middle of the goal.</param>
    /// <param name="before">In metres before its line.</param>
    private static Point At(double across, double before) => new(Length / 2 + across * Metre, (Behind + before) * Metre);
}
