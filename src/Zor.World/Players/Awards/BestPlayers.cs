namespace Zor.World;

/// <summary>The best players of a selection, each once, with their average performance.</summary>
public sealed class BestPlayers
{
    public List<int> PlayerIdList { get; } = [];

    public List<float> AveragePerformanceList { get; } = [];

    public int Count => PlayerIdList.Count;

    public void Add(int playerId, float averagePerformance)
    {
        if (PlayerIdList.Contains(playerId))
            return;
        PlayerIdList.Add(playerId);
        AveragePerformanceList.Add(averagePerformance);
    }
}
