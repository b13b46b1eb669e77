namespace Zor.World;

/// <summary>A set of statistics to which matches are added.</summary>
public interface IPlayerCareerStats
{
    void IncStat(short clubId, CompetitionStatsInfo competitionInfo, StatType statType);

    void AddToStats(int performance, int minsPlayed, short clubId, CompetitionStatsInfo competitionStatsInfo, bool isSub);

    void IncrementCleanSheets(short clubId, CompetitionStatsInfo competitionStatsInfo);
}
