using System.Text.Json;

namespace Zor.World;

/// <summary>Writes the names and pictures of a data pack into the world.</summary>
public static partial class DataPackParser
{
    private static readonly (int Code, CompetitionID Competition)[] CompetitionCodes =
    [
        .. CompetitionRules.OfClubs.Where(rules => rules.PackCode != 0).Select(rules => (rules.PackCode, rules.ID)),
        .. TournamentRules.All.Select(rules => ((int)rules.Trophy, rules.ID)),
    ];

    private static DataPackType dataPackType;

    /// <summary>The address of the folder with the pack's pictures.</summary>
    private static string pictures = "";

    /// <summary>Null for the game's own packs, which have no pictures beside them.</summary>
    private static PictureFinder? finder;

    /// <summary>The highest data id of a club in the last normal pack, whether the world has that club or not.</summary>
    public static short MaxNamePackClubDataID { get; private set; }

    /// <summary>The highest data id of a player in the last normal pack, among those that the world has.</summary>
    public static int MaxNamePackPlayerDataID { get; private set; }

    public static bool IsLicensedPack => dataPackType == DataPackType.Dfl;

    public static string LicensedPackPlayersBaseUrl => PictureServers.Address(PictureServers.Licensed, "/images/dfl/zor24");

    public static string LicensedPackBaseUrl => PictureServers.Address(PictureServers.Licensed, "/images/dfl/zor24/logos");

    /// <exception cref="JsonException">The pack is cut short, or a value has the wrong type.</exception>
    public static Rootobject Read(Stream s) =>
        JsonSerializer.Deserialize(s, DataPackJson.Default.Rootobject) ?? throw new JsonException("The pack is empty.");

    /// <param name="picturesAt">The address of the folder for pictures that have no web address.</param>
    public static void Apply(Rootobject pack, DataPackType type, string picturesAt = "")
    {
        pictures = picturesAt;
        finder = DataPackFolder.PictureOf(picturesAt) is { } folder ? new PictureFinder(folder) : null;
        dataPackType = type;
        if (type == DataPackType.Normal)
        {
            MaxNamePackClubDataID = 0;
            MaxNamePackPlayerDataID = 0;
            Game.GetInstance().g_LicencedKits.Clear();
        }
        ApplyDataPackToPlayers(pack);
        ApplyDataPackToClubs(pack);
        ApplyDataPackToKits(pack);
        ApplyDataPackToLeagues(pack);
        ApplyDataPackToStadiums(pack);
        ApplyDataPackToManagers(pack);
        ApplyDataPackToCups(pack);
        ApplyDataPackToInternationalTeams(pack);
        ApplyDataPackToInternationalCups(pack);
    }

    private static void ApplyDataPackToPlayers(Rootobject pack)
    {
        var game = Game.GetInstance();
        // A running career no longer has this lookup, and players who joined it later have no id in packs.
        var ids =
            game.g_playerDataIDLookup
            ?? game.g_PlayerData.Values.Where(player => player.PlayerDataID != 0)
                .ToDictionary(player => player.PlayerDataID, player => player.Id);
        foreach (var entry in pack.PlayerData ?? [])
        {
            if (!ids.TryGetValue(entry.ID, out int id))
                continue;
            if (game.g_PlayerData.TryGetValue(id, out var player))
            {
                var (surname, forename) = NameOr((entry.Surname, entry.Forename), (player.WrittenSurname, player.Forename));
                player.LoadNamePack(forename, surname, Licensed(LicensedPackPlayersBaseUrl, "player", entry.ID) ?? Picture(entry.ImageURL));
            }
            if (!IsLicensedPack)
                MaxNamePackPlayerDataID = Math.Max(MaxNamePackPlayerDataID, entry.ID);
        }
    }

    private static void ApplyDataPackToClubs(Rootobject pack)
    {
        var game = Game.GetInstance();
        foreach (var entry in pack.ClubData ?? [])
        {
            if (game.g_ClubDataIDLookup.TryGetValue(entry.ID, out short id) && game.g_ClubData.TryGetValue(id, out var club))
            {
                var (name, shortName) = NameOr((entry.Name, entry.ShortName), (club.Name, club.ShortName));
                club.LoadNamePack(name, shortName, Licensed(LicensedPackBaseUrl, "clubs", entry.ID) ?? Picture(entry.ImageURL));
                Dress(club, entry);
            }
            if (!IsLicensedPack)
                MaxNamePackClubDataID = Math.Max(MaxNamePackClubDataID, entry.ID);
        }
    }

    private static void Dress(Club club, Clubdata entry)
    {
        club.HomeColour1 = Given(entry.HomeColour1) ?? club.HomeColour1;
        club.HomeColour2 = Given(entry.HomeColour2) ?? club.HomeColour2;
        club.AwayColour1 = Given(entry.AwayColour1) ?? club.AwayColour1;
        club.AwayColour2 = Given(entry.AwayColour2) ?? club.AwayColour2;
        club.KitID = KitOf(entry.HomeStyle) ?? club.KitID;
        club.AwayKitID = KitOf(entry.AwayStyle) ?? club.AwayKitID;

        static string? Given(string? colour) => colour is { Length: > 0 } ? colour.ToUpperInvariant() : null;
    }

    /// <summary>A kit with the pattern of this name; null for an unknown name.</summary>
    internal static short? KitOf(string? style) =>
        Enum.TryParse<KitStyleAssetID>(style, ignoreCase: true, out var worn) ? CreateClubKitData.GetStyleIDFromIndex((byte)worn) : null;

    private static void ApplyDataPackToKits(Rootobject pack)
    {
        var game = Game.GetInstance();
        foreach (var entry in pack.KitData ?? [])
            if (!entry.IsEmpty && game.g_ClubDataIDLookup.TryGetValue(entry.ClubID, out short id))
                game.g_LicencedKits[(id, entry.Type)] = entry.ConvertToKitData(game.g_ClubData[id], Picture(entry.KitTexturePath));
    }

    private static void ApplyDataPackToLeagues(Rootobject pack)
    {
        var game = Game.GetInstance();
        foreach (var entry in pack.LeagueData ?? [])
            if (game.g_LeagueData.TryGetValue(entry.ID, out var league) || game.g_UnplayableLeagueData.TryGetValue(entry.ID, out league))
                league.LoadNamePack(
                    NameOr(entry.Name, league.Name),
                    Licensed(LicensedPackBaseUrl, "leagues", entry.ID) ?? Picture(entry.ImageURL)
                );
    }

    private static void ApplyDataPackToStadiums(Rootobject pack)
    {
        var game = Game.GetInstance();
        foreach (var entry in pack.StadiumData ?? [])
            if (game.g_StadiumDataIDLookup.TryGetValue(entry.ID, out int id) && game.g_StadiumData.TryGetValue(id, out var stadium))
                stadium.LoadNamePack(NameOr(entry.Name, stadium.Name));
    }

    private static void ApplyDataPackToManagers(Rootobject pack)
    {
        var managers = Game.GetInstance().g_ManagerController;
        var ids =
            managers.g_ManagerDataIDLookup
            ?? managers
                .g_ManagerData.Values.Where(manager => manager.ManagerDataID != 0)
                .ToDictionary(manager => manager.ManagerDataID, manager => manager.Id);
        foreach (var entry in pack.ManagerData ?? [])
            if (ids.TryGetValue(entry.ID, out int id) && managers.g_ManagerData.TryGetValue(id, out var manager))
            {
                var (surname, forename) = NameOr((entry.Surname, entry.Forename), (manager.WrittenSurname, manager.Forename));
                manager.LoadNamePack(forename, surname, Picture(entry.ImageURL));
            }
    }

    private static void ApplyDataPackToCups(Rootobject pack)
    {
        var game = Game.GetInstance();
        foreach (var entry in pack.CupData ?? [])
        {
            string logo = Picture(entry.ImageURL);
            if (game.g_CupData.TryGetValue(entry.ID, out var cup))
            {
                cup.LoadNamePack(NameOr(entry.Name, cup.Name), logo);
                if (CompetitionRules.OfCup(entry.ID) is { } groups)
                    NameCompetition(groups.ID, entry.Name, logo);
            }
            else if (CompetitionOf(entry.ID) is { } competition)
            {
                NameCompetition(competition, entry.Name, logo);
            }
        }
    }

    private static void NameCompetition(CompetitionID id, string? name, string logo)
    {
        if (Game.GetInstance().g_competitions.TryGetValue((int)id, out var competition))
            competition.LoadNamePack(NameOr(name, competition.Name), logo);
        else
            Debug.LogWarning($"The data pack names the competition {id}, which this world lacks.");
    }

    private static CompetitionID? CompetitionOf(int packId) =>
        Array.Find(CompetitionCodes, code => code.Code == packId) is (not 0, var competition) ? competition : null;

    /// <summary>The code of a competition in packs; 0 for one that packs don't name.</summary>
    internal static int CodeOf(int competition) => Array.Find(CompetitionCodes, code => (int)code.Competition == competition).Code;

    private static void ApplyDataPackToInternationalTeams(Rootobject pack)
    {
        var game = Game.GetInstance();
        foreach (var entry in pack.InternationalData ?? [])
            if (game.g_InternationalTeam.TryGetValue(CountryData.GetCountryIDFromCode(entry.ID ?? ""), out var team))
                team.LoadNamePack(NameOr(entry.ShortName, team.ShortName), Picture(entry.ImageURL));
    }

    private static void ApplyDataPackToInternationalCups(Rootobject pack)
    {
        var game = Game.GetInstance();
        foreach (var entry in pack.InternationalCupData ?? [])
        {
            if (!game.g_InternationalCupData.TryGetValue(entry.ID, out var cup))
                continue;
            string name = NameOr(entry.Name, cup.Name);
            cup.LoadNamePack(name, "");
            // Packs list each tournament among the cups too. If it has its usual name here, a name that was changed there must stay.
            bool isUsual =
                name == CupData.TournamentName((CupID)entry.ID) || InternationalHonoursDraw.Cups.Any(usual => usual.Name == name);
            if (!isUsual && CompetitionOf(entry.ID) is { } id && game.g_competitions.TryGetValue((int)id, out var tournament))
                tournament.LoadNamePack(name, tournament.LogoFilename);
        }
    }

    /// <summary>The address of a licensed picture; null for a pack that brings its own pictures.</summary>
    private static string? Licensed(string baseUrl, string kind, int id)
    {
        if (!IsLicensedPack)
            return null;
        return baseUrl == "" ? "" : $"{baseUrl}/{kind}/{id}.png";
    }

    /// <summary>The address of a picture. A picture that lies with the pack gets the pack's address in front.</summary>
    private static string Picture(string? address) =>
        string.IsNullOrEmpty(address) ? ""
        : PhotoFileURL.IsAddress(address) ? address
        : pictures + (finder?.PlaceOf(address) ?? address);

    /// <summary>Many packs only bring pictures. A record without a name in the pack keeps the name that it has.</summary>
    private static string NameOr(string? given, string now) => string.IsNullOrEmpty(given) ? now : given;

    /// <summary>
    /// The same for names of two parts, such as surname and forename, of which the second may be missing. If the main part is given, both
    /// are replaced.
    /// </summary>
    private static (string Main, string Other) NameOr((string? Main, string? Other) given, (string Main, string Other) now) =>
        string.IsNullOrEmpty(given.Main) ? (now.Main, NameOr(given.Other, now.Other)) : (given.Main, given.Other ?? "");
}
