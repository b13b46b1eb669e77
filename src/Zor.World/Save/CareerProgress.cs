namespace Zor.World;

/// <summary>How far the calendar has come: what a career needs beside its records to go on as if it had never been closed.</summary>
internal sealed class CareerProgress
{
    /// <summary>Where the career's chance stands.</summary>
    public int Chance { get; set; }

    public int ChanceZeroStates { get; set; }

    /// <summary>Where the chance outside the career stands, so that loading once more changes nothing.</summary>
    public int OtherChance { get; set; }

    public DateTime LastHourWorked { get; set; }

    public List<SeasonRollOver> UnfinishedRollOvers { get; set; } = [];

    /// <summary>In the order in which clubs look through them.</summary>
    public OrderedDictionary<int, FreeAgent> FreeAgents { get; set; } = [];

    /// <summary>The characters of the managers, in their order.</summary>
    public List<RGYBCode> ManagerColours { get; set; } = [];

    /// <summary>The clubs that players have left, for those who have left any.</summary>
    public Dictionary<int, List<short>> PreviousClubs { get; set; } = [];

    public PlayerRespawnClubManager NewcomersClubs { get; set; } = new();

    public int GamesThisSeason { get; set; }

    public bool HasNewObjectives { get; set; }

    public DateTime NextContractWarning { get; set; }

    /// <summary>Matches that have a result which has not reached tables and players yet, as places among all played matches.</summary>
    public List<int> Unprocessed { get; set; } = [];

    /// <summary>Players who do not talk to the user any more.</summary>
    public List<int> TransferBlackList { get; set; } = [];

    /// <summary>Clubs that look through their squads again tomorrow.</summary>
    public List<short> ClubsToRefresh { get; set; } = [];

    /// <summary>How far the countries' transfer windows have come.</summary>
    public Dictionary<int, AssociationTransferWindow> TransferWindows { get; set; } = [];

    /// <summary>The clubs that have bid for players.</summary>
    public OrderedDictionary<int, List<int>> ClubsInterested { get; set; } = [];

    /// <summary>In the order of the scouts.</summary>
    public List<string> ScoutNames { get; set; } = [];

    /// <summary>The days on which players last grew more worried about how little they play.</summary>
    public Dictionary<int, GameDaysElapsedShort> GameTimeWorries { get; set; } = [];

    /// <summary>What the user has paid for since the last save, as his account knows it.</summary>
    public List<string> PaidOrders { get; set; } = [];

    public bool IsChangedByDeveloper { get; set; }

    /// <summary>The user's match from which his manager has still to learn, as a place among all played matches; -1 for none.</summary>
    public int MatchToReward { get; set; } = -1;

    public static CareerProgress Of(Game game) =>
        new()
        {
            Chance = game.Random.GetSeed(),
            ChanceZeroStates = game.Random.ZeroStates,
            OtherChance = Game.Rand.GetSeed(),
            LastHourWorked = game.LastHourWorked,
            UnfinishedRollOvers = game.UnfinishedRollOvers,
            FreeAgents = FreeAgentsOf(game),
            ManagerColours = game.g_ManagerController.g_ManagerData.Values.Select(manager => manager.RGYBCode).ToList(),
            PreviousClubs = game
                .g_PlayerData.Values.Where(player => player.PreviousClubs.Count > 0)
                .ToDictionary(player => player.Id, player => player.PreviousClubs),
            NewcomersClubs = game.PlayerRespawnClubManager,
            GamesThisSeason = game.NumGamesPlayedThisSeason,
            HasNewObjectives = game.ManagedClubProfile.HasNewObjectives,
            NextContractWarning = game.NextContractExpiryWarningDate,
            TransferBlackList = game.transfersControllerInstance.TransferBidManager.TransferBlackList,
            ClubsToRefresh = game.transfersControllerInstance.PendingTransferList.clubsToRefresh,
            TransferWindows = game.g_association.ToDictionary(entry => entry.Key, entry => entry.Value.TransferWindowDates),
            ClubsInterested = game.transfersControllerInstance.PlayerDataClubsInterested,
            ScoutNames = game.g_scoutManager.g_Scouts.Values.Select(scout => scout.Name).ToList(),
            GameTimeWorries = Game.LastUserClub!.PlayerStatus.ToDictionary(
                entry => entry.Key,
                entry => entry.Value.Concerns.PlayerGameTime.LastLevelChange
            ),
            PaidOrders = game.PaidOrders,
            IsChangedByDeveloper = game.IsChangedByDeveloper,
            MatchToReward = Played(game).ToList().IndexOf(game.App.matchToReward!),
            Unprocessed = Played(game).Index().Where(match => !match.Item.isProcessed).Select(match => match.Index).ToList(),
        };

    public void ApplyTo(Game game)
    {
        game.LastHourWorked = LastHourWorked;
        game.UnfinishedRollOvers = UnfinishedRollOvers;
        game.PlayerRespawnClubManager = NewcomersClubs;
        game.NumGamesPlayedThisSeason = GamesThisSeason;
        game.ManagedClubProfile.HasNewObjectives = HasNewObjectives;
        game.NextContractExpiryWarningDate = NextContractWarning;
        game.PaidOrders = PaidOrders;
        game.IsChangedByDeveloper = IsChangedByDeveloper;
        FreeAgentsOf(game).Clear();
        foreach (var (id, agent) in FreeAgents)
            FreeAgentsOf(game).Add(id, agent);
        foreach (var (id, clubs) in PreviousClubs)
            game.g_PlayerData[id].PreviousClubs = clubs;
        game.transfersControllerInstance.TransferBidManager.TransferBlackList = TransferBlackList;
        game.transfersControllerInstance.PendingTransferList.clubsToRefresh = ClubsToRefresh;
        foreach (var (manager, colour) in game.g_ManagerController.g_ManagerData.Values.Zip(ManagerColours))
            manager.RGYBCode = colour;
        foreach (var (scout, name) in game.g_scoutManager.g_Scouts.Values.Zip(ScoutNames))
            scout.Name = name;
        foreach (var (place, match) in Played(game).Index())
            match.isProcessed = !Unprocessed.Contains(place);
        game.App.matchToReward = Played(game).ElementAtOrDefault(MatchToReward);
        foreach (var (id, window) in TransferWindows)
            game.g_association[id].TransferWindowDates.ContinueFrom(window);
        game.transfersControllerInstance.PlayerDataClubsInterested = ClubsInterested;
        foreach (var (id, day) in GameTimeWorries)
            Game.LastUserClub!.PlayerStatus[id].Concerns.PlayerGameTime.LastLevelChange = day;
        game.Random.SetSeed(Chance);
        game.Random.ZeroStates = ChanceZeroStates;
        Game.Rand.SetSeed(OtherChance);
    }

    private static OrderedDictionary<int, FreeAgent> FreeAgentsOf(Game game) =>
        game.transfersControllerInstance.UnattachedPlayerManager.freeAgentManager.allFreeAgentsList;

    private static IEnumerable<Fixture> Played(Game game) =>
        game.g_season.Schedule.schedule.SelectMany(set => set.Fixtures).Where(fixture => fixture.isPlayed);
}
