using System.Text.Json;

namespace Zor.Desktop;

/// <summary>A career three seasons old, on the evening of a full match day: people have grown, retired and been followed, and there is much to look back on.</summary>
public static class SampleCareer
{
    private const int Seed = 7;
    private const int Slot = 0;

    private static readonly DateTime Evening = new(2027, 3, 6, 23, 0, 0);

    /// <summary>Nobody trades before: that would take most of the time, and the pages show the latest years.</summary>
    private static readonly DateTime MarketOpens = new(2026, 6, 15);

    /// <summary>The name or the id of the club that the user leads; nothing takes the first of England's top division.</summary>
    public static string Club { get; set; } = "";

    /// <summary>What that club wears in place of its own colours: both of the home shirt and both of the away shirt.</summary>
    public static IReadOnlyList<string> Kits { get; set; } = [];

    /// <summary>Those of all continents; a career keeps its own.</summary>
    public static IReadOnlyList<Competition> Competitions { get; private set; } = [];

    /// <summary>The clubs with which each competition began: in qualifying, in the play-offs and beyond.</summary>
    public static IReadOnlyDictionary<int, short[][]> FirstEntrants { get; private set; } = new Dictionary<int, short[][]>();

    public static bool IsOpen => Game.instance is { g_ClubData.Count: > 0 };

    /// <param name="saved">What <see cref="Save"/> has returned, here or in another process; without it the career is played.</param>
    /// <exception cref="WorldDataException">The built world is missing or damaged.</exception>
    public static Game Open(string? saved = null)
    {
        if (IsOpen)
            return Game.GetInstance();
        var game = WorldLoader.Load();
        var competitions = game.g_competitions.Values.ToArray();
        FirstEntrants = competitions.ToDictionary(
            competition => competition.ID,
            competition =>
                new[]
                {
                    competition.Qualifiers.InCup.ToArray(),
                    competition.PlayoffAutoQualifyClubIDs.ToArray(),
                    competition.ClubIDs.ToArray(),
                }
        );
        if (saved == null)
            Play(game);
        else
            Load(saved);
        game = Game.GetInstance();
        Competitions = Array.ConvertAll(competitions, first => game.g_competitions.GetValueOrDefault(first.ID, first));
        return game;
    }

    /// <returns>Its file.</returns>
    public static string Save()
    {
        if (!World.Save.TrySaveGame(Slot, showAnimation: false, firstSave: true))
            throw new IOException("The sample career cannot be saved.");
        string file = DataFolder.PathOf(World.Save.SaveFileName(Slot));
        File.WriteAllText(AccountOf(file), JsonSerializer.Serialize(CustomerDataController.CustomerDataHolder.Userdata));
        return file;
    }

    /// <summary>What the user has earned belongs to him and not to the career.</summary>
    private static string AccountOf(string saved) => saved + ".account";

    /// <summary>It is in no slot afterwards, as if it had been played here.</summary>
    private static void Load(string saved)
    {
        if (!World.Save.PutIntoSlot(saved, Slot) || !World.Save.LoadData(Slot))
            throw new IOException($"The sample career cannot be opened from {saved}.");
        World.Save.DeleteSaveGame(Slot);
        World.Save.CurrentSlot = -1;
        CustomerDataController.CustomerDataHolder.Userdata = JsonSerializer.Deserialize<UserDataContainer>(
            File.ReadAllText(AccountOf(saved))
        )!;
    }

    private static void Play(Game game)
    {
        DataPackController.GetInstance().ReloadNamePack();
        // What boards want and how boys of the academy turn out is drawn outside the career, and here it is to be the same each time.
        Game.Rand.SetSeed(Seed);
        ChosenCountriesManager.Populate(Continent.Europe);
        game.InitialiseAll(ClubOfUser().ID, Seed, gameLoading: false);
        var run = new ContinueRun(game) { Continued = LookAfterTheClub };
        game.transfersControllerInstance.IsClosed = true;
        run.To(MarketOpens);
        game.transfersControllerInstance.IsClosed = false;
        run.To(Evening);
        // Nobody has looked after the side all the while.
        TacticsController.AutoPickTeam();
    }

    private static Club ClubOfUser()
    {
        string wanted = Club == "" ? $"{LeagueData.GetLeague(1, Association.EnglandID, false)!.ClubIDs[0]}" : Club;
        var club = World.Club.Find(wanted);
        if (club == null || LeagueData.GetLeague(club.LeagueID) == null)
            throw new InvalidDataException($"No league has a club {wanted}.");
        if (Kits is [var home1, var home2, var away1, var away2])
        {
            (club.HomeKit.Colour1, club.HomeKit.Colour2) = (home1, home2);
            (club.AwayKit.Colour1, club.AwayKit.Colour2) = (away1, away2);
        }
        return club;
    }

    private static void LookAfterTheClub()
    {
        SignPromisingBoy();
        // The club zone is finished, and the builders are still at the academy.
        Build(Facility.YouthAcademy, 2026, 10);
        Build(Facility.Training, 2025, 9);
        Build(Facility.ClubZone, 2023, 10);
        Build(Facility.Scouting, 2025, 6);
    }

    private static void Build(Facility facility, int since, int level)
    {
        if (Game.GetInstance().CurrentDate.Year >= since && Facilities.GetNextLevel(facility) is { } next && next.Level <= level)
            Facilities.SetUpgradeInProgress(next, facility, Facilities.GetNextLevelCost(facility, next.Level));
    }

    /// <summary>Takes the best boy of an intake, when he is worth it.</summary>
    private static void SignPromisingBoy()
    {
        const int promising = 78;
        var youth = Game.GetInstance().g_youthManager;
        if (youth.YouthThisIntake > 0 || youth.CurrentIntakePlayers.MaxBy(Hope) is not { } best || Hope(best) < promising)
            return;
        YouthAcademy.TrySignPlayer(best);

        int Hope(PlayerData boy) => youth.GetYouthPredictions(boy.Id)!.UpperPotential;
    }

    /// <summary>What pages show in place of a world that cannot be opened.</summary>
    public static EmptyNote Refusal(WorldDataException fault)
    {
        Debug.LogError($"The football world cannot be opened: {fault.Message}");
        return new EmptyNote { Title = "The football world cannot be opened", Advice = fault.Message };
    }
}
