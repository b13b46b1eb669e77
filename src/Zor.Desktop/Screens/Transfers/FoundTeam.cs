namespace Zor.Desktop;

/// <summary>A club or a national team that a search has found.</summary>
/// <param name="League">What a national team has none of.</param>
/// <param name="Strength">The mean rating of its best fifteen.</param>
public sealed record FoundTeam(ClubLook Look, string Country, string League, long Strength)
{
    /// <summary>Clubs first, and of each kind the strongest.</summary>
    /// <param name="most">So many clubs; countries are few.</param>
    public static List<FoundTeam> Find(string words, int most) =>
        [
            .. PlayerSearch
                .SearchClubs(words)
                .Take(most)
                .Select(club => new FoundTeam(
                    Looks.Club(club.ID),
                    CountryData.GetCode(club.AssociationID),
                    LeagueData.GetName(club.LeagueID),
                    club.GetTopFifteenTeamDisplayRating(Club.BestFifteen)
                )),
            .. PlayerSearch
                .SearchCountries(words)
                .Select(team => new FoundTeam(
                    Looks.Nation(team.AssociationID),
                    CountryData.GetCode(team.AssociationID),
                    Translation.GetText("national-team"),
                    team.Squad.Top15DisplayRating
                )),
        ];
}
