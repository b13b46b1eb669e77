namespace Zor.World;

public static partial class Economy
{
    private const float BestRating = 99;

    /// <summary>What a final place is worth to the user's club; it is paid out when told so.</summary>
    public static int AwardPrizeMoney4League(int position, bool awardMoney)
    {
        // Nobody is paid for a table in which he does not stand.
        if (position < 1)
            return 0;
        double prize = GetPrizeMoney4League(Game.CurrentUserClubData!, position);
        if (awardMoney)
            PayPrize(prize);
        return (int)prize;
    }

    public static double GetPrizeMoney4League(Club club, int position)
    {
        // Conferences pay nobody for his place in a table, only their champion after the play-offs.
        if (club.LeagueID == ChosenLeague.ConferenceLeague)
            return position == 1 ? MLSPlayoffs.rewardMoneyPrize : 0;
        int clubs = club.League.NumTeams;
        // Prizes are agreed before a season, and no signing of its clubs changes them.
        return Math.Pow(club.League.StandingOfClubs / BestRating, 15)
            * (clubs - position + 1)
            / clubs
            * FinanceConfig.LeagueBaseValue
            / (club.Division + 1);
    }

    /// <summary>The final pays most, each earlier round half of the next; -1 stands for the round that is being played.</summary>
    public static double GetPrizeMoney4Cup(Cup cup, int roundNum)
    {
        int round = roundNum == -1 ? cup.CurrentRound : roundNum;
        double final = FinanceConfig.CupBaseValue * Math.Pow(GetDrawOfCup(cup) / BestRating, 20) / cup.CupOrderIndex;
        return round < cup.NumRounds ? final * Math.Pow(0.5, cup.NumRounds - 1 - round) : final;
    }

    /// <summary>People watch a cup for the best clubs of the country, and the user's matches for his own league as well.</summary>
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
