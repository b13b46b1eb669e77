namespace Zor.World;

/// <remarks>Success and a larger ground bring fans.</remarks>
public partial class Club
{
    /// <summary>
    /// How strongly new seats bring new fans: three times the seats bring half as many fans again. If seats filled themselves, every club
    /// would only build.
    /// </summary>
    public const double PullOfSeats = 0.35;

    /// <summary>Counts the fans of the user's club again and keeps the number; <see cref="FanbaseToday"/> keeps nothing.</summary>
    public int FanbaseSize
    {
        get
        {
            if (IsUserManaged)
                RecalcFanbaseSize();
            return CurrentFanbase;
        }
    }

    /// <summary>The same number as <see cref="FanbaseSize"/>, but reading it changes nothing.</summary>
    public int FanbaseToday => IsUserManaged ? CalculateNewFanBase(GetStadiumSize(ID)) : CurrentFanbase;

    /// <summary>The fans who find a seat in the ground.</summary>
    public int FansWithSeats => Math.Min(FanbaseToday, GetStadiumSize(ID));

    public void RecalcFanbaseSize() => CurrentFanbase = CalculateNewFanBase(GetStadiumSize(ID));

    /// <summary>The fans that the club would have with so many seats.</summary>
    public int CalculateNewFanBase(int newStadiumSize)
    {
        float rating = (float)AverageRating / AverageRatingOrig;
        float league = (float)LeagueData.GetRatingQuick(LeagueID) / League.OrigAverageRating;
        float seats = (float)newStadiumSize / StadiumData.GetSizeOrig(StadiumDataID);
        return (int)(Math.Pow(rating, 4) * Math.Pow(league, 4) * OrigFanbase * Math.Pow(seats, PullOfSeats));
    }
}
