using ME;

namespace Zor.World;

/// <remarks>The scenes outside play: the teams come out, walk off, celebrate or mourn, and lift a trophy.</remarks>
public sealed partial class SeController
{
    /// <summary>For how many seconds the trophy scene is shown before the result.</summary>
    private const float TrophySeen = 8f;

    /// <summary>The moment of the end, and the moment from which the result is shown.</summary>
    private float endTime = float.PositiveInfinity,
        toldTime = float.PositiveInfinity;

    /// <summary>The current scene. The view from above has none.</summary>
    public eCutScene CutScene => picture.In3D && !InFastMode ? CutScenes.Of(match, match.Shown, time, Trophy) : eCutScene.None;

    /// <summary>Whether the camera is far enough from the line of players to show their names.</summary>
    public bool IsLineUpWritten => CutScene == eCutScene.PrematchLineup && time - match.Shown.time > CutScenes.WriteLineUp;

    /// <summary>The side that wins a trophy with this match, known after the end.</summary>
    public TeamID Trophy { get; private set; } = TeamID.UNDEFINED;

    /// <summary>Whether the match is over and its last scene was shown, so that the result can appear.</summary>
    public bool IsResultShown => time >= toldTime;

    /// <summary>
    /// The side that has won a competition with this match: the winner of a final, or the leader of a league after its last match.
    /// </summary>
    public TeamID GetTrophyCutSceneTeam()
    {
        var fixture = MatchdayData.matchFixture;
        if (!fixture.finalCompetitionFixture)
            return TeamID.UNDEFINED;
        var (home, away) = (fixture.SeFixture.home.clubDataID, fixture.SeFixture.away.clubDataID);
        if (!fixture.HasTable)
            return CutScenes.WinnerOf(match);
        return LiveDay.Table.FindIndex(row => row.clubID == home || row.clubID == away) switch
        {
            0 => LiveDay.Table[0].clubID == home ? TeamID.HOME : TeamID.AWAY,
            _ => TeamID.UNDEFINED,
        };
    }

    private void EndMatch()
    {
        bool isWatched = picture.In3D && !InFastMode;
        endTime = time;
        // The other matches end at the same time, so all their events are added now.
        LiveDay.Update(int.MaxValue);
        Trophy = GetTrophyCutSceneTeam();
        toldTime = time + (isWatched && Trophy != TeamID.UNDEFINED ? TrophySeen : 0f);
    }
}
