namespace Zor.Desktop;

/// <summary>Tables of the open career as widgets show them.</summary>
public static class StandingViews
{
    public static StandingView[] Of(ChosenLeague league) => Enumerable.Range(0, league.NumClubs).Select(place =>
    {
        int club = league.ClubIX[place];
        short id = league.ClubID[club];
        int won = league.GamesWon[club], drawn = league.GamesDrawn[club];
        return new StandingView(
            place + 1, Looks.Club(id), won, drawn, league.GamesPld[club] - won - drawn, league.GoalsFor[club], league.GoalsAgainst[club],
            3 * won + drawn, Helpers.GetLastSixFormData(id, league), Zone: ZoneOf(league.LeagueData, place, league.NumClubs));
    }).ToArray();

    /// <summary>Places that go up or down by the table, and those that have to play for it.</summary>
    private static TableZone ZoneOf(LeagueData league, int place, int clubs)
    {
        int up = league.IsTopDivision ? 0 : league.NumPromoted - (league.NumPlayoffPromoted > 0 ? 1 : 0);
        int fromBelow = clubs - place;
        return league.IsTopDivision && place == 0 ? TableZone.Champions
            : place < up ? TableZone.Promotion
            : !league.IsTopDivision && place < up + league.NumPlayoffPromoted ? TableZone.PlayOff
            : fromBelow <= league.NumRelegated ? TableZone.Relegation
            : TableZone.None;
    }
}
