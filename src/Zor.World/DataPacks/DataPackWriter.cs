namespace Zor.World;

/// <summary>Writes a pack with the game's own names, for a user who wants to change them.</summary>
public static class DataPackWriter
{
    /// <summary>The folders in which a pack's badges and faces are found by their names alone.</summary>
    public const string Badges = "badges",
        Faces = "faces";

    /// <summary>Call this only while no career is open: it loads another world in its place.</summary>
    /// <returns>The file to edit.</returns>
    public static string Write(string name)
    {
        string folder = Path.Combine(DataPackFolder.Folder, name);
        foreach (string part in (ReadOnlySpan<string>)[Badges, Faces])
            Directory.CreateDirectory(Path.Combine(folder, part));
        var game = WorldLoader.Load();
        try
        {
            PackWriter.Write(
                folder,
                DataPackFolder.PackFile,
                (nameof(Rootobject.ClubData), Clubs(game)),
                (nameof(Rootobject.KitData), Kits(game)),
                (nameof(Rootobject.PlayerData), Players(game)),
                (nameof(Rootobject.ManagerData), Managers(game)),
                (nameof(Rootobject.StadiumData), Grounds(game)),
                (nameof(Rootobject.LeagueData), Leagues()),
                (nameof(Rootobject.CupData), Cups(game)),
                (nameof(Rootobject.InternationalData), Nations(game))
            );
        }
        finally
        {
            game.sqLiteDataService?.CloseConnection();
            game.sqLiteService.CloseConnection();
            Game.instance = null;
        }
        return Path.Combine(folder, DataPackFolder.PackFile);
    }

    // The last column tells the user which club a row is about. The game does not read it again.
    private static IEnumerable<object> Clubs(Game game) =>
        game
            .g_ClubData.Values.OrderBy(club => club.LeagueID)
            .Select(club => new
            {
                ID = club.ClubDataID,
                club.Name,
                club.ShortName,
                ImageURL = "",
                HomeColour1 = ColourOf(club.HomeColour1),
                HomeColour2 = ColourOf(club.HomeColour2),
                HomeStyle = StyleOf(club.KitID),
                AwayColour1 = ColourOf(club.AwayColour1),
                AwayColour2 = ColourOf(club.AwayColour2),
                AwayStyle = StyleOf(club.AwayKitID),
                League = LeagueData.GetName(club.LeagueID),
            });

    /// <summary>Empty rows for all kits, so that every club looks as before until the user fills one in.</summary>
    private static IEnumerable<object> Kits(Game game) =>
        from club in game.g_ClubData.Values.OrderBy(club => club.LeagueID)
        from isKeeper in new[] { false, true }
        from isHome in new[] { true, false }
        select new KitImporterKit
        {
            ClubID = club.ClubDataID,
            IsHome = isHome,
            IsKeeper = isKeeper,
            Club = club.Name,
        };

    private static IEnumerable<object> Players(Game game) =>
        game
            .g_PlayerData.Values.OrderBy(player => player.ClubId)
            .ThenBy(player => player.Id)
            .Select(player => new
            {
                ID = player.PlayerDataID,
                player.Forename,
                Surname = player.WrittenSurname,
                ImageURL = "",
                Club = Game.clubData(player.ClubId)?.Name ?? "",
            });

    private static IEnumerable<object> Managers(Game game) =>
        game
            .g_ManagerController.g_ManagerData.Values.Where(manager => manager.Id != ManagerController.UserManagerID)
            .Select(manager => new
            {
                ID = manager.ManagerDataID,
                manager.Forename,
                Surname = manager.WrittenSurname,
                ImageURL = "",
                Club = Game.clubData(manager.ClubID)?.Name ?? "",
            });

    private static IEnumerable<object> Grounds(Game game)
    {
        var clubs = game.g_ClubData.Values.ToLookup(club => (int)club.StadiumDataID, club => club.Name);
        return game.g_StadiumData.Select(ground => new
        {
            ID = ground.Value.StadiumDataID,
            ground.Value.Name,
            Club = string.Join(", ", clubs[ground.Key]),
        });
    }

    private static IEnumerable<object> Leagues() =>
        LeagueData
            .GetAllPlayableAndUnplayableLeagueData()
            .Select(league => new
            {
                ID = league.Id,
                league.Name,
                ImageURL = "",
            });

    /// <summary>All domestic cups, continental competitions and tournaments of national teams.</summary>
    private static IEnumerable<object> Cups(Game game) =>
        game
            .g_CupData.Select(cup => (Id: cup.Key, cup.Value.Name))
            .Concat(game.g_competitions.Values.Select(competition => (Id: DataPackParser.CodeOf(competition.ID), competition.Name)))
            .Where(cup => cup.Id != 0)
            .Select(cup => new
            {
                ID = cup.Id,
                cup.Name,
                ImageURL = "",
            });

    private static IEnumerable<object> Nations(Game game) =>
        game.g_InternationalTeam.Values.Select(team => new
        {
            ID = team.Code,
            team.ShortName,
            ImageURL = "",
        });

    private static string ColourOf(string colour) => colour.TrimStart('#') is var digits && PackFaults.IsColour(digits) ? digits : "";

    private static string StyleOf(short kit) =>
        Club.GetKitStyle(kit) switch
        {
            ClubKitStyle.HalfHalf => nameof(KitStyleAssetID.Halves),
            var style => $"{style}",
        };
}
