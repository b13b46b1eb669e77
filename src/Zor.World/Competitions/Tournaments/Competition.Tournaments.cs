namespace Zor.World;

/// <remarks>How far teams come in the tournaments of nations.</remarks>
public partial class Competition
{
    private TournamentRules Format => TournamentRules.Of(ID)!;

    /// <summary>Null for a round that the tournament does not have, and for other competitions.</summary>
    public static RoundTurnTracker? GetTurnTrackerForRound(int round, int competitionID) =>
        TournamentRules.Of(competitionID) is { } rules && round >= 0 && round < rules.LastTurns.Length
            ? new(round, round == 0 ? 0 : rules.LastTurns[round - 1] + 1, rules.LastTurns[round])
            : null;

    /// <summary>The round that a team has reached for certain while it is still in the tournament.</summary>
    public InternationalTeam.CompetitionResult ReachedBy(short team)
    {
        if (!Cup.InCup.Contains(team))
            return InternationalTeam.CompetitionResult.GROUP;
        int won = Cup.Turn.SelectMany(turn => turn.Fixture).Count(match => match.IsPlayed && match.IsForSpecificTeam(team));
        return (InternationalTeam.CompetitionResult)(Format.LastTurns.Length - won);
    }

    /// <summary>The name of the tournament's plan among the game's files; null for other competitions.</summary>
    public static string? GetInternationalScheduleDatasourceFilename(int competitionID) => TournamentRules.Of(competitionID)?.Plan;
}
