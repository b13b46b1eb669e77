namespace Zor.World;

/// <summary>The matches of a competition by weeks from its first day on. Weeks without a match have no number.</summary>
public static class CalendarWeeks
{
    private const int DaysOfWeek = 7;

    public static List<List<Fixture>> Of(IEnumerable<Fixture> matches)
    {
        var known = matches.Where(match => match.HomeTeamInitialised).OrderBy(match => match.Time).ToList();
        return known.GroupBy(match => (match.Time.Date - known[0].Time.Date).Days / DaysOfWeek).Select(week => week.ToList()).ToList();
    }

    /// <summary>The first week that still has a match to play, or the last week.</summary>
    public static int Next(IReadOnlyList<List<Fixture>> weeks) =>
        weeks.TakeWhile(week => week.TrueForAll(match => match.IsPlayed)).Count() is var next && next < weeks.Count
            ? next
            : weeks.Count - 1;

    /// <summary>The rounds that are played in a week, usually one.</summary>
    public static string TitleOf(List<Fixture> week) =>
        Written
            .List(
                week.Select(match => match.StageName)
                    .Distinct()
                    .Where(stage => stage != "")
                    .Select(stage => Translation.GetText(TextKey.Unchecked(stage)))
            )
            .FirstLetterToUpperCaseOrConvertNullToEmptyString();
}
