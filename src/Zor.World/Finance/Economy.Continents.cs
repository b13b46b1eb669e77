namespace Zor.World;

/// <remarks>Prize money of the continental competitions; only the user's club is paid.</remarks>
public static partial class Economy
{
    /// <summary>The place of a stage among a competition's prizes; -1 for a stage that is not paid there.</summary>
    public static int GetContCupPrizeMoneyIndex(int compID, string code) => ContinentalPrizes.Of(compID)?.IndexOf(code) ?? -1;

    /// <returns>The amount that was paid.</returns>
    public static int AwardPrizeMoneyForContinentalCompetition(int compid, int index)
    {
        int prize = (int)(ContinentalPrizes.Of(compid)?[index] ?? 0);
        if (prize == 0)
            return 0;
        PayPrize(prize);
        Game.GetInstance().CurrentManagedClub.UpdateContCupBalanceSheet(prize, compid);
        return prize;
    }

    /// <summary>Two competitions pay for the group as a whole, and nothing for its matches.</summary>
    public static void AwardAllPrizeMoneyForContinentalCompetitionMatch(Fixture _fixture, DateTime fixturetime, int _compId)
    {
        short user = _fixture.UserTeamID;
        if (user == 0 || (CompetitionID)_fixture.CompetitionID is CompetitionID.CopaLibertadores or CompetitionID.CopaSudamerica)
            return;
        bool isHome = _fixture.HomeTeamID == user;
        int own = isHome ? _fixture.homeActualScore : _fixture.awayActualScore,
            other = isHome ? _fixture.awayActualScore : _fixture.homeActualScore;
        if (own >= other)
            AwardPrizeMoneyForContinentalCompetition(_compId, GetContCupPrizeMoneyIndex(_compId, own > other ? "GROUP_WIN" : "GROUP_DRAW"));
    }

    /// <summary>What the last match alone is worth.</summary>
    public static double GetPrizeOfWinner(int compID) => ContinentalPrizes.Of(compID) is { } prizes ? prizes[prizes.IndexOf("WINNER")] : 0;

    /// <summary>About the most that a club can win in a season; 0 where prizes are not worth a plan.</summary>
    public static double GetTotalContCompWinnings(int compID)
    {
        string[] codes = (CompetitionID)compID switch
        {
            CompetitionID.UefaChampionsLeague => ["GROUP", "GROUP_WIN", "ROUND_16", "QUARTER_FINAL", "SEMI_FINAL", "WINNER"],
            CompetitionID.UefaEuropaLeague or CompetitionID.UefaConferenceLeague =>
            [
                "GROUP",
                "ROUND_32",
                "ROUND_16",
                "QUARTER_FINAL",
                "SEMI_FINAL",
                "WINNER",
            ],
            CompetitionID.CopaLibertadores => ["GROUP", "ROUND_16", "QUARTER_FINAL", "SEMI_FINAL", "RUNNER_UP", "WINNER"],
            CompetitionID.AfcChampionsLeague or CompetitionID.NorthCentralAmerican => ["GROUP", "QUARTER_FINAL", "SEMI_FINAL", "WINNER"],
            CompetitionID.CopaSudamerica => ["QUALIFIED", "ROUND_32", "ROUND_16", "QUARTER_FINAL", "SEMI_FINAL", "WINNER"],
            CompetitionID.UefaSuperCup or CompetitionID.ClubWorldCup => ["WINNER"],
            _ => [],
        };
        return codes.Sum(code => ContinentalPrizes.Of(compID)![GetContCupPrizeMoneyIndex(compID, code)]);
    }
}
