namespace Zor.World;

/// <summary>The transfer tiers, richest first after one that no club reaches.</summary>
public partial class TransferTierList
{
    public const int MinimumTransferTierOverseasBid = 7;

    public List<TransferTier> list { get; } = [];

    /// <summary>Adds the tiers of the static database, whose three tables belong together row by row.</summary>
    public void Initialise()
    {
        var tables = Game.GetInstance().StaticTables;
        var squads = tables.SquadCompositionTbl.GetItems().ToList();
        var under21 = tables.SquadU21CompositionTbl.GetItems().ToList();
        foreach (var (i, row) in tables.transferTierTbl.GetItems().Index())
            list.Add(new TransferTier(row, squads[i], under21[i]));
    }

    /// <summary>The last tier for an id that does not exist.</summary>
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
