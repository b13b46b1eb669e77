using ME;

namespace Zor.World;

/// <remarks>What is seen between the whistles: the teams come out, walk off, rejoice or mourn, and lift what they have won.</remarks>
public sealed partial class SeController
{
    /// <summary>A trophy is lifted before anything is said about the match.</summary>
    private const float TrophySeen = 8f;

    /// <summary>When the end was reached, and from when on the result stands over the picture.</summary>
    private float endTime = float.PositiveInfinity,
        toldTime = float.PositiveInfinity;

    /// <summary>The scene that is on. From above there are none.</summary>
    public eCutScene CutScene => picture.In3D && !InFastMode ? CutScenes.Of(match, match.Shown, time, Trophy) : eCutScene.None;

    /// <summary>The line is seen from so far away that there is room for names beside it.</summary>
    public bool IsLineUpWritten => CutScene == eCutScene.PrematchLineup && time - match.Shown.time > CutScenes.WriteLineUp;

    /// <summary>The side that lifts a trophy today, known when the match is over.</summary>
    public TeamID Trophy { get; private set; } = TeamID.UNDEFINED;

    /// <summary>The match is over, and whoever watches it has seen what there was to see.</summary>
    public bool IsResultShown => time >= toldTime;

    /// <summary>The side that has won a competition with this match: a final, or a league that it leads after its last match.</summary>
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
        // Everywhere else it is over by now as well.
        LiveDay.Update(int.MaxValue);
        Trophy = GetTrophyCutSceneTeam();
        toldTime = time + (isWatched && Trophy != TeamID.UNDEFINED ? TrophySeen : 0f);
    }
}
