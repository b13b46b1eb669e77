namespace Zor.World;

/// <summary>An objective about young players and the growth of the club.</summary>
public sealed class GrowthObjective : AmountObjective
{
    public GrowthObjective() { }

    public GrowthObjective(GrowthObjective template)
        : base(template) { }

    public override ClubObjectivesData Copy() => new GrowthObjective(this);
}
