namespace Zor.World;

/// <summary>Where the deeds of a match are counted.</summary>
public interface IPlayerCareerStats
{
    void IncStat(short clubId, CompetitionStatsInfo competitionInfo, StatType statType);

    void AddToStats(int performance, int minsPlayed, short clubId, CompetitionStatsInfo competitionStatsInfo, bool isSub);

    void IncrementCleanSheets(short clubId, CompetitionStatsInfo competitionStatsInfo);
}
