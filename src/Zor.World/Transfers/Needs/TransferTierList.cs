namespace Zor.World;

/// <summary>The transfer tiers, the richest first. Before them is one that no club belongs to.</summary>
public partial class TransferTierList
{
    public const int MinimumTransferTierOverseasBid = 7;

    public List<TransferTier> list { get; } = [];

    /// <summary>Reads the tiers from the three tables of the static database, whose rows belong together.</summary>
    public void Initialise()
    {
        var tables = Game.GetInstance().StaticTables;
        var squads = tables.SquadCompositionTbl.GetItems().ToList();
        var under21 = tables.SquadU21CompositionTbl.GetItems().ToList();
        foreach (var (i, row) in tables.transferTierTbl.GetItems().Index())
            list.Add(new TransferTier(row, squads[i], under21[i]));
    }

    /// <summary>The tier with an id; the last one if there is none.</summary>
    public TransferTier Tier(int id)
    {
        foreach (var tier in list)
            if (tier.Id == id)
                return tier;
        return list[^1];
    }

    public byte CalculateTier(int squadValue) => (byte)(list.Find(tier => tier.MinSquadValue < squadValue)?.Id ?? list.Count - 1);

    public bool RatingHighEnoughForOverseasBid(byte rating) => rating > Tier(MinimumTransferTierOverseasBid).MinimumPotential;
}
