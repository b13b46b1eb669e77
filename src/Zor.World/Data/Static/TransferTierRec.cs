/*
 * Holds the limits and targets of one wealth tier as a plain table row, from skill and squad
 * make-up to values and budget. Nothing here checks that a minimum lies below its maximum.
 */
using SQLite;

namespace Zor.World;

/// <summary>What clubs of one wealth buy, hold and pay.</summary>
public sealed class TransferTierRec
{
    /// <summary>
    /// SQLite numbers the rows as they are inserted, so the order of insertion shows in the ids.
    /// </summary>
    [PrimaryKey, AutoIncrement]
    public int Id { get; set; }

    public int MinimumSkill { get; set; }

    public int MaximumSkill { get; set; }

    public int MaximumSquadSize { get; set; }

    public int GoalkeeperCount { get; set; }

    public int DefenderCount { get; set; }

    public int MidfielderCount { get; set; }

    public int AttackerCount { get; set; }

    public int Under23Count { get; set; }

    public int Over30Count { get; set; }

    public int MinimumPotential { get; set; }

    public int MaximumPotential { get; set; }

    public int MaxU23Value { get; set; }

    public int MaxU30Value { get; set; }

    public int MaxO29Value { get; set; }

    public int MinSquadValue { get; set; }

    public int SeasonTransferBudget { get; set; }

    public int ClubManagerTier { get; set; }
}
