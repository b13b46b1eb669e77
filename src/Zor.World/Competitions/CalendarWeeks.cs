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

    /// <summary>
    /// The rounds of a league. A week in which most clubs play twice counts as two; a single match that was moved there does not count.
    /// </summary>
    public static List<List<Fixture>> RoundsOf(IEnumerable<Fixture> matches) =>
        Of(matches)
            .SelectMany(week =>
            {
                var rounds = week.GroupBy(match => match.TeamIDs.Max(club => PlayedBefore(match, club, week))).ToList();
                return rounds.Exists(round => round.Count() * 2 < rounds[0].Count()) ? [week] : rounds.ConvertAll(round => round.ToList());
            })
            .ToList();

    private static int PlayedBefore(Fixture match, short club, List<Fixture> week) =>
        week.TakeWhile(earlier => earlier != match).Count(earlier => earlier.IsForSpecificTeam(club));

    /// <summary>The first week that still has a match to play, or the last week.</summary>
    public static int Next(IReadOnlyList<List<Fixture>> weeks) =>
        weeks.TakeWhile(week => week.TrueForAll(match => match.IsPlayed)).Count() is var next && next < weeks.Count
            ? next
            : weeks.Count - 1;

    /// <summary>
    /// The numbers of a league's match weeks, by how many matches each club has played: "12", or "12–13" for a week with two.
    /// </summary>
    public static List<string> NumbersOf(IEnumerable<List<Fixture>> weeks)
    {
        Dictionary<short, int> matches = [];
        int before = 0;
        List<string> numbers = [];
        foreach (var week in weeks)
        {
            foreach (short club in week.Where(IsOfLeague).SelectMany(match => new[] { match.HomeTeamID, match.AwayTeamID }))
                matches[club] = matches.GetValueOrDefault(club) + 1;
            int now = matches.Values.DefaultIfEmpty().Max();
            numbers.Add(now > before + 1 ? $"{before + 1}–{now}" : now.ToString(AppState.Culture));
            before = now;
        }
        return numbers;

        static bool IsOfLeague(Fixture match) => match.competitiontype == (int)CompetitionType.League;
    }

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
