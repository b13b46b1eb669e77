using System.Globalization;
using ME;

namespace Zor.Desktop;

/// <summary>
/// Draws on the pitch where each option of the player on the ball would lead, and the measures that one of them is judged by.
/// </summary>
public sealed class DecisionSketch(cMatch match)
{
    private const int OnRing = 32,
        OnArc = 10;

    /// <summary>The height of lines above the grass, and how much higher a ball in the air is drawn for each metre of its way.</summary>
    private const float Lift = .01f,
        Rise = .11f;

    /// <summary>How many seconds of the ball's way are drawn, and the length of a step in them.</summary>
    private const float Ahead = 3,
        Step = .1f;

    private static readonly Colour best = Colour.FromHex("DDF247"),
        other = Colour.FromHex("F4F7F5"),
        run = Colour.FromHex("4ADE94"),
        limit = Colour.FromHex("F2645A"),
        ball = Colour.FromHex("6FB7F2");

    /// <param name="place">Where the player is now.</param>
    /// <param name="studied">The option whose measures are drawn as well.</param>
    public void Draw(DecisionLog.Decision decision, v3d place, eOnBallDecisions? studied, float time)
    {
        foreach (var option in decision.Options)
        {
            if (option.Way is not { } way || studied is { } one && one != option.Kind)
                continue;
            var colour = option.IsChosen ? best : other;
            if (way.Flies)
                Arc(place, way.Target, colour);
            else
                Line(place, way.Target, colour);
            if (way.Runner is { } runner)
                Line(runner.newRun.positionAbs(time), way.Target, run);
        }
        if (decision.Options.FirstOrDefault(option => option.Kind == studied) is { Name: not null } known)
            DrawMeasures(decision.Man, place, known);
        for (float t = time; t < MathF.Min(time + Ahead, match.time); t += Step)
            Line(match.ball.getPositionAbs(t), match.ball.getPositionAbs(t + Step), ball);
    }

    /// <summary>Notes at the rings that <see cref="Draw"/> shows, with the distance and the score of each.</summary>
    public IEnumerable<PitchNote> NotesOn(cPlayer man, v3d place, eOnBallDecisions option) =>
        Distances(man, place, option)
            .Select(band => new PitchNote(
                place + new v3d(0, band.Metres),
                string.Create(CultureInfo.InvariantCulture, $"{band.Metres:0} m: {band.Score:0.##}"),
                Paint.Info
            ));

    private void DrawMeasures(cPlayer man, v3d place, DecisionLog.Option option)
    {
        foreach (var (metres, score) in Distances(man, place, option.Kind))
            Ring(place, metres, new Colour(1 - Math.Clamp(score, 0, 1), Math.Clamp(score, 0, 1), 0));
        if (SpaceOf(option.Kind) is { } config)
        {
            Ring(option.Way!.Target, config.spaceSearchRadius, run);
            Ring(option.Way.Target, config.spaceSearchExclusion, limit);
        }
        if (option.Kind == eOnBallDecisions.SHOOT)
            Ring(option.Way!.Target, BallChoice.RangeOf(man), limit);
        float? from = option.Kind switch
        {
            eOnBallDecisions.THROUGH_BALL => cSoccerEngine.pitchHalfMinusThird,
            eOnBallDecisions.PASS_BACKWARDS => BackPassChoice.FurthestBack,
            eOnBallDecisions.CLEARANCE => ClearanceChoice.FurthestUp,
            _ => null,
        };
        if (from is { } x)
            Line(
                new v3d(x * man.team.goalDirection, -cSoccerEngine.pitchHalfWidth),
                new v3d(x * man.team.goalDirection, cSoccerEngine.pitchHalfWidth),
                limit
            );
    }

    /// <summary>How the length of a kick changes the score of an option.</summary>
    private IEnumerable<(float Metres, float Score)> Distances(cPlayer man, v3d place, eOnBallDecisions option)
    {
        float[] bands = SpaceOf(option) is { } config
            ? config.ballDist
            : option switch
            {
                eOnBallDecisions.PASS_BACKWARDS => [.. PlayerTables.backpassDist],
                eOnBallDecisions.PASS_FORWARDS when place.vx * man.team.goalDirection > cSoccerEngine.pitchHalfMinusThird =>
                [
                    .. PlayerTables.passDistMixedFinalThird,
                ],
                eOnBallDecisions.PASS_FORWARDS => [.. PlayerTables.passDistMixed],
                _ => [],
            };
        return bands.Chunk(2).Select(band => (band[0], band[1])).Where(band => band.Item1 is > 0 and < cSoccerEngine.pitchLength);
    }

    private DecisionConfig? SpaceOf(eOnBallDecisions option) =>
        option switch
        {
            eOnBallDecisions.SPACE_BALL => match.spaceBall,
            eOnBallDecisions.THROUGH_BALL => match.throughBall,
            _ => null,
        };

    private static void Line(v3d from, v3d to, Colour colour) =>
        Debug.DrawLine((from + new v3d(0, 0, Lift)).ToLine(), (to + new v3d(0, 0, Lift)).ToLine(), colour);

    private static void Arc(v3d from, v3d to, Colour colour)
    {
        float height = Rise * v3d.dist(from, to);
        for (int i = 0; i < OnArc; i++)
            Line(At(i), At(i + 1), colour);

        v3d At(int i) => from + (to - from) * ((float)i / OnArc) + new v3d(0, 0, height * MathF.Sin(i * MathF.PI / OnArc));
    }

    private static void Ring(v3d centre, float radius, Colour colour)
    {
        for (int i = 0; i < OnRing; i++)
            Line(At(i), At(i + 1), colour);

        v3d At(int i) => centre + new v3d(MathF.Cos(i * MathF.Tau / OnRing), MathF.Sin(i * MathF.Tau / OnRing)) * radius;
    }
}
