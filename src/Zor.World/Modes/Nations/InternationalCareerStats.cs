namespace Zor.World;

/// <summary>What a player has done for his country this year.</summary>
public partial class InternationalCareerStats : IPlayerCareerStats
{
    public StatContainerList SeasonStats { get; set; } = new();

    public void IncStat(short teamId, CompetitionStatsInfo competitionInfo, StatType statType) =>
        SeasonStats.IncStat(teamId, competitionInfo, statType);

    public void AddToStats(int performance, int minutesPlayed, short teamId, CompetitionStatsInfo competitionInfo, bool isSubstitute) =>
        SeasonStats.AddStats(teamId, competitionInfo, performance, minutesPlayed, isSubstitute);

    public void IncrementCleanSheets(short teamId, CompetitionStatsInfo competitionInfo) =>
        IncStat(teamId, competitionInfo, StatType.CleanSheets);
}
