namespace Zor.World;

/// <summary>What a season earns at home, and how much of it the club zone adds. Shop and boxes also sell on days without a match.</summary>
public sealed class ClubZoneDetail
{
    public ClubZoneDetail(Club club)
    {
        ClubData = club;
        NumHomeGames = club.League.NumHomeMatches;
        Attendance = Economy.CalcClubAttendance(club, false);
        (Matchday, MatchdayBonus) = WithBonus(increase => Economy.GetGateReceipts(club, Attendance, increase) * NumHomeGames);
        (TV, TvBonus) = WithBonus(increase => 2 * NumHomeGames * Economy.CalcWeeklyTvMoney(club, increase));
        // People who pay more for a ticket also spend more on other things.
        double days =
            (NumHomeGames + SeasonForecast.SalesBesideMatches)
            * (1 + Facilities.GetClubzoneRevenueIncrease(FacilitiesConstants.CLUB_TICKET_PRICE));
        (Merch, MerchBonus) = WithBonus(increase => Economy.GetMerchEstimate(club, increase) * days);
        (Hospitality, HospitalityBonus) = WithBonus(increase => Economy.GetHospitalityEstimate(club, increase) * days);
        Total = Matchday + TV + Merch + Hospitality + Game.GetInstance().CurrentManagedClub.CurrentSponsor.GetPerSeasonAmount();
    }

    public Club ClubData { get; }
    public int NumHomeGames { get; }
    public int Attendance { get; }
    public double Matchday { get; }
    public double TV { get; }
    public double Merch { get; }
    public double Hospitality { get; }
    public double MatchdayBonus { get; }
    public double TvBonus { get; }
    public double MerchBonus { get; }
    public double HospitalityBonus { get; }

    /// <summary>All of these incomes and the sponsor's money.</summary>
    public double Total { get; }

    private static (double Value, double Bonus) WithBonus(Func<bool, double> earn)
    {
        double value = earn(true);
        return (value, value - earn(false));
    }
}
