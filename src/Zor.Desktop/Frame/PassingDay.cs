namespace Zor.Desktop;

/// <summary>A day of matches that the user sees in passing: what is to be played, or how it has ended.</summary>
/// <param name="Seconds">How long the day is shown.</param>
public sealed record PassingDay(
    string Title,
    bool IsPlayed,
    double Seconds,
    IReadOnlyList<(string Competition, List<FixtureView> Matches)> Groups
)
{
    private const int Most = 10;

    /// <summary>
    /// The matches of a day; null if none of them interests the user. Must be called by the worker that lets the days pass: when the window
    /// shows the day, the world has already moved on.
    /// </summary>
    /// <param name="scheduleIndex">The place of the day in the calendar.</param>
    public static PassingDay? Of(int scheduleIndex, double seconds)
    {
        var game = Game.GetInstance();
        var calendar = game.g_season.Schedule;
        if (calendar.schedule.ElementAtOrDefault(scheduleIndex) is not { } hour)
            return null;
        short own = Game.GetCurrentUserClubID();
        bool isPlayed = hour.Fixtures.Exists(match => match.IsPlayed);
        var matches = calendar
            .getFixtureSetsForDateDay(hour.Date)
            .SelectMany(set => set.Fixtures)
            .Where(match => match.TeamsInitialised && match.IsPlayed == isPlayed);
        List<(string, List<FixtureView>)> groups = [];
        int room = Most;
        foreach (var group in MatchdayGroups.Of(matches, Game.CurrentUserClubAssociationID, Club.GetLeagueDataId(own)))
        {
            if (room == 0)
                break;
            var shown = group.Fixtures.OrderBy(match => match.Time).Take(room).Select(match => FixtureViews.Of(match, own)).ToList();
            groups.Add((group.Title, shown));
            room -= shown.Count;
        }
        string day = TimeDateHelpers.Write(hour.Date, "dddd d MMMM");
        return groups.Count == 0
            ? null
            : new PassingDay(Translation.GetText(isPlayed ? "results-of" : "matches-of", ("Day", day)), isPlayed, seconds, groups);
    }
}
