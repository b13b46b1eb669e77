namespace Zor.World;

/// <summary>A group of clubs of similar wealth: which players they buy, have and pay.</summary>
public partial class TransferTier
{
    public TransferTier(TransferTierRec row, SquadCompositionRec squad, SquadU21CompositionRec under21)
    {
        Id = row.Id;
        SquadComposition = new SquadComposition(squad, under21);
        Skill = new MinMaxAvgValue { minValue = row.MinimumSkill, maxValue = row.MaximumSkill };
        Potential = new MinMaxAvgValue { minValue = row.MinimumPotential, maxValue = row.MaximumPotential };
        MaximumSquadSize = row.MaximumSquadSize;
        GoalkeeperCount = row.GoalkeeperCount;
        DefenderCount = row.DefenderCount;
        MidfielderCount = row.MidfielderCount;
        AttackerCount = row.AttackerCount;
        Under23Count = row.Under23Count;
        Over30Count = row.Over30Count;
        Under23Value = row.MaxU23Value;
        Under30Value = row.MaxU30Value;
        Over29Value = row.MaxO29Value;
        MinSquadValue = row.MinSquadValue;
        SeasonTransferBudget = row.SeasonTransferBudget;
        ClubManagerTier = new ManagerTier { MinManagerRating = row.ClubManagerTier };
    }

    public int Id { get; }

    public SquadComposition SquadComposition { get; }

    public MinMaxAvgValue Skill { get; }

    public MinMaxAvgValue Potential { get; }

    public int MaximumSquadSize { get; }

    public int GoalkeeperCount { get; }

    public int DefenderCount { get; }

    public int MidfielderCount { get; }

    public int AttackerCount { get; }

    public int Under23Count { get; }

    public int Over30Count { get; }

    public int Under23Value { get; }

    public int Under30Value { get; }

    public int Over29Value { get; }

    /// <summary>The lowest value of a squad in this tier.</summary>
    public int MinSquadValue { get; }

    public int SeasonTransferBudget { get; }

    public ManagerTier ClubManagerTier { get; }

    public int MinimumSkill => Skill.MinValue;

    public int MaximumSkill => Skill.MaxValue;

    public int MinimumPotential => Potential.MinValue;

    public int MaximumPotential => Potential.MaxValue;

    public int NewSeasonTransferBudget => SeasonTransferBudget;
}
