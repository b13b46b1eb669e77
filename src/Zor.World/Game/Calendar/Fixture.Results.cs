namespace Zor.World;

/// <remarks>Results and statistics of a played match.</remarks>
public partial class Fixture
{
    /// <summary>The result of a match, seen from outside or by one of its teams.</summary>
    public enum FixtureResult
    {
        HomeWin = 0,
        AwayWin = 1,
        Draw = 2,
        Win = 3,
        Lose = 4,
    }

    public bool IsPlayed => isPlayed;

    public byte homeScore => score[0];

    public byte awayScore => score[1];

    /// <summary>The home side's goals in the shoot-out; -1 without one.</summary>
    public sbyte homePenalty => penalty[0];

    public sbyte awayPenalty => penalty[1];

    public short homePenalties => penalty[0];

    public short awayPenalties => penalty[1];

    /// <summary>The home side's goals, with the shoot-out.</summary>
    public int homeActualScore => homeScore + Math.Max(homePenalty, (sbyte)0);

    public int awayActualScore => awayScore + Math.Max(awayPenalty, (sbyte)0);

    /// <summary>The home side's players.</summary>
    public FixturePlayer[] tm1 => Side(0).playerFixtureData;

    public FixturePlayer[] tm2 => Side(1).playerFixtureData;

    public FixtureResult GetFixtureResult() =>
        homeActualScore.CompareTo(awayActualScore) switch
        {
            > 0 => FixtureResult.HomeWin,
            < 0 => FixtureResult.AwayWin,
            _ => FixtureResult.Draw,
        };

    /// <summary>The result for one of the two teams. A team that did not play counts as the loser, unless the match was drawn.</summary>
    public FixtureResult GetFixtureResultForTeam(int teamId)
    {
        if (!IsForSpecificTeam(teamId))
            Debug.LogError(
                $"Wrong teamID detected for  {GetTeamName((short)teamId)}. It's not applicable to fixture:  {HomeClubName} v {AwayClubName}"
            );
        return GetFixtureResult() switch
        {
            FixtureResult.Draw => FixtureResult.Draw,
            FixtureResult.HomeWin => teamId == HomeTeamID ? FixtureResult.Win : FixtureResult.Lose,
            _ => teamId == AwayTeamID ? FixtureResult.Win : FixtureResult.Lose,
        };
    }

    /// <summary>A club's goals, without the shoot-out.</summary>
    public int GetGoalsForClub(int id)
    {
        if (!IsForSpecificTeam(id))
            Debug.LogError("ClubID not applicable to fixture");
        return id == HomeTeamID ? homeScore : awayScore;
    }

    public int GetGoalDifferenceForClub(int id) => 2 * GetGoalsForClub(id) - homeScore - awayScore;

    public int countYellowForPlayer(int playerId) => yellow.Count(card => card.playerid == playerId);

    public bool WasPlayerSentOff(int playerId) => red.Exists(card => card.playerid == playerId);
}
