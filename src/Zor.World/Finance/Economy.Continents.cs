namespace Zor.World;

/// <remarks>Prize money of the continental competitions; only the user's club is paid.</remarks>
public static partial class Economy
{
    /// <summary>Half of a club's matches in the groups.</summary>
    private const int UsualGroupWins = 3;

    /// <summary>The place of a stage among a competition's prizes; -1 for a stage that is not paid there.</summary>
    public static int GetContCupPrizeMoneyIndex(int compID, string code) => CompetitionRules.Of(compID).Prizes.IndexOf(code);

    /// <returns>The amount that was paid.</returns>
    public static int AwardPrizeMoneyForContinentalCompetition(int compid, int index)
    {
        int prize = (int)CompetitionRules.Of(compid).Prizes[index];
        if (prize == 0)
            return 0;
        PayPrize(prize);
        Game.GetInstance().CurrentManagedClub.UpdateContCupBalanceSheet(prize, compid);
        return prize;
    }

    public static void AwardAllPrizeMoneyForContinentalCompetitionMatch(Fixture _fixture, DateTime fixturetime, int _compId)
    {
        short user = _fixture.UserTeamID;
        if (user == 0)
            return;
        bool isHome = _fixture.HomeTeamID == user;
        int own = isHome ? _fixture.homeActualScore : _fixture.awayActualScore,
            other = isHome ? _fixture.awayActualScore : _fixture.homeActualScore;
        if (own >= other)
            AwardPrizeMoneyForContinentalCompetition(_compId, GetContCupPrizeMoneyIndex(_compId, own > other ? "GROUP_WIN" : "GROUP_DRAW"));
    }

    /// <summary>The prize for winning the final.</summary>
    public static double GetPrizeOfWinner(int compID) => CompetitionRules.Of(compID).Prizes["WINNER"];

    /// <summary>About the most that a club can win in a season; 0 for competitions with small prizes.</summary>
    public static double GetTotalContCompWinnings(int compID)
    {
        var prizes = CompetitionRules.Of(compID).Prizes;
        return prizes.OfAGoodSeason.Sum(code => prizes[code]);
    }

    /// <summary>What a club gets that wins half of its group matches and goes on.</summary>
    public static double GetUsualGroupWinnings(int compID)
    {
        var prizes = CompetitionRules.Of(compID).Prizes;
        return prizes["GROUP"] + UsualGroupWins * prizes["GROUP_WIN"];
    }
}
