using ME;

namespace Zor.World;

/// <summary>Decides which scene is shown at a moment of the match.</summary>
public static class CutScenes
{
    /// <summary>Seconds of the entrance after which the teams come out, stand in line, and run to their places.</summary>
    public const float ComeOut = 7f,
        LineUp = 18f,
        RunOut = 37f;

    /// <summary>By this time the camera has passed the whole line of players, so there is room for their names.</summary>
    public const float WriteLineUp = 30.5f;

    /// <summary>After this time the scene ends, although some players have not reached the tunnel yet.</summary>
    private const float HalfTimeSeen = 17f;
    private const float BreatherSeen = 9f;

    /// <param name="time">The moment, which lies in the state.</param>
    /// <param name="trophy">The side that gets a trophy after the match, if any.</param>
    public static eCutScene Of(cMatch match, cState state, float time, TeamID trophy) =>
        state.engineState switch
        {
            engineStates.MATCH_FIRST_STATE => eCutScene.TeamMatchDetails,
            engineStates.KICKOFF_LINEUP_SHAKE => (time - state.time) switch
            {
                < ComeOut => eCutScene.TeamMatchDetails,
                < LineUp => eCutScene.GameEntrance,
                < RunOut => eCutScene.PrematchLineup,
                _ => eCutScene.None,
            },
            engineStates.HALF_END_DEPART when time - state.time < (IsBreather(state) ? BreatherSeen : HalfTimeSeen) => eCutScene.HalfTime,
            engineStates.SHOOTOUT_CELEBRATE => eCutScene.PenaltyShootout,
            engineStates.MATCH_END or engineStates.MATCH_END_DEPART => trophy != TeamID.UNDEFINED ? eCutScene.TrophyCelebration
            : WinnerOf(match) == TeamID.UNDEFINED ? eCutScene.PostMatchDraw
            : eCutScene.PostMatchWin,
            _ => eCutScene.None,
        };

    /// <summary>Whether the players stay on the pitch in this break, as before and during extra time.</summary>
    public static bool IsBreather(cState state) =>
        state is { engineState: engineStates.HALF_END_DEPART, prevEngineState: not engineStates.FIRST_HALF_END };

    /// <summary>The winner after the end: by the shoot-out, by both legs together, or by this match.</summary>
    public static TeamID WinnerOf(cMatch match)
    {
        var (home, away) = (match.matchStats.teams[0], match.matchStats.teams[1]);
        return home.shootout == away.shootout ? cMatch.ScoreWinner(home.score, away.score, match.fixtureInfo)
            : home.shootout > away.shootout ? TeamID.HOME
            : TeamID.AWAY;
    }
}
