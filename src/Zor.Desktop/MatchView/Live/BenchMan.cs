using System.Numerics;
using ME;

namespace Zor.Desktop;

/// <summary>Somebody who belongs to a side and watches the match from the touchline. He jumps up when his side scores or wins.</summary>
/// <param name="own">From 0 to 1: a number of his own that makes him act differently from the others.</param>
sealed class BenchMan(Footballer figure, TeamID side, float own)
{
    private const float Rising = 4,
        BeforeSeat = .85f,
        FurthestLook = 65;

    private static readonly Move[] Sits = [Moves.Get("sit"), Moves.Get("sitBack")];
    private static readonly Move Stands = Moves.Get("idle2"),
        Cheers = Moves.Get("cheer");

    private float up;

    public Footballer Figure => figure;

    /// <param name="place">Where his feet are while he sits.</param>
    /// <param name="isStanding">Whether he never sits down, as coaches don't.</param>
    public void Advance(Vector3 place, bool isStanding, in MatchMoment now)
    {
        bool rejoices = now.Scorer != null && now.GoalFor == side || now.IsOver && now.Winner == side;
        up += ((rejoices ? 1 : 0) - up) * (1 - MathF.Exp(-now.Seconds * Rising * (.6f + own)));
        var posture = At(isStanding ? Stands : Sits[(int)(own * Sits.Length)], now.Time);
        if (up > .01f)
            posture.Blend(At(Cheers, now.Time), up);
        var way = now.Focus - place;
        posture[Joint.Look] += Math.Clamp(MathF.Atan2(way.X, way.Z) * 180 / MathF.PI, -FurthestLook, FurthestLook) * .8f;
        figure.Model.IsShown = true;
        figure.Stand(isStanding ? place : place + new Vector3(0, 0, BeforeSeat * up), 0, posture);
    }

    /// <summary>Shows him on the pitch, as a part of a scene.</summary>
    public void Join(in ScenePart part, in MatchMoment now)
    {
        figure.Model.IsShown = true;
        figure.Stand(part.Place, part.Heading, At(part.Move ?? Stands, now.Time));
    }

    private Posture At(Move move, float time) => move.At((time / move.Seconds + own) % 1);
}
