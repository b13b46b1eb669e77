namespace Zor.World;

/// <summary>Counts what players did for their countries, year by year.</summary>
public sealed class InternationalPlayerCareerStatsManager : PlayerCareerStatsManager
{
    private const int LastMonth = 12,
        LastDay = 31;

    public static InternationalPlayerCareerStatsManager Instance { get; } = new();

    private static InternationalPlayerController Players => InternationalController.Instance.PlayerController;

    public override void RecordAllPlayerStats(Fixture fix)
    {
        fixture = fix;
        RecordAllPlayerStats();
    }

    /// <summary>On the last day of a year it becomes history.</summary>
    public void ArchiveOldSeasons()
    {
        if (Game.GetInstance().CurrentDate is not { Month: LastMonth, Day: LastDay })
            return;
        var players = Players.InternationalPlayers.Values.ToList();
        SQLiteService.Current.internationalCareerTbl.Add(
            players.SelectMany(player => player.InternationalCareerStats.SeasonStats.AllStats, (player, entry) => (player.ID, entry))
        );
        players.ForEach(player => player.InternationalCareerStats.SeasonStats.AllStats.Clear());
    }

    protected override IPlayerCareerStats GetPlayerCareerStats(int playerId) =>
        Players.CreateOrGetPlayer(Game.playerData(playerId)).InternationalCareerStats;

    protected override short GetPlayerTeamId(int playerId) => Game.playerData(playerId).CountryDataID;
}
