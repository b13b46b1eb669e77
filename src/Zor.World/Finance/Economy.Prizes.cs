namespace Zor.World;

public static partial class Economy
{
    private const float BestRating = 99;

    /// <summary>The prize money of the user's club for a final place in its league; pays it out if asked to.</summary>
    public static int AwardPrizeMoney4League(int position, bool awardMoney)
    {
        // Place 0 means that the club stood in no table.
        if (position < 1)
            return 0;
        double prize = GetPrizeMoney4League(Game.CurrentUserClubData!, position);
        if (awardMoney)
            PayPrize(prize);
        return (int)prize;
    }

    /// <summary>
    /// Whether the prize for this season's place has been paid. A manager who joins the club after that has none to expect.
    /// </summary>
    public static bool IsLeaguePrizePaid(Club club) =>
        Game.GetInstance().g_season.CountriesBetweenSeasons.Contains(club.AssociationID)
        && (club.LeagueID != ChosenLeague.ConferenceLeague || MLSPlayoffs.Instance.isMLSPlayoffsFinished);

    public static double GetPrizeMoney4League(Club club, int position)
    {
        // The league with two conferences has no prizes for places, only one for the champion after the play-offs.
        if (club.LeagueID == ChosenLeague.ConferenceLeague)
            return position == 1 ? MLSPlayoffs.rewardMoneyPrize : 0;
        int clubs = club.League.NumTeams;
        // The strength of the clubs at the start counts, so that signings during a season do not change the prizes.
        return Math.Pow(club.League.StandingOfClubs / BestRating, 15)
            * (clubs - position + 1)
            / clubs
            * FinanceConfig.LeagueBaseValue
            / (club.Division + 1);
    }

    /// <summary>
    /// The prize for a round. The final pays most, and each earlier round half of the next; -1 stands for the present round.
    /// </summary>
    public static double GetPrizeMoney4Cup(Cup cup, int roundNum)
    {
        int round = roundNum == -1 ? cup.CurrentRound : roundNum;
        double final = FinanceConfig.CupBaseValue * Math.Pow(GetDrawOfCup(cup) / BestRating, 20) / cup.CupOrderIndex;
        return round < cup.NumRounds ? final * Math.Pow(0.5, cup.NumRounds - 1 - round) : final;
    }

    /// <summary>
    /// How attractive a cup is. It depends on the country's top division, and for the user's cups also on his own league.
    /// </summary>
    private static double GetDrawOfCup(Cup cup)
    {
        double best = LeagueData.GetLeague(1, cup.AssocID, false)?.StandingOfClubs ?? 0;
        return Game.CurrentUserClubData is { } club && club.AssociationID == cup.AssocID ? (best + club.League.StandingOfClubs) / 2 : best;
    }

    public static double AwardPrizeMoney4Cup(Cup cup, int round, bool award)
    {
        double prize = GetPrizeMoney4Cup(cup, round);
        if (award)
        {
            PayPrize(prize);
            Game.GetInstance().CurrentManagedClub.UpdateDomCupBalanceSheet((int)prize, cup.CupDataID);
        }
        return prize;
    }

    public static double GetTotalWinningsForCup(Cup cup) => Enumerable.Range(0, cup.NumRounds).Sum(round => GetPrizeMoney4Cup(cup, round));

    public static void AwardSpecificMoneyReward(int prizeMoneyReward) => PayPrize(prizeMoneyReward);

    private static void PayPrize(double prize)
    {
        var user = Game.GetInstance().CurrentManagedClub;
        user.currentBalanceSheet().PrizeMoney += prize;
        user.Balance += prize;
    }
}
