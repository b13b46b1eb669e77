namespace Zor.World;

/// <summary>Writes a new pack with the game's own names, for somebody who wants to change them.</summary>
public static class DataPackWriter
{
    /// <summary>Where badges and faces are best put.</summary>
    public const string Badges = "badges",
        Faces = "faces";

    /// <summary>Only while no career is open, whose world would be lost.</summary>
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

    // Whoever edits names wants to know whose they are. The last column is not read again.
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

    /// <summary>Empty, so that all look as they do until somebody dresses them.</summary>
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
                player.Surname,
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
                manager.Surname,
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

    /// <summary>The tournaments of nations are among them.</summary>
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
