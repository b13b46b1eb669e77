namespace Zor.Desktop;

/// <summary>A club or a national team that a search has found.</summary>
/// <param name="League">The name of the league; for a national team, words that say what it is.</param>
/// <param name="Strength">The mean rating of its best fifteen.</param>
public sealed record FoundTeam(ClubLook Look, string Country, string League, long Strength)
{
    /// <summary>Finds clubs by a part of their name.</summary>
    public static IEnumerable<FoundTeam> FindClubs(string words, int most) => PlayerSearch.SearchClubs(words).Take(most).Select(Of);

    /// <summary>Finds clubs, the strongest first, and then national teams by a part of their name.</summary>
    /// <param name="most">The largest number of clubs. National teams are few, so they have no limit.</param>
    public static List<FoundTeam> Find(string words, int most) =>
        [
            .. PlayerSearch.SearchClubs(words).OrderByDescending(club => club.AverageRatingPrecise).Take(most).Select(Of),
            .. PlayerSearch
                .SearchCountries(words)
                .Select(team => new FoundTeam(
                    Looks.Nation(team.AssociationID),
                    CountryData.GetCode(team.AssociationID),
                    Translation.GetText("national-team"),
                    team.Squad.Top15DisplayRating
                )),
        ];

    private static FoundTeam Of(Club club) =>
        new(
            Looks.Club(club.ID),
            CountryData.GetCode(club.AssociationID),
            LeagueData.GetName(club.LeagueID),
            club.GetTopFifteenTeamDisplayRating(Club.BestFifteen)
        );
}
