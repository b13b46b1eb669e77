using System.Text.Json;

namespace Zor.Desktop;

/// <summary>
/// A career that has been played for some seasons, so that players have developed and retired and there is a past to show.
/// </summary>
public static class SampleCareer
{
    private const int Seed = 7;

    /// <summary>The evening of a full match day, which most pages show.</summary>
    public static readonly DateTime Spring = new(2027, 3, 6, 23, 0, 0);

    /// <summary>Early in a season, before the first match.</summary>
    public static readonly DateTime July = new(2026, 7, 3);

    /// <summary>A week before the league begins.</summary>
    public static readonly DateTime August = new(2026, 8, 5);

    private static readonly DateTime[] allDays = [July, August, Spring];

    /// <summary>The saved career of each day, because a career can only be played forwards.</summary>
    private static readonly Dictionary<DateTime, string> kept = [];

    /// <summary>The day of the open career; null when that is not the sample career.</summary>
    private static DateTime? shown;

    /// <summary>Nobody trades before: that would take most of the time, and the pages show the latest years.</summary>
    private static readonly DateTime MarketOpens = new(2026, 6, 15);

    /// <summary>The name or the id of the club that the user manages; when it is empty, the first club of England's top division.</summary>
    public static string Club { get; set; } = "";

    /// <summary>The colours that this club wears instead of its own: two for the home shirt and two for the away shirt.</summary>
    public static IReadOnlyList<string> Kits { get; set; } = [];

    /// <summary>The competitions of all continents, including those that the career itself has dropped.</summary>
    public static IReadOnlyList<Competition> Competitions { get; private set; } = [];

    /// <summary>The clubs that entered each competition: in qualifying, in the play-offs, and directly.</summary>
    public static IReadOnlyDictionary<int, short[][]> FirstEntrants { get; private set; } = new Dictionary<int, short[][]>();

    /// <summary>The days that will be asked for. The career is played once and saved at each of them.</summary>
    public static IReadOnlyCollection<DateTime> Days { get; set; } = [];

    /// <summary>Whether a page about this day can be drawn without playing the career first.</summary>
    public static bool IsOpenAt(DateTime day) => Game.instance is { g_ClubData.Count: > 0 } && (shown ?? day) == day;

    /// <param name="day">The day at which the career opens; without it, the evening in spring.</param>
    /// <exception cref="WorldDataException">The built world is missing or damaged.</exception>
    public static Game Open(DateTime? day = null)
    {
        var wanted = day ?? Spring;
        if (IsOpenAt(wanted))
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
        if (kept.TryGetValue(wanted, out string? file))
            Load(file);
        else if (Play(game, Days.Contains(wanted) ? Days : [wanted]) != wanted)
            Load(kept[wanted]);
        shown = wanted;
        game = Game.GetInstance();
        Competitions = Array.ConvertAll(competitions, first => game.g_competitions.GetValueOrDefault(first.ID, first));
        return game;
    }

    /// <returns>The files of all days, for <see cref="TakeOver"/> in other processes.</returns>
    public static string PlayAll()
    {
        Play(WorldLoader.Load(), allDays);
        return string.Join(Path.PathSeparator, allDays.Select(day => kept[day]));
    }

    public static void TakeOver(string files)
    {
        foreach (var (day, file) in allDays.Zip(files.Split(Path.PathSeparator)))
            kept[day] = file;
    }

    /// <returns>The path of the saved career.</returns>
    private static string Save(int slot)
    {
        if (!World.Save.TrySaveGame(slot, showAnimation: false, firstSave: true))
            throw new IOException("The sample career cannot be saved.");
        World.Save.CurrentSlot = -1;
        string file = DataFolder.PathOf(World.Save.SaveFileName(slot));
        File.WriteAllText(AccountOf(file), JsonSerializer.Serialize(CustomerDataController.CustomerDataHolder.Userdata));
        return file;
    }

    /// <summary>The file of the user's account, which is not part of the career.</summary>
    private static string AccountOf(string saved) => saved + ".account";

    /// <summary>Opens a saved career and frees its slot again, as if it had been played here.</summary>
    private static void Load(string saved)
    {
        int slot = allDays.Length;
        if (!World.Save.PutIntoSlot(saved, slot) || !World.Save.LoadData(slot))
            throw new IOException($"The sample career cannot be opened from {saved}.");
        World.Save.DeleteSaveGame(slot);
        World.Save.CurrentSlot = -1;
        CustomerDataController.CustomerDataHolder.Userdata = JsonSerializer.Deserialize<UserDataContainer>(
            File.ReadAllText(AccountOf(saved))
        )!;
    }

    /// <summary>Plays the career to the last of the days, and saves it at each of them unless there is only one.</summary>
    /// <returns>The last of the days.</returns>
    private static DateTime Play(Game game, IReadOnlyCollection<DateTime> days)
    {
        DataPackController.GetInstance().ReloadNamePack();
        // The boards' wishes and the talents of young players come from a random generator outside the career. A fixed seed keeps them the
        // same.
        Game.Rand.SetSeed(Seed);
        ChosenCountriesManager.Populate(Continent.Europe);
        game.InitialiseAll(ClubOfUser().ID, Seed, gameLoading: false);
        var run = new ContinueRun(game) { Continued = LookAfterTheClub };
        game.transfersControllerInstance.IsClosed = true;
        run.To(MarketOpens);
        game.transfersControllerInstance.IsClosed = false;
        foreach (var day in days.Order())
        {
            run.To(day);
            // Nobody has chosen a line-up since the career was last opened.
            TacticsController.AutoPickTeam();
            if (days.Count > 1)
                kept[day] = Save(Array.IndexOf(allDays, day));
        }
        return days.Max();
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
        // These years and levels leave the club zone finished and the academy under construction.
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

    /// <summary>Signs the best boy of an intake if he is promising enough.</summary>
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
