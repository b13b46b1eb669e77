namespace Zor.World;

/// <remarks>Success and a larger ground bring fans.</remarks>
public partial class Club
{
    /// <summary>How far new seats bring new fans: three times the seats half as many again. If they filled themselves, every club would only build.</summary>
    public const double PullOfSeats = 0.35;

    /// <summary>Counts the user's fans anew. Who only looks takes <see cref="FanbaseToday"/>.</summary>
    public int FanbaseSize
    {
        get
        {
            if (IsUserManaged)
                RecalcFanbaseSize();
            return CurrentFanbase;
        }
    }

    /// <summary>As <see cref="FanbaseSize"/>, and changes nothing.</summary>
    public int FanbaseToday => IsUserManaged ? CalculateNewFanBase(GetStadiumSize(ID)) : CurrentFanbase;

    /// <summary>As many of them as find a seat.</summary>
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
