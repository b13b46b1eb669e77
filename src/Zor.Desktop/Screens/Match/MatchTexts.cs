namespace Zor.Desktop;

/// <summary>What pages write about a match beside its score.</summary>
public static class MatchTexts
{
    private const int MonthsOfSeason = 10;

    /// <summary>The day of a match. Distant ones include the year, because national teams know their matches years ahead.</summary>
    public static string Day(DateTime time) => Day(time, Game.instance?.CurrentDate ?? time);

    public static string Day(DateTime time, DateTime now) =>
        time > now.AddMonths(MonthsOfSeason) ? TimeDateHelpers.Write(time, "d MMM yyyy") : TimeDateHelpers.FormatDayAndMonth(time);

    /// <summary>The minute of an event. The first minute is 1 and not 0.</summary>
    public static string Minute(int time) => Math.Max(time, 1).ToString(AppState.Culture);

    /// <summary>
    /// The scorers of a team with their minutes, in the order of their first goals. An own goal is listed for the team of the player who scored it.
    /// </summary>
    public static List<string> Scorers(Fixture fixture, bool isHome) =>
        fixture
            .goal.Where(goal => fixture.IsOfHomeSide(goal.playerid) == isHome)
            .OrderBy(goal => goal.time)
            .GroupBy(goal => goal.playerid)
            .Select(man => $"{Game.playerData(man.Key).ShortName} {Written.List(man.Select(MinuteOf))}")
            .ToList();

    /// <summary>The scorers in a limited number of lines. The last line names all who are left.</summary>
    public static List<string> Scorers(Fixture fixture, bool isHome, int lines)
    {
        var all = Scorers(fixture, isHome);
        return all.Count <= lines ? all : [.. all.Take(lines - 1), Written.List(all.Skip(lines - 1))];
    }

    /// <summary>
    /// What else decides a tie: the total of both legs, extra time and penalties. Before a second leg, the score of the first.
    /// </summary>
    public static string? Tie(Fixture fixture) => PartsOfTie(fixture) is { Count: > 0 } parts ? Written.List(parts) : null;

    /// <summary>The parts of that text, for a place where each has its own line.</summary>
    public static List<string> PartsOfTie(Fixture fixture)
    {
        var tie = fixture.GetFixtureHelper();
        List<string> parts = tie.WasWonInExtraTime ? [Translation.GetText("after-extra-time")] : [];
        if (tie.IsSecondLeg && !fixture.IsPlayed)
            parts.Add(
                Translation.GetText(
                    "score-first-leg",
                    ("Score", new MatchScore(tie.GetLegOneAwayScore(), tie.GetLegOneHomeScore()).ToString())
                )
            );
        else if (tie.IsSecondLeg && new Fixture2LegHelper(fixture) is var legs)
            parts.Add(
                Translation.GetText(
                    "score-aggregate",
                    ("Score", new MatchScore(legs.awayInLeg1Aggregate, legs.homeInLeg1Aggregate).ToString())
                )
            );
        if (tie.WentToPenalties)
            parts.Add(Translation.GetText("score-penalties", ("Score", new MatchScore(tie.homePenalties, tie.awayPenalties).ToString())));
        return parts;
    }

    /// <summary>What stands below the score of a match that is over.</summary>
    public static string End(Fixture fixture) =>
        PartsOfTie(fixture) is { Count: > 0 } parts ? string.Join('\n', parts) : Translation.GetText("full-time");

    /// <summary>
    /// The competition of a match, and whether it is the final. For a tournament of national teams every round is named, and the host country
    /// left out.
    /// </summary>
    public static string Occasion(Fixture fixture) =>
        fixture.competitiontype == (int)CompetitionType.International
        && fixture.StageName != ""
        && Game.GetInstance().g_competitions.TryGetValue(fixture.CompetitionID, out var tournament)
            ? Written.List([tournament.PackName, Stage(fixture)])
        : fixture is { finalCompetitionFixture: true, competitiontype: not (int)CompetitionType.League, IsSuperCup: false }
            ? Written.List([fixture.CompetitionName, Translation.GetText("final")])
        : fixture.CompetitionName;

    /// <summary>The round of a tournament, or the letter of the group.</summary>
    public static string Stage(Fixture fixture) =>
        fixture is { IsInternationalMode: true, Group: > 0 }
            ? Translation.GetText("group-letter", ("Letter", $"{(char)fixture.Group}"))
            : Translation.GetText(TextKey.Unchecked(fixture.StageName));

    /// <summary>A long name broken at the blank nearest to its middle.</summary>
    public static string InTwoLines(string name)
    {
        const int longest = 10;
        int[] blanks = [.. Enumerable.Range(0, name.Length).Where(i => name[i] == ' ')];
        if (name.Length <= longest || blanks.Length == 0)
            return name;
        int middle = blanks.MinBy(i => Math.Abs(2 * i - name.Length));
        return $"{name[..middle]}\n{name[(middle + 1)..]}";
    }

    private static string MinuteOf(Goal goal) =>
        Minute(goal.time)
        + goal.type switch
        {
            Constants.CONST_GOALTYPE_PENALTY => $" ({Translation.GetText("PenMarker")})",
            Constants.CONST_GOALTYPE_OWNGOAL => $" ({Translation.GetText("player-own-goals")})",
            _ => "",
        };
}
