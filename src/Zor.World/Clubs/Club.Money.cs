namespace Zor.World;

public partial class Club
{
    private const int UsualHomeMatches = 20;
    private const int WeeksOfYear = 52;
    private const double RunningCosts = 0.03 + 0.05 + 0.02 + 0.02 + 0.01;

    /// <summary>What a manager pays to take over the club.</summary>
    public int TakeoverPrice
    {
        get
        {
            double strength = Math.Pow(AverageRating / 99f, 5);
            double league = Math.Pow(LeagueData.GetRating(LeagueID) / 99f, 4);
            float toUser = AverageRatingPrecise / (Game.CurrentUserClubData ?? this).AverageRatingPrecise;
            return Math.Max((int)(strength * (league * 1000) * toUser).Round(10), MinimumTakeOverPrice);
        }
    }

    /// <summary>The crowd of a home match. For clubs that the user does not manage, every call draws another number.</summary>
    public int Attendance =>
        Math.Max(IsUserManaged && Game.CurrentUserClub is { } user ? user.Attendance : Economy.CalcClubAttendance(this, true), 0);

    /// <summary>What a season should bring, before or after its costs.</summary>
    /// <param name="ratingOfGreatClubs">As <see cref="Economy.CalcSponsorshipMoney"/> takes it.</param>
    public double SeasonProfits(bool viewIncome, float? ratingOfGreatClubs = null)
    {
        int homeMatches = Matches.Count(match => match.HomeTeamID == ID);
        if (homeMatches == 0)
            homeMatches = UsualHomeMatches;
        int cupMatches = homeMatches / 2;
        long match = (long)Economy.CalcClubTicketPrice(this, true) * Attendance;
        double income =
            Economy.CalcSeasonTicketSales(this)
            + match * homeMatches
            + (long)Economy.CalcWeeklyTvMoney(this, true) * WeeksOfYear
            + (long)Economy.CalcSponsorshipMoney(this, ratingOfGreatClubs) * WeeksOfYear
            + match * cupMatches;
        if (viewIncome)
            return income;
        double wages = (double)PlayerWages * WeeksOfYear;
        return income - (wages + wages * RunningCosts + match * 0.23 * cupMatches);
    }
}
