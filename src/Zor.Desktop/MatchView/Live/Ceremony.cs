using System.Numerics;
using ME;

namespace Zor.Desktop;

/// <summary>Before the match both sides stand in a line before the main stand, the officials between them, and a camera goes by; then everybody runs to his place.</summary>
static class Ceremony
{
    /// <summary>How long they stand, and how long they take to their places.</summary>
    private const float Standing = 33,
        Running = 9;

    private const float Line = -23,
        Gap = .95f,
        FirstPlace = 2.5f,
        CameraWay = 12.5f;

    /// <summary>Towards the main stand.</summary>
    public const float Heading = MathF.PI;

    public static bool IsOn(cState state) => state.engineState is engineStates.MATCH_FIRST_STATE or engineStates.KICKOFF_LINEUP_SHAKE;

    /// <summary>They still stand in their line.</summary>
    public static bool IsStanding(in MatchMoment now) => IsOn(now.State) && AgeOf(now) < Standing;

    /// <summary>Where somebody is, and how fast he goes there.</summary>
    /// <param name="place">In his side's line from the officials outwards; the captain is the first.</param>
    /// <param name="to">Where he has to be at the kick-off.</param>
    public static (Vector3 Place, Vector3 Speed) Of(TeamID side, int place, Vector3 to, in MatchMoment now)
    {
        float aside = FirstPlace + place * Gap;
        var from = new Vector3(side == TeamID.HOME ? -aside : aside, 0, Line);
        float part = Math.Clamp((AgeOf(now) - Standing) / Running, 0, 1);
        return (from + (to - from) * part * part * (3 - 2 * part), (to - from) * (6 * part * (1 - part) / Running));
    }

    /// <param name="official">0 is the referee.</param>
    public static Vector3 PlaceOf(int official) =>
        new(
            official switch
            {
                0 => 0,
                1 => -1.1f,
                _ => 1.1f,
            },
            0,
            Line
        );

    public static Camera CameraOf(in MatchMoment now)
    {
        float part = Math.Clamp(AgeOf(now) / Standing, 0, 1),
            x = (part * 2 - 1) * CameraWay;
        return new(new(x - 1.2f, 1.72f, Line - 4.6f), new(x + .3f, 1.02f, Line), 37);
    }

    private static float AgeOf(in MatchMoment now) => now.State.engineState == engineStates.MATCH_FIRST_STATE ? 0 : now.Age;
}
