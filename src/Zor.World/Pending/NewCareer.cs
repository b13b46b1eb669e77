/*
 * Turns a loaded world into the start of a career in one call of Begin. The seed, the user's club,
 * the country and the clock are set first; leagues, loans, ratings, hidden attributes and
 * contracts follow, and the clubs are prepared last.
 */
namespace Zor.World;

/// <summary>Begins a career over the loaded world.</summary>
[Pending("New careers: only leagues, clubs and people are set up, without a calendar of matches.")]
public static class NewCareer
{
    /// <summary>The evening before the country's first season. Club 0 stands for a career without a user's club.</summary>
    public static void Begin(Game game, int associationId, short clubId, int seed)
    {
        game.Seed = seed;
        // Seeded before the setup below, so that its draws from game.Random start from the given
        // seed.
        game.Random.SetSeed(seed);
        game.g_startClubID = clubId;
        game.ManagedClubCountryID = associationId;
        game.StartDate = DateTime.MinValue;
        // A season that starts on 1 July at midnight gives 30 June, 14:00, for both dates.
        game.StartDate = game.CurrentDate = Association.GetFirstSeasonDetails(associationId).StartDate.AddDays(-1).AddHours(14);
        foreach (int league in game.g_LeagueData.Keys)
            LeagueData.Init(league);
        var market = game.transfersControllerInstance;
        market.LoanManager.ReturnManager.SetupPreGameLoans();
        PlayerPotentialManager.GenerateAllPlayersPotential();
        PlayerList.RefreshPlayerCachedRatings();
        game.g_player_respawnprofile.Init();
        PlayerList.InitHiddenAttributes();
        PlayerList.InitNationalityCounts();
        market.UnattachedPlayerManager.RebuildLists();
        PlayerSquad.SquadStatusManager.InitNewGame();
        game.InitRGYBCodes();
        LeagueList.GeneratePlayerContracts();
        // With club 0 no calendar is made; PeopleCalendar skips its calls when there is none.
        if (clubId != 0)
            game.UserClubCalendar = new UserClubCalendar(game, clubId);
        ClubList.PrepareForFirstSeason();
    }
}
