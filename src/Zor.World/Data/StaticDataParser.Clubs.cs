/*
 * Reads leagues, clubs, stadiums, managers and rivalries from their sections of the data file into
 * the game's dictionaries. Clubs, stadiums and managers also get a lookup that leads from their
 * data id to the id they are stored under. Clubs must be read before managers and rivals, which
 * look them up.
 */
namespace Zor.World;

public static partial class StaticDataParser
{
    private static void PopulateLeagueData(DataFile file, Game game)
    {
        foreach (var record in file.Records(section: 2, rowsPerRecord: 5))
        {
            var league = new LeagueData(record[0], record[1].Shorts(), record[2].Shorts());
            game.g_LeagueData[league.Id] = league;
        }
    }

    private static void PopulateUnplayableLeagueData(DataFile file, Game game)
    {
        foreach (var record in file.Records(section: 20, rowsPerRecord: 2))
        {
            // The order is turned round from the playable leagues: the id row comes second and the
            // list first.
            var league = new LeagueData(record[1], record[0].Shorts(), []);
            game.g_UnplayableLeagueData[league.Id] = league;
        }
        game.transfersControllerInstance.TransferTierList.Initialise();
    }

    private static void PopulateClubData(DataFile file, Game game)
    {
        // The field is static and outlives a game, so without the reset a second load could keep
        // the first one's maximum.
        MaxStaticDataClubDataID = 0;
        foreach (var row in file.Rows(section: 3, leastFields: 35))
        {
            var club = new Club(row);
            game.g_ClubDataLastClubIndex = Math.Max(game.g_ClubDataLastClubIndex, club.ID);
            MaxStaticDataClubDataID = Math.Max(MaxStaticDataClubDataID, club.ClubDataID);
            game.g_ClubData[club.ID] = club;
            game.g_ClubDataIDLookup[club.ClubDataID] = club.ID;
        }
        ClubList.PostStaticLoad();
        LeagueList.PostStaticLoad();
    }

    private static void PopulateStadiumData(DataFile file, Game game)
    {
        foreach (var row in file.Rows(section: 4, leastFields: 8))
        {
            var stadium = new StadiumData(row);
            game.g_StadiumData[stadium.StadiumID] = stadium;
            game.g_StadiumDataIDLookup[stadium.StadiumDataID] = stadium.StadiumID;
        }
    }

    private static void PopulateManagerData(DataFile file, Game game)
    {
        var managers = game.g_ManagerController;
        int highest = 0;
        foreach (var row in file.Rows(section: 12, leastFields: 11))
        {
            var manager = new ManagerData(row);
            managers.g_ManagerData[manager.Id] = manager;
            managers.g_ManagerDataIDLookup![manager.ManagerDataID] = manager.Id;
            // A manager whose club is unknown is kept without one; of two managers for the same
            // club, the later row wins.
            if (game.g_ClubData.TryGetValue(manager.ClubID, out var club))
                club.ManagerID = manager.Id;
            highest = Math.Max(highest, manager.Id);
        }
        // The next free id: managers 3, 7 and 5 give 8, and no rows give 1.
        managers.g_NextManagerID = highest + 1;
    }

    private static void PopulateClubRivals(DataFile file, Game game)
    {
        foreach (var row in file.Rows(section: 11, leastFields: 2))
        {
            short one = row.Short(0),
                other = row.Short(1);
            // One row serves both clubs, and an unknown club throws instead of being passed over.
            game.g_ClubData[one].Rivals.Add(other);
            game.g_ClubData[other].Rivals.Add(one);
        }
    }
}
