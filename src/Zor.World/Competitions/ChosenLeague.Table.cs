namespace Zor.World;

public partial class ChosenLeague
{
    /// <summary>Ranks the clubs by points, goal difference and goals, and then by name.</summary>
    public static void SortLeagueTables(ChosenLeague league)
    {
        var names = league.ClubID.Select(id => Game.clubData(id)?.Name ?? "").ToArray();
        league.ClubIX.StableSort((a, b) => league.Figures(b).CompareTo(league.Figures(a)) is not 0 and var order
            ? order
            : Helpers.CompareClubNames(names[a], names[b]));
    }

    public byte GetNumGamesPlayed(short clubID) => GamesPld[Array.IndexOf(ClubID, clubID)];

    public string GetClubForm(short clubID) => Form[Array.IndexOf(ClubID, clubID)];

    /// <summary>Counts the table anew from the matches that were played, in their order.</summary>
    public void Recount(IEnumerable<Fixture> played)
    {
        for (int i = 0; i < NumClubs; i++)
        {
            GamesPld[i] = GamesWon[i] = GamesDrawn[i] = 0;
            GoalsFor[i] = GoalsAgainst[i] = 0;
            Form[i] = "";
        }
        foreach (var fixture in played)
        {
            Count(fixture.HomeTeamID, fixture.homeScore, fixture.awayScore);
            Count(fixture.AwayTeamID, fixture.awayScore, fixture.homeScore);
        }
        SortLeagueTables(this);
    }

    internal (int Points, int Difference, int Goals) Figures(int club) =>
        (3 * GamesWon[club] + GamesDrawn[club], GoalsFor[club] - GoalsAgainst[club], GoalsFor[club]);

    private void Count(short clubId, byte scored, byte conceded)
    {
        int club = Array.IndexOf(ClubID, clubId, 0, NumClubs);
        if (club < 0)
            return;
        GamesPld[club]++;
        GoalsFor[club] += scored;
        GoalsAgainst[club] += conceded;
        if (scored > conceded)
            GamesWon[club]++;
        else if (scored == conceded)
            GamesDrawn[club]++;
        Form[club] += scored > conceded ? 'W' : scored == conceded ? 'D' : 'L';
    }
}
