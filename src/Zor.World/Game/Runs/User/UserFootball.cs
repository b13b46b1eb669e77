namespace Zor.World;

/// <summary>
/// How many shots and goals the league matches of the user's club have had in a season, both sides together, and those of the other clubs
/// of its league. His are played by the match engine and theirs are drawn quickly, so the two have to be held together.
/// </summary>
public sealed record UserFootball(string Club, int Matches, double Shots, double Goals, int Others, double OthersShots, double OthersGoals)
{
    /// <summary>With fewer matches, a few of them decide the average.</summary>
    private const int FewestToJudge = 20;

    /// <summary>
    /// What a season of one club looks like, whatever its tactics: the usual averages of the world's leagues, a fifth up or down.
    /// </summary>
    private const double LeastShots = 20,
        MostShots = 30,
        LeastGoals = 2.3,
        MostGoals = 3.3;

    /// <summary>By how much a single match differs from the average through chance alone.</summary>
    private const double ScatterOfShots = 6,
        ScatterOfGoals = 1.65;

    /// <returns>Null while the user has no club, or one that has not played yet.</returns>
    public static UserFootball? Of(Game game)
    {
        if (Game.CurrentUserClubData is not { LeagueID: > 0 } club)
            return null;
        var schedule = game.g_season.Schedule;
        schedule.RestorePlayedFixtures();
        var matches = schedule.FixturesOfLeague(club.LeagueID).Where(match => match is { IsPlayed: true, fixtureClubs: not null });
        var byClub = matches.ToLookup(match => match.TeamIDs.Contains(club.ID));
        return byClub[true].Any()
            ? new(
                club.Name,
                byClub[true].Count(),
                byClub[true].Average(Shot),
                byClub[true].Average(Scored),
                byClub[false].Count(),
                byClub[false].Select(Shot).DefaultIfEmpty().Average(),
                byClub[false].Select(Scored).DefaultIfEmpty().Average()
            )
            : null;

        static double Shot(Fixture match) => match.fixtureClubs!.Sum(side => side.shotsongoal);

        static double Scored(Fixture match) => match.homeScore + match.awayScore;
    }

    /// <summary>Whether the league has ended for the club that the user leads.</summary>
    public static bool IsSeasonOver(Game game) =>
        Game.CurrentUserClubData is { LeagueID: > 0 } club
        && game.g_season.Schedule.FixturesOfLeague(club.LeagueID) is { Count: > 0 } matches
        && matches.All(match => match.IsPlayed);

    /// <summary>Says that the user's matches are another sport than those of his league; null when they are not.</summary>
    public string? FindFault()
    {
        double chance = 1 / Math.Sqrt(Matches);
        bool fits =
            Shots >= LeastShots - ScatterOfShots * chance
            && Shots <= MostShots + ScatterOfShots * chance
            && Goals >= LeastGoals - ScatterOfGoals * chance
            && Goals <= MostGoals + ScatterOfGoals * chance;
        return fits || Matches < FewestToJudge ? null : $"the user's matches are another sport than those of his league: {this}";
    }

    public override string ToString() =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"{Matches} league matches of {Club} had {Shots:0.0} shots and {Goals:0.00} goals, the other {Others} of the league {OthersShots:0.0} and {OthersGoals:0.00}"
        );
}
