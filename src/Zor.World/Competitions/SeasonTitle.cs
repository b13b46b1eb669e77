namespace Zor.World;

/// <summary>A competition and the club that has won it last.</summary>
public sealed record SeasonTitle(CompetitionType Type, int CompetitionID, short Winner)
{
    /// <summary>
    /// The titles that matter in a country, in this order: its championship, those of its continent, its cups, its lower leagues.
    /// </summary>
    public static IReadOnlyList<SeasonTitle> Of(int country)
    {
        var game = Game.GetInstance();
        var leagues = game
            .g_season.Leagues.FindAll(league => league.AssocID == country)
            .ConvertAll(league => new SeasonTitle(
                CompetitionType.League,
                league.LeagueDataID,
                (short)LeagueData.GetLastWinnerClubID(league.LeagueDataID)
            ));
        var continental = game
            .g_competitions.Values.Where(competition =>
                competition.IsClubMode && competition.Continents.Contains(CountryData.GetContinent(country))
            )
            // A cup with groups is also among the country's cups.
            .Where(competition => competition.Rules.Domestic == null)
            .Select(competition => new SeasonTitle(
                CompetitionType.Continental,
                competition.ID,
                Competition.GetLastWinnerClubID(competition.ID)
            ));
        var cups = game
            .g_season.Cups.Where(cup => cup.AssocID == country)
            .Select(cup => new SeasonTitle(CompetitionType.Cup, cup.CupDataID, CupData.GetLastWinnerClubID(cup.CupDataID)));
        return [.. leagues.Take(1), .. continental, .. cups, .. leagues.Skip(1)];
    }
}
