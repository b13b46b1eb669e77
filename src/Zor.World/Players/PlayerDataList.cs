namespace Zor.World;

/// <summary>Players by id, with their records side by side.</summary>
public sealed class PlayerDataList
{
    public List<int> IdList { get; } = [];

    public List<PlayerData> DataList { get; } = [];

    public int Count => IdList.Count;

    public void Add(int playerId)
    {
        IdList.Add(playerId);
        DataList.Add(Game.playerData(playerId));
    }

    public void Add(PlayerData playerData)
    {
        IdList.Add(playerData.Id);
        DataList.Add(playerData);
    }

    public void RemoveAt(int loopCount)
    {
        IdList.RemoveAt(loopCount);
        DataList.RemoveAt(loopCount);
    }
}
