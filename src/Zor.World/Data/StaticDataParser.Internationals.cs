/*
 * Sets up international football: teams, squads, retired players, trophies with their past
 * winners, and a competition for each tournament in TournamentRules. Trophies must be read before
 * honours and competitions, which look them up by id, and squads need the teams and the player
 * data. Squads and retired players are read only for a new career, since a save brings its own
 * people.
 */
namespace Zor.World;

public static partial class StaticDataParser
{
    private static void PopulateInternationalTeamData(DataFile file, Game game)
    {
        foreach (var row in file.Rows(section: 1, leastFields: 18))
        {
            var team = new InternationalTeam(row);
            // Squads later find their team here by the player's CountryDataID, so that number and
            // AssociationID must agree.
            game.g_InternationalTeam[team.AssociationID] = team;
        }
    }

    private static void PopulateInternationalPlayersData(DataFile file, Game game)
    {
        var controller = game.InternationalController.PlayerController;
        foreach (var row in file.Rows(section: 6, leastFields: 2))
        {
            // Only the id is taken from the row; the country is asked of the player object below.
            var player = new InternationalPlayer { ID = row.Int(0) };
            Debug.Assert(game.g_PlayerData.ContainsKey(player.ID), $"PlayerData does not exist for International Player {player.ID}");
            Debug.Assert(!controller.IsRetired(player.ID), "A retired player is being added to an international team " + player.Data.Name);
            controller.InternationalPlayers[player.ID] = player;
            game.g_InternationalTeam[player.CountryDataID].Squad.players.Add(player.ID);
        }
        // Waits until all rows are read, as players arrive one at a time. MaxSquadSize serves as
        // the lower limit here, so a squad of just that size passes.
        foreach (var team in game.g_InternationalTeam.Values)
        {
            Debug.Assert(
                team.Squad.Count >= InternationalTeam.MaxSquadSize,
                $"International squad {team.Name} doesn't have enough players ({team.Squad.Count})"
            );
        }
    }

    private static void PopulateInternationalRetireesData(DataFile file, Game game)
    {
        foreach (var row in file.Rows(section: 7, leastFields: 2))
        {
            var retiree = new InternationalRetiree { ID = row.Int(0) };
            game.InternationalController.PlayerController.InternationalRetiree[retiree.ID] = retiree;
        }
    }

    private static void PopulateInternationalCupsData(DataFile file, Game game)
    {
        foreach (var row in file.Rows(section: 8, leastFields: 3))
        {
            var cup = new CupData
            {
                CupDataID = row.Short(0),
                Name = row.Text(1),
                SubType = CupTypeID.International,
            };
            // Add throws on a repeated id, where the indexer would replace the earlier trophy and
            // lose it.
            game.g_InternationalCupData.Add(cup.CupDataID, cup);
        }
    }

    private static void PopulateInternationalCupHonours(DataFile file, Game game)
    {
        foreach (var row in file.Rows(section: 9, leastFields: 4))
        {
            var cup = game.g_InternationalCupData[row.Short(0)];
            short year = row.Short(2);
            // Honours has one winner per year, and the first stays: rows 3, 40, 1998 and 3, 55,
            // 1998 leave 40 as the winner and log the second.
            if (!cup.Honours.TryAdd(year, row.Short(1)))
                Debug.LogError(
                    $"Duplicate honour imported for CupDataID: {cup.CupDataID}. This cup already has honours data for the year: {year}"
                );
        }
    }

    private static void PopulateInternationalCompetitions(Game game)
    {
        foreach (var rules in TournamentRules.All)
            PopulateInternationalCup(game, rules);
    }

    private static void PopulateInternationalCup(Game game, TournamentRules rules)
    {
        // Trophy and competition have separate ids: the trophy's finds the name, honours and logo
        // picture, the competition's is the key in g_competitions. A trophy that the file lacks
        // throws here.
        var cup = game.g_InternationalCupData[(int)rules.Trophy];
        int id = (int)rules.ID;
        game.g_competitions[id] = new Competition
        {
            ID = id,
            Name = cup.Name,
            PackName = cup.Name,
            LogoFilename = PictureServers.Address(PictureServers.Images, $"/images/logos/cups/{(int)rules.Trophy}.jpg"),
            NumClubs = rules.Teams,
            NumGroups = rules.Groups,
            Mode = GameMode.International,
            // Shared, so that a new winner shows in both.
            Honours = cup.Honours,
            Continents =
            [
                (int)Continent.Europe,
                (int)Continent.Africa,
                (int)Continent.Asia,
                (int)Continent.NorthAmerica,
                (int)Continent.SouthAmerica,
            ],
        };
        game.g_continental_seasonlog[id] = new ContinentalSeasonLogDictionary();
    }
}
