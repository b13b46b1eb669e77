namespace Zor.Desktop;

/// <summary>A club's season by date, with the rounds of cups that are still to be drawn.</summary>
public static class CalendarScheduleSetup
{
    /// <param name="placeholdersForClubOnly">Leaves out the competitions that the club does not take part in.</param>
    public static List<FixtureScheduleInfo> LoadTeamScheduleWithPlaceholders(short clubID, bool placeholdersForClubOnly) =>
        [
            .. (Game.clubData(clubID)?.Schedule ?? [])
                .Concat(ConvertRoundDataToScheduleObjects(placeholdersForClubOnly))
                .OrderBy(entry => entry.Date),
        ];

    public static IEnumerable<FixtureScheduleInfo> ConvertRoundDataToScheduleObjects(bool placeholdersForClubOnly) =>
        Schedule.GetDomesticAndContinentalRoundsDataForManagedClub(placeholdersForClubOnly).SelectMany(AssignPlaceHolderAsClubScheduleInfo);

    /// <summary>One entry for each date of a round.</summary>
    public static IEnumerable<FixtureScheduleInfo> AssignPlaceHolderAsClubScheduleInfo(RoundData roundData) =>
        roundData.Dates.Select(date => new FixtureScheduleInfo
        {
            Date = date,
            CompetitionType = roundData.CompetitionType,
            CompetitionID = roundData.CompetitionID,
            CompetitionName = roundData.Title,
            isPlaceholder = true,
        });

    /// <summary>
    /// Chooses what a calendar shows on each day. Matches come before rounds without a draw, and of two equal entries the later one counts.
    /// Rounds that are over are left out.
    /// </summary>
    public static List<FixtureScheduleInfo> OnePerDay(IEnumerable<FixtureScheduleInfo> entries, DateTime now) =>
        entries
            .Where(entry => !entry.isPlaceholder || entry.Date >= now)
            .GroupBy(entry => entry.Date.Date)
            .Select(day => day.LastOrDefault(entry => !entry.isPlaceholder) ?? day.Last())
            .OrderBy(entry => entry.Date)
            .ToList();
}
