namespace Zor.World;

/// <summary>A player's season: what he did for clubs and for his country, where he went and what he won.</summary>
/// <param name="Id">Its year or both its years.</param>
/// <param name="Club">One entry for each club and competition.</param>
/// <param name="Moves">Without the returns from loans.</param>
public sealed record PlayerSeason(
    string Id,
    bool IsRunning,
    IReadOnlyList<StatContainer> Club,
    IReadOnlyList<StatContainer> Country,
    IReadOnlyList<Transfer> Moves,
    IReadOnlyList<PlayerAwardContainer> Awards
)
{
    public StatContainer Total { get; } = StatContainer.SumOf([.. Club, .. Country]);

    /// <summary>All seasons of the career, the newest first, also those in which he did nothing.</summary>
    public static List<PlayerSeason> AllOf(PlayerData player)
    {
        var game = Game.GetInstance();
        var history = SQLiteService.Current;
        int running = game.g_season.FindCurrentSeasonID();
        var ids = game.g_season.seasonIdStringManager.seasonIdIndex;
        var clubs = history.careerTbl.CareersForPlayerId(player.Id).ToLookup(row => row.SeasonId, row => row.ToStatContainer());
        var countries = history
            .internationalCareerTbl.CareersForPlayerId(player.Id)
            .ToLookup(row => row.SeasonId, row => row.ToStatContainer());
        var awards = history.playerAwardTbl.AwardsOf(player.Id).ToLookup(award => award.seasonID);
        var moves = TransferSearch
            .SearchByPlayer(player.Id)
            .Where(move => move.Type is not (eType.LoanReturn or eType.Respawn))
            .ToLookup(move => SeasonOf(move, ids));
        return
        [
            .. ids.Select(
                    (id, number) =>
                        new PlayerSeason(
                            id,
                            number == running,
                            [
                                .. clubs[number],
                                .. number == running && player.HasCareerStats ? player.CareerStats.SeasonStats.AllStats : [],
                            ],
                            [.. countries[number], .. number == running ? ForCountryNow(player) : []],
                            [.. moves[id]],
                            [.. awards[id]]
                        )
                )
                .Reverse(),
        ];
    }

    /// <summary>Whether his club won a competition in which he played for it.</summary>
    public bool HasWon(StatContainer entry)
    {
        var game = Game.GetInstance();
        var (type, id) = (entry.CompetitionStatsInfo.Type, entry.CompetitionStatsInfo.Id);
        var honours = type switch
        {
            CompetitionType.League => LeagueData.GetLeague(id)?.Honours,
            CompetitionType.Cup => game.g_season.Cups.Find(cup => cup.CupDataID == id)?.Honours,
            CompetitionType.Continental or CompetitionType.International => game.g_competitions.GetValueOrDefault(id)?.Honours,
            _ => null,
        };
        // National teams are counted by calendar years, so their tournaments can belong to either year of a season.
        short[] years =
            type == CompetitionType.International
                ? [(short)Season.GetStartYear(Id), (short)Season.GetEndYear(Id)]
                : [PastSeason.YearOf(Id, type, id)];
        return entry.TotalAppearances > 0 && honours != null && years.Any(year => honours.GetValueOrDefault(year) == entry.ClubId);
    }

    private static IEnumerable<StatContainer> ForCountryNow(PlayerData player) =>
        InternationalController
            .Instance.PlayerController.InternationalPlayers.GetValueOrDefault(player.Id)
            ?.InternationalCareerStats.SeasonStats.AllStats
        ?? [];

    /// <summary>The season of a move. Moves without a fee do not store one; they belong to the season that had begun last.</summary>
    private static string SeasonOf(Transfer move, List<string> ids)
    {
        if (move.SeasonId != "" || ids.Count == 0)
            return move.SeasonId;
        bool spansYears = Season.GetStartYear(ids[0]) != Season.GetEndYear(ids[0]);
        int year = spansYears && move.Date.Month < PastSeason.FirstMonth ? move.Date.Year - 1 : move.Date.Year;
        return ids.FindLast(id => Season.GetStartYear(id) <= year) ?? ids[0];
    }
}
