using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using ME;

namespace Zor.Desktop;

/// <summary>
/// The part of the pitch that the analysis shows: all of it, or only the end where something happened, upright and larger, with the goal at
/// the top.
/// </summary>
/// <param name="Goal">The end that is shown, 1 or -1; 0 for the whole pitch.</param>
/// <param name="Depth">How many metres in front of the goal are shown.</param>
/// <param name="IsTurned">Whether the whole pitch is seen from the other side, so that the guests attack to the right.</param>
public readonly record struct PitchFrame(int Goal, double Depth = 0, bool IsTurned = false)
{
    private const double Length = 1040,
        Width = 780,
        Metre = Length / cSoccerEngine.pitchWidth;

    /// <summary>
    /// How many metres are shown at least in front of the goal, and how many behind it, for the net and for shots that miss.
    /// </summary>
    private const double LeastDepth = 35,
        Behind = 3.8;

    /// <summary>How deep the net is, and how far behind the line shots end that have gone over or past the goal, in metres.</summary>
    private const double Net = 2.2,
        Over = 3.2,
        Past = .8;

    /// <summary>
    /// Within this distance from the line, a shot counts as having reached it, since the ball is noted just before the line.
    /// </summary>
    private const double NearLine = 4;

    public Size Size => Goal == 0 ? new Size(Length, Width) : new Size(Length, (Behind + Depth) * Metre);

    /// <summary>The net seen from above; empty where the whole pitch is shown.</summary>
    public Rect GoalNet =>
        Goal == 0
            ? default
            : new Rect((Length - cSoccerEngine.goalY * Metre) / 2, (Behind - Net) * Metre, cSoccerEngine.goalY * Metre, Net * Metre);

    /// <summary>The whole pitch, turned so that a side attacks to the right.</summary>
    public static PitchFrame Whole(TeamID side) => new(0, IsTurned: side == TeamID.AWAY);

    /// <summary>The end at which all of these shots were taken. If they were taken at both, the whole pitch.</summary>
    public static PitchFrame Around(IEnumerable<StatsMark> shots)
    {
        var places = shots.SelectMany(shot => shot.to is { } to ? new[] { shot.from, to } : [shot.from]).ToList();
        return places.Select(place => Math.Sign(place.vx)).Where(end => end != 0).Distinct().ToList() is [var end]
            ? new(end, Math.Max(LeastDepth, places.Max(new PitchFrame(end).DistanceFromLine) + 1))
            : default;
    }

    /// <summary>Turns a place round if the whole pitch is seen from the other side.</summary>
    public v3d Turned(v3d place) => IsTurned ? new(-place.vx, -place.vy, place.vz) : place;

    public Point At(v3d place)
    {
        if (Goal != 0)
            return At(Goal * place.vy, DistanceFromLine(place));
        var shown = Turned(place);
        return new((shown.vx / cSoccerEngine.pitchLength + .5) * Length, (shown.vy / cSoccerEngine.pitchWidth + .5) * Width);
    }

    /// <summary>
    /// Where the arrow of a shot ends: in the net for a goal, and otherwise beside the goal or, between the posts, behind it.
    /// </summary>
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

    /// <summary>The lines and the grass. Where only one end is shown, the rest is cut off below.</summary>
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

    /// <param name="across">Metres from the middle of the goal.</param>
    /// <param name="before">Metres in front of the goal line.</param>
    private static Point At(double across, double before) => new(Length / 2 + across * Metre, (Behind + before) * Metre);
}
