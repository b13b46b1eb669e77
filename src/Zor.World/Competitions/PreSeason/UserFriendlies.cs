namespace Zor.World;

/// <summary>The friendlies that the user arranges before his season: on which days there is room, against whom, and how they come and go.</summary>
public static class UserFriendlies
{
    private const int NumDaysAfterSeasonStartForLastFriendlyFixtures = 28;
    private const int EveningKickOff = 20,
        AfternoonKickOff = 15;

    private static Schedule Calendar => Game.GetInstance().g_season.Schedule;

    /// <summary>
    /// Whether the user can arrange a friendly on a day: a Wednesday or Saturday after today, before the season's matches.
    /// </summary>
    public static bool IsOpen(DateTime day, DateTime today, DateTime seasonStart) =>
        day.Date > today.Date
        && day.Date >= seasonStart.Date
        && day.Date <= seasonStart.Date.AddDays(NumDaysAfterSeasonStartForLastFriendlyFixtures)
        && day.DayOfWeek is DayOfWeek.Wednesday or DayOfWeek.Saturday;

    public static DateTime KickOff(DateTime day) =>
        day.Date.AddHours(day.DayOfWeek == DayOfWeek.Wednesday ? EveningKickOff : AfternoonKickOff);

    /// <summary>
    /// The clubs that the user can invite: those of his continent, with both Americas as one, but none that he meets around that day
    /// anyway.
    /// </summary>
    public static List<Club> Opponents(short own, IEnumerable<short> met)
    {
        var continent = PartOfWorld(Game.CurrentUserClubAssociationID);
        HashSet<short> left = [own, .. met];
        return Game.GetInstance()
            .g_ClubData.Values.Where(club =>
                !left.Contains(club.ID) && club.squad.playerData.Count > 0 && PartOfWorld(club.AssociationID) == continent
            )
            .OrderByDescending(club => club.AssociationID == Game.CurrentUserClubAssociationID)
            .ThenBy(club => club.Name, StringComparer.Create(AppState.Culture, ignoreCase: true))
            .ToList();
    }

    private static Continent PartOfWorld(int association)
    {
        var continent = (Continent)CountryData.GetContinent(association);
        return continent == Continent.NorthAmerica ? Continent.SouthAmerica : continent;
    }

    /// <summary>
    /// Arranges a friendly. Another friendly of the opponent on that day is cancelled; a competitive match prevents it.
    /// </summary>
    /// <returns>False when the opponent has no time, or the user no club.</returns>
    public static bool Arrange(short opponent, DateTime day)
    {
        if (Game.CurrentUserClub is not { } user)
            return false;
        var others = Calendar.MatchesAround(opponent, day, 0).ToList();
        if (!others.TrueForAll(PreSeason.IsOpenFriendly))
            return false;
        others.ForEach(other => Calendar.RemoveFixture(other, other.Time));
        PreSeason.CreateFixture(user.AssociationID, user.ClubID, opponent, KickOff(day));
        return true;
    }

    /// <summary>Cancels a friendly of the user's club whose day has not come; any other match stays.</summary>
    public static void Cancel(Fixture fixture)
    {
        if (fixture.IsUserTeamInvolved && fixture.Time.Date > Game.GetInstance().CurrentDate.Date)
            Calendar.RemoveFixture(fixture, fixture.Time);
    }
}
