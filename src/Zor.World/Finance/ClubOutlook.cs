namespace Zor.World;

/// <summary>What a season should bring a club whose user changes nothing: without cups, player sales and building works.</summary>
public sealed record ClubOutlook(Club Club, double Income, double Costs)
{
    private const int WeeksOfYear = 52;
    private const int WeeksOfSummer = 8;

    /// <summary>The costs that follow from each unit of wages, the wages included.</summary>
    public const double CostsOfWages = 1.0 + 1.0 / 3 + 0.038 + 4 * BalanceSheet.UsualExtra;
    private const double ShareOfSponsor = 0.8;

    /// <summary>The largest loss, as a share of its income, that a club survives until the user has improved its finances.</summary>
    public const double LargestLoss = 0.25;

    /// <summary>What should be left after the year, as a share of its income. No season goes just as foretold.</summary>
    private const double Reserve = 0.05;

    /// <summary>The profit as a share of the income.</summary>
    public double Margin => (Income - Costs) / Income;

    /// <summary>The money with which the club gets through the year; below 0 when it needs none.</summary>
    public double Need => Costs - (1 - Reserve) * Income;

    /// <param name="ratingOfGreatClubs">As <see cref="Economy.CalcSponsorshipMoney"/> takes it.</param>
    public static ClubOutlook Of(Club club, float? ratingOfGreatClubs = null)
    {
        int home = club.League.NumHomeMatches;
        double crowd = (double)Economy.CalcClubTicketPricePrecise(club, false) * Economy.CalcMatchAttendance(club, club);
        double income =
            Economy.GetSpentInSeason(club, crowd)
            + Economy.CalcSeasonTicketSales(club)
            + (double)Economy.CalcWeeklyTvMoney(club, false) * (2 * home + WeeksOfSummer)
            + ShareOfSponsor * Economy.CalcSponsorshipMoney(club, ratingOfGreatClubs)
            + Economy.GetPrizeMoney4League(club, ClubAmbition.GetBestPlaceInReach(club.ID));
        return new(club, income, club.PlayerWages * CostsOfWages * WeeksOfYear);
    }

    /// <summary>Lowers the wages of a club that could not pay them for a year.</summary>
    /// <param name="loss">The share of its income that it may lose.</param>
    /// <param name="ratingOfGreatClubs">As <see cref="Economy.CalcSponsorshipMoney"/> takes it.</param>
    public static void FitWages(Club club, double loss, float? ratingOfGreatClubs = null)
    {
        var year = Of(club, ratingOfGreatClubs);
        double share = year.Income * (1 + loss) / year.Costs;
        foreach (var player in share < 1 ? club.squad.playerData.Where(player => !player.IsOnLoan) : [])
        {
            player.Contract.Wage = (int)(player.Contract.Wage * share);
            // He knows that the club cannot pay more, and gives the user a year to change that.
            if (player.IsAtUserClub)
                player.PauseConcernUntil(ConcernType.ContractWage, Game.GetInstance().CurrentDate.AddYears(1));
        }
    }

    /// <summary>The poorest club of each league that is played.</summary>
    public static List<ClubOutlook> Poorest(Game game)
    {
        float great = Economy.RatingOfGreatClubs;
        return
        [
            .. game
                .ChosenCountries.SelectMany(Association.Leagues)
                .Select(league => league.Clubs.Select(club => Of(club, great)).MinBy(club => club.Margin)!),
        ];
    }
}
