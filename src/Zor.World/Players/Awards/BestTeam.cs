namespace Zor.World;

/// <summary>Chooses the eleven with the best performances: a keeper and three lines of four, four and two, with no more than four players of one club.</summary>
public sealed class BestTeam
{
    private const int Size = 11;
    private const int MostOfOneClub = 4;
    private const int Nominees = 3;
    private const int YoungAge = 22;

    /// <summary>The positions of the eleven. A player belongs to the first one that he can play.</summary>
    private static readonly int[] Slots =
    [
        (int)PlayerPosition.GK,
        Constants.DefenceRightMask,
        (int)PlayerPosition.DC,
        Constants.DefenceLeftMask,
        Constants.MidfieldRightMask,
        Constants.MidfieldCentreMask,
        Constants.MidfieldLeftMask,
        Constants.ForwardCentreMask,
    ];

    private readonly Dictionary<int, float> playersAvgPerm = [];
    private readonly Dictionary<short, int> clubPlayerCount = [];

    /// <summary>The candidates, the best first.</summary>
    private List<PlayerData> sortedPlayers = [];

    /// <summary>The eleven by position; empty when there are no candidates, null when a position could not be filled.</summary>
    public BestTeamDictionary? BestTeamDict { get; private set; } = new();

    /// <summary>The three best outfield players.</summary>
    public BestPlayers bestPlayers { get; } = new();

    public BestPlayers bestU23Players { get; } = new();

    public BestPlayers bestGoalkeepers { get; } = new();

    public bool IsComplete => BestTeamDict is { Count: Size };

    /// <param name="appsRequired">The fewest appearances that a candidate needs.</param>
    /// <param name="compId">The league or continental competition whose matches count; only a month's team needs none.</param>
    public void Create(whichStats statsType, List<PlayerData> allPlayers, int appsRequired, int compId)
    {
        BuildAveragePerformanceList(statsType, allPlayers, appsRequired, compId);
        if (sortedPlayers.Count == 0)
            return;
        foreach (var player in sortedPlayers)
        {
            if (
                player.YearsToRetirement <= 1
                || clubPlayerCount.GetValueOrDefault(player.ClubId) >= MostOfOneClub
                || FindPlace(player) is not { } slot
            )
                continue;
            AddPlayer(player, slot);
            if (BestTeamDict!.Count == Size)
            {
                FillNominations();
                return;
            }
        }
        BestTeamDict = null;
    }

    /// <summary>The position in which a player is placed first; 0 for none.</summary>
    public static int GetPlayerPreferedPosMask(int preferredPos) => Array.Find(Slots, slot => (slot & preferredPos) != 0);

    /// <summary>Every place that he can fill.</summary>
    public static List<int> GetMultiPosMask(int multiPos) => [.. Slots.Where(slot => (slot & multiPos) != 0)];

    private void BuildAveragePerformanceList(whichStats statsType, List<PlayerData> allPlayers, int appsRequired, int compId)
    {
        Func<PlayerCareerStats, (int Appearances, double Performance)> recordOf = statsType switch
        {
            // This runs for every player of the world each month, so it avoids summing up all his counters.
            whichStats.eLeagueMonth => career => (career.LatestMonthStats.TotalAppearances, career.LatestMonthStats.AveragePerformance(0)),
            whichStats.eLeagueSeason => career => RecordOf(career.CurrentLeagueStats(compId)),
            whichStats.eContinentalSeason => career => RecordOf(career.GetCurrentContinentalStats(compId)),
            _ => throw new ArgumentOutOfRangeException(nameof(statsType), statsType, "There are no such statistics"),
        };
        Func<PlayerCareerStats, StatContainerList> countedIn =
            statsType == whichStats.eLeagueMonth ? career => career.LatestMonthStats : career => career.SeasonStats;
        allPlayers.Fetch(player =>
            player.HasCareerStats && countedIn(player.CareerStats).AllStats is [var first, ..] ? first.TotalAppearances : 0
        );
        var candidates = new List<PlayerData>();
        foreach (var player in allPlayers)
            if (
                player.HasCareerStats
                && recordOf(player.CareerStats) is var (appearances, performance)
                && appearances >= appsRequired
                && playersAvgPerm.TryAdd(player.Id, (float)performance)
            )
                candidates.Add(player);
        sortedPlayers = [.. candidates.OrderByDescending(player => playersAvgPerm[player.Id])];
    }

    private static (int Appearances, double Performance) RecordOf(StatContainer? stats) =>
        stats == null ? (-1, 0) : (stats.TotalAppearances, stats.GetAveragePerformance(0));

    /// <summary>A free position for the player: his own, or else another one that he can play; null when all are taken.</summary>
    private int? FindPlace(PlayerData player)
    {
        int own = GetPlayerPreferedPosMask(player.FavouredPosition());
        if (own == 0 || HasRoom(own))
            return own == 0 ? null : own;
        return GetMultiPosMask(player.Position).Where(HasRoom).Select(slot => (int?)slot).FirstOrDefault();
    }

    private bool HasRoom(int slot) => !BestTeamDict!.ContainsKey(slot) || BestTeamDict[slot].Count < PlacesOf(slot);

    private static int PlacesOf(int slot) =>
        slot is (int)PlayerPosition.DC or Constants.MidfieldCentreMask or Constants.ForwardCentreMask ? 2 : 1;

    private void AddPlayer(PlayerData player, int slot)
    {
        float average = playersAvgPerm[player.Id];
        if (!BestTeamDict!.ContainsKey(slot))
            BestTeamDict.Add(slot, []);
        BestTeamDict[slot]
            .Add(
                new PlayerForBestTeam
                {
                    playerId = player.Id,
                    clubId = player.ClubId,
                    playerAvg = average,
                }
            );
        clubPlayerCount[player.ClubId] = clubPlayerCount.GetValueOrDefault(player.ClubId) + 1;
        var line = slot == (int)PlayerPosition.GK ? bestGoalkeepers : bestPlayers;
        if (line.Count < Nominees)
            line.Add(player.Id, average);
        if (player.Age <= YoungAge)
            bestU23Players.Add(player.Id, average);
    }

    /// <summary>The eleven has one goalkeeper and few young players, so the next best of them are added to the nominees.</summary>
    private void FillNominations()
    {
        Fill(bestGoalkeepers, player => GetPlayerPreferedPosMask(player.FavouredPosition()) == (int)PlayerPosition.GK);
        Fill(bestU23Players, player => player.Age <= YoungAge);

        void Fill(BestPlayers list, Predicate<PlayerData> fits)
        {
            foreach (var player in sortedPlayers.Where(player => fits(player)))
            {
                if (list.Count == Nominees)
                    return;
                list.Add(player.Id, playersAvgPerm[player.Id]);
            }
        }
    }
}
