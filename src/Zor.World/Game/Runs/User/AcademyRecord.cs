namespace Zor.World;

/// <summary>What has become of the young players whom the user has taken from his academy.</summary>
public sealed class AcademyRecord
{
    private readonly HashSet<int> boys = [];
    private readonly HashSet<int> regulars = [];

    public int Boys => boys.Count;

    /// <summary>How many of them have played in the first eleven.</summary>
    public int Regulars => regulars.Count;

    public int Sold { get; private set; }

    /// <summary>What other clubs have paid for them.</summary>
    public double Fees { get; private set; }

    public void Take(PlayerData boy) => boys.Add(boy.Id);

    public void Sell(PlayerData player, double fee)
    {
        if (!boys.Contains(player.Id))
            return;
        Sold++;
        Fees += fee;
    }

    public void Look(SquadPlan plan) => regulars.UnionWith(plan.Regulars.Select(player => player.Id).Where(boys.Contains));
}
