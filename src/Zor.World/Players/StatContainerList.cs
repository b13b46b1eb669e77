namespace Zor.World;

/// <summary>Statistics by club and competition, in the order in which they began. Those for the player's last club come last.</summary>
public partial class StatContainerList
{
    /// <summary>
    /// An entry that is used again after <see cref="Clear"/>. Otherwise every player would need a new one each month, which costs time and
    /// memory.
    /// </summary>
    private StatContainer? spare;

    public List<StatContainer> AllStats { get; set; } = [];

    public int TotalAppearances => Total(StatType.Appearances) + Total(StatType.SubstituteAppearances);

    /// <summary>A new entry with the sum of all.</summary>
    public StatContainer TotalStats => StatContainer.SumOf(AllStats);

    /// <summary>The entry for a club and a competition, made when there is none.</summary>
    public StatContainer FindContainer(short clubId, CompetitionStatsInfo competitionInfo)
    {
        if (AllStats is [.., var last] && last.ClubId != clubId)
            PutLast(clubId);
        foreach (var entry in AllStats)
            if (entry.ClubId == clubId && IsFor(entry, competitionInfo.Type, competitionInfo.Id))
                return entry;
        var added = spare ?? new StatContainer();
        spare = null;
        added.Begin(clubId, competitionInfo);
        AllStats.Add(added);
        return added;
    }

    /// <summary>Removes all entries. The first is used again later, so no caller may keep a reference to one.</summary>
    public void Clear()
    {
        spare = AllStats.FirstOrDefault(spare);
        AllStats.Clear();
    }

    public void IncStat(short clubId, CompetitionStatsInfo competitionInfo, StatType statType) =>
        FindContainer(clubId, competitionInfo).IncStat(statType);

    public void AddStats(short clubId, CompetitionStatsInfo competitionInfo, int performance, int minsPlayed, bool isSub) =>
        FindContainer(clubId, competitionInfo).AddMatch(performance, minsPlayed, isSub);

    public double AveragePerformance(int MinimumAppearances) =>
        StatContainer.AveragePerformance(Total(StatType.TotalPerformance), TotalAppearances, MinimumAppearances);

    public int AverageGameTime() =>
        StatContainer.AverageGameTime(Total(StatType.MinutesPlayed), TotalAppearances, Total(StatType.NotAvail));

    public StatContainer TotalStatsForClub(int clubId) => StatContainer.SumOf(AllStats.Where(entry => entry.ClubId == clubId));

    public StatContainer TotalStatsForCompetitionStats(int compId) =>
        StatContainer.SumOf(AllStats.Where(entry => entry.CompetitionStatsInfo.Id == compId));

    /// <summary>
    /// What he has done in a competition, for all its clubs together and with the last of them; -1 stands for all of this kind. Null when he
    /// has not played there.
    /// </summary>
    public StatContainer? TotalOf(CompetitionType type, int id)
    {
        StatContainer? first = null,
            sum = null;
        foreach (var entry in AllStats)
        {
            if (!IsAmong(entry, type, id))
                continue;
            if (first != null)
            {
                // Most players have one club. This is asked of everybody in the world, so only the others get a new entry.
                sum ??= StatContainer.SumOf([first]);
                sum.AddAllStats(entry);
                sum.ClubId = entry.ClubId;
            }
            first ??= entry;
        }
        return sum ?? first;
    }

    public StatContainer? TotalStatsForClubLeague(int clubId, int compId) =>
        AllStats.Find(entry => entry.ClubId == clubId && IsAmong(entry, CompetitionType.League, compId));

    /// <summary>For a player who has come back to a club, as after a loan: it is his last one again.</summary>
    private void PutLast(short clubId) => AllStats = [.. AllStats.OrderBy(entry => entry.ClubId == clubId)];

    private int Total(StatType type)
    {
        int total = 0;
        foreach (var entry in AllStats)
            total += entry[type];
        return total;
    }

    private static bool IsFor(StatContainer entry, CompetitionType type, int id) =>
        entry.CompetitionStatsInfo.Type == type && entry.CompetitionStatsInfo.Id == id;

    private static bool IsAmong(StatContainer entry, CompetitionType type, int id) =>
        entry.CompetitionStatsInfo.Type == type && (id == -1 || entry.CompetitionStatsInfo.Id == id);
}
