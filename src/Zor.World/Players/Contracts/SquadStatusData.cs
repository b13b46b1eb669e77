namespace Zor.World;

/// <summary>How much patience a worse squad status than the one demanded costs.</summary>
public sealed class SquadStatusData
{
    public List<SquadStatusEntry> Data { get; set; } = [];

    public double GetModifier(ePlayerSquadStatus expectedSquadStatus, ePlayerSquadStatus offeredSquadStatus) =>
        Data.Find(entry => entry.ID == expectedSquadStatus.ToString())?.Table.GetModifier(offeredSquadStatus) ?? 0;
}
