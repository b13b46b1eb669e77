namespace Zor.World;

/// <remarks>When and where a cup is played.</remarks>
public partial class Cup
{
    private const string NationalStadium = "Wembley Stadium";
    private const int KickOff = 15;
    private const int DaysToSuperCup = 22;
    private const int DaysToLastRound = 322;
    private const int DaysBetweenRounds = 28;

    /// <param name="legNum">From 1.</param>
    public static DateTime GetFutureRoundDate(byte roundNum, Cup cup, byte legNum)
    {
        if (cup.NumRounds == 1 && IsSuperCup(cup.CupDataID))
            return SeasonStart(cup.AssocID).AddDays(DaysToSuperCup).AddHours(KickOff);
        if (!cup.RoundsData.TryGetValue(roundNum, out var round))
            return GetMainCupFirstRoundDate(cup.AssocID, cup.NumRounds);
        var date =
            round.Dates.Count == 0
                ? DateTime.MinValue
                : Schedule.GetFutureYearDateWithSameDayOfWeek(round.Dates[legNum - 1].AddHours(KickOff), Game.GetInstance().CurrentDate);
        DebugZor.Log($"Added for cup: {cup.CupDataID}, round: {roundNum}, leg: {legNum}, date: {date:D}");
        return date;
    }

    public static DateTime GetMainCupFirstRoundDate(int associd, int numRounds) =>
        SeasonStart(associd).AddHours(KickOff).AddDays(DaysToLastRound - DaysBetweenRounds * numRounds);

    /// <summary>The second Saturday of the next month.</summary>
    public static DateTime GetMainCupNextRoundDate(DateTime previousRound) => InNextMonth(previousRound, 2, DayOfWeek.Saturday);

    /// <summary>The ground of a match. Super cups are played where finals are played, all others at the home club.</summary>
    public static int GetStadiumID(int cupDataId, short homeClubId) =>
        IsSuperCup(cupDataId) && GetCupFinalStadiumID(cupDataId) is > 0 and var ground ? ground : Club.GetStadiumDataID(homeClubId);

    /// <summary>One of the cup's own grounds, or else the largest of its country.</summary>
    public static int GetCupFinalStadiumID(int cupDataID)
    {
        var game = Game.GetInstance();
        var data = CupData.GetCupData(cupDataID);
        if (data is { stadiumID: { Count: > 0 } own })
            return StadiumData.GetPseudoStadiumIdentifierUsingVardoIdentifier(own[game.Random.GetRand(0, own.Count - 1)]);
        int country = data == null ? 0 : CountryData.GetCountryIDFromCode(data.CountryCode);
        var stadiums = game.g_StadiumData;
        var largest = stadiums
            .Where(entry => entry.Value.CountryDataID == country)
            .OrderByDescending(entry => StadiumData.GetSize(entry.Key))
            .FirstOrDefault();
        return largest.Value != null ? largest.Key : stadiums.FirstOrDefault(entry => entry.Value.Name == NationalStadium).Key;
    }

    private static bool IsSuperCup(int cupDataId) => CupData.GetCupData(cupDataId)?.SubType == CupTypeID.CommunityShield;

    private static DateTime SeasonStart(int associd) => Association.GetSeasonStartDate(associd, Association.GetCurrentSeasonID(associd));

    private static DateTime InNextMonth(DateTime date, int week, DayOfWeek day)
    {
        var month = TimeDateHelpers.GetStartOfMonth(date).AddMonths(1);
        return TimeDateHelpers.GetNthDayOfMonth(week, day, month.Month, month.Year);
    }
}
