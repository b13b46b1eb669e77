namespace Zor.World;

/// <summary>Finds the fixtures of a schedule by team, by competition and by country, each list in the order of the calendar.</summary>
/// <remarks>A season has some 17,000 fixtures, and every placement, kick-off and end of a season asks for a few of them.</remarks>
public sealed class FixtureIndex
{
    private static readonly List<Fixture> Nothing = [];

    private readonly Dictionary<(int Mode, int Team), List<Fixture>> teams = [];
    private readonly Dictionary<(int Type, int Competition), List<Fixture>> competitions = [];
    private readonly Dictionary<int, List<Fixture>> countries = [];
    private readonly Dictionary<(int Type, int Competition), int> changes = [];
    private readonly Dictionary<int, int> open = [];
    private readonly Dictionary<int, int> openInLeagues = [];

    public FixtureIndex(IEnumerable<FixtureSet> sets)
    {
        foreach (var set in sets)
        foreach (var fixture in set.Fixtures)
            Add(fixture);
    }

    public IReadOnlyList<Fixture> OfTeam(int team, GameMode mode) => teams.GetValueOrDefault(((int)mode, team), Nothing);

    public IReadOnlyList<Fixture> OfCompetition(CompetitionType type, int competition) =>
        competitions.GetValueOrDefault(((int)type, competition), Nothing);

    /// <summary>How many matches of a competition come before a date.</summary>
    /// <param name="near">The last answer, which is tried first.</param>
    public int CountBefore(CompetitionType type, int competition, DateTime date, int near = -1) =>
        FirstFrom(competitions.GetValueOrDefault(((int)type, competition), Nothing), date, near);

    /// <summary>A number that rises whenever a match of a competition is added, removed, or gets other sides or another result.</summary>
    public int ChangesOf(CompetitionType type, int competition) => changes.GetValueOrDefault(((int)type, competition));

    /// <summary>The matches of all competitions of a type. Slow, so only for rare types.</summary>
    public IEnumerable<Fixture> OfType(CompetitionType type) =>
        competitions.Where(line => line.Key.Type == (int)type).SelectMany(line => line.Value).OrderBy(fixture => fixture.Time);

    public IReadOnlyList<Fixture> OfCountry(int country) => countries.GetValueOrDefault(country, Nothing);

    /// <summary>
    /// Whether a country has unplayed matches whose home side is known. Matches of national teams don't count, because no season waits for
    /// them.
    /// </summary>
    public bool HasOpenMatches(int country) => open.GetValueOrDefault(country) > 0;

    public bool HasOpenLeagueMatches(int country) => openInLeagues.GetValueOrDefault(country) > 0;

    /// <summary>A team's matches from one moment to another, both included.</summary>
    public IEnumerable<Fixture> OfTeamBetween(int team, GameMode mode, DateTime from, DateTime to)
    {
        var line = teams.GetValueOrDefault(((int)mode, team), Nothing);
        for (int i = FirstFrom(line, from); i < line.Count && line[i].Time <= to; i++)
            yield return line[i];
    }

    internal void Add(Fixture fixture)
    {
        fixture.Index = this;
        Insert(competitions, (fixture.competitiontype, fixture.CompetitionID), fixture);
        Insert(countries, fixture.countryid, fixture);
        Join(fixture);
    }

    internal void Remove(Fixture fixture)
    {
        Leave(fixture);
        Take(competitions, (fixture.competitiontype, fixture.CompetitionID), fixture);
        Take(countries, fixture.countryid, fixture);
        fixture.Index = null;
    }

    /// <summary>Adds a fixture after its sides or result have changed. Call <see cref="Leave"/> before the change.</summary>
    internal void Join(Fixture fixture)
    {
        foreach (short team in fixture.TeamIDs)
            if (team != 0)
                Insert(teams, (fixture.MatchType, team), fixture);
        Count(fixture, 1);
    }

    internal void Leave(Fixture fixture)
    {
        foreach (short team in fixture.TeamIDs)
            if (team != 0)
                Take(teams, (fixture.MatchType, team), fixture);
        Count(fixture, -1);
    }

    private void Count(Fixture fixture, int step)
    {
        var competition = (fixture.competitiontype, fixture.CompetitionID);
        changes[competition] = changes.GetValueOrDefault(competition) + 1;
        if (fixture.IsPlayed || fixture.HomeTeamID == 0 || fixture.IsInternationalMode)
            return;
        open[fixture.countryid] = open.GetValueOrDefault(fixture.countryid) + step;
        if (fixture.competitiontype == (int)CompetitionType.League)
            openInLeagues[fixture.countryid] = openInLeagues.GetValueOrDefault(fixture.countryid) + step;
    }

    /// <summary>Puts a fixture behind the others of the same hour, which is the order of their fixture set.</summary>
    private static void Insert<TKey>(Dictionary<TKey, List<Fixture>> lines, TKey key, Fixture fixture)
        where TKey : notnull
    {
        if (!lines.TryGetValue(key, out var line))
            lines[key] = line = [];
        line.Insert(FirstFrom(line, fixture.Time.AddTicks(1)), fixture);
    }

    private static void Take<TKey>(Dictionary<TKey, List<Fixture>> lines, TKey key, Fixture fixture)
        where TKey : notnull
    {
        var line = lines[key];
        int place = FirstFrom(line, fixture.Time);
        while (!ReferenceEquals(line[place], fixture))
            place++;
        line.RemoveAt(place);
    }

    private static int FirstFrom(List<Fixture> line, DateTime time, int near = -1) => line.FirstFrom(time, fixture => fixture.Time, near);
}
