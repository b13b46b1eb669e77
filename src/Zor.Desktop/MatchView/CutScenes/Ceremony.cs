using System.Numerics;
using ME;

namespace Zor.Desktop;

/// <summary>
/// The scenes before a match. Both sides come out of the tunnel behind the officials and stand in a line in front of the main stand; then
/// everybody runs to his place.
/// </summary>
static class Ceremony
{
    /// <summary>The heading of people who face the main stand.</summary>
    public const float Heading = MathF.PI;

    /// <summary>How many seconds the players need to run to their places.</summary>
    private const float Running = 8;

    private const float Line = 20,
        Gap = .95f,
        FirstPlace = 2.5f;

    /// <summary>In the tunnel, the teams wait in two files.</summary>
    private const float Tunnel = 35,
        FileGap = 1.05f,
        FileWidth = 1.1f,
        Pace = 2.7f;

    // How players stand in the line: each one differently from his neighbours.
    private static readonly Move[] AtEase =
    [
        Moves.Get("stand1"),
        Moves.Get("stand2"),
        Moves.Get("stand4"),
        Moves.Get("idle1"),
        Moves.Get("stand3"),
    ];

    private static readonly Shot[] GroundShots =
    [
        new(CutScenes.ComeOut, ShotOf.Ground, new(-44, 25, -46), new(-16, 17, -58), new(6, 0, 4), new(0, 3, 22), 46),
    ];

    private static readonly Shot[] EntranceShots =
    [
        new(4.5f, ShotOf.Ground, new(.8f, 1.5f, 14), new(.5f, 1.5f, 12), new(0, 1.3f, 44), new(0, 1.1f, 32), 22),
        new(7, ShotOf.Ground, new(-19, 6, 2), new(-8, 3.4f, 4), new(0, 1, 32), new(0, 1, 21), 42),
    ];

    private static readonly Shot[] LineShots =
    [
        new(
            CutScenes.WriteLineUp - CutScenes.LineUp,
            ShotOf.Ground,
            new(-13.4f, 1.72f, Line - 4.6f),
            new(11.4f, 1.72f, Line - 4.6f),
            new(-12, 1.05f, Line),
            new(12.8f, 1.05f, Line),
            37
        ),
        // During this shot, the line-ups of both sides are written at the sides.
        new(6, ShotOf.Ground, new(0, 8.5f, Line - 36), new(0, 7.5f, Line - 34), new(0, 1.5f, Line), new(0, 1.5f, Line), 48),
    ];

    public static bool IsOn(cState state) => state.engineState is engineStates.MATCH_FIRST_STATE or engineStates.KICKOFF_LINEUP_SHAKE;

    /// <summary>Whether the players have not yet run to their places.</summary>
    public static bool IsStanding(in MatchMoment now) =>
        now.Scene is eCutScene.TeamMatchDetails or eCutScene.GameEntrance or eCutScene.PrematchLineup;

    /// <summary>What a player does until the kick-off.</summary>
    /// <param name="place">His place in his side's line, counted from the officials outwards; the captain is the first.</param>
    /// <param name="to">Where he has to be at the kick-off.</param>
    /// <param name="facing">Where he looks then.</param>
    public static ScenePart Of(TeamID side, int place, Vector3 to, float facing, in MatchMoment now)
    {
        float out_ = side == TeamID.HOME ? -1 : 1;
        var line = new Vector3(out_ * (FirstPlace + place * Gap), 0, Line);
        float left = AgeOf(now) - CutScenes.RunOut;
        if (left < 0)
            return ScenePart.Walk(
                new(out_ * FileWidth, 0, Tunnel + place * FileGap),
                line,
                AgeOf(now) - CutScenes.ComeOut,
                Pace,
                Heading,
                AtEase[(place * 3 + (int)side) % AtEase.Length]
            );
        float part = Math.Clamp(left / Running, 0, 1);
        var speed = (to - line) * (6 * part * (1 - part) / Running);
        return new(
            line + (to - line) * part * part * (3 - 2 * part),
            speed,
            speed.Length() > .6f ? ScenePart.HeadingOf(speed)
                : left < 1 ? Heading
                : facing
        );
    }

    /// <param name="official">0 is the referee.</param>
    public static Vector3 PlaceOf(int official, in MatchMoment now)
    {
        float aside = official switch
        {
            0 => 0,
            1 => -1.1f,
            _ => 1.1f,
        };
        return ScenePart.Walk(new(aside * .8f, 0, Tunnel - 1.6f), new(aside, 0, Line), AgeOf(now) - CutScenes.ComeOut, Pace, Heading).Place;
    }

    public static ReadOnlySpan<Shot> ShotsOf(eCutScene scene) =>
        scene switch
        {
            eCutScene.TeamMatchDetails => GroundShots,
            eCutScene.GameEntrance => EntranceShots,
            _ => LineShots,
        };

    private static float AgeOf(in MatchMoment now) => now.State.engineState == engineStates.MATCH_FIRST_STATE ? 0 : now.Age;
}
