namespace Zor.World;

/// <summary>An objective that is measured by an amount.</summary>
public abstract class AmountObjective : ClubObjectivesData
{
    protected AmountObjective() { }

    protected AmountObjective(AmountObjective template)
        : base(template)
    {
        PercentageAmount = template.PercentageAmount;
        AmountNeeded = template.AmountNeeded;
        CurrentAmount = template.CurrentAmount;
    }

    /// <summary>A share by which something has to change.</summary>
    public float PercentageAmount { get; set; }

    public double AmountNeeded { get; set; }

    public double CurrentAmount { get; set; }

    /// <summary>Whether less is better.</summary>
    public abstract bool IsLimit { get; }

    public override float GetPercentageCompletion() => (float)(CurrentAmount / AmountNeeded * 100);

    protected void Decide()
    {
        if (IsLimit ? AmountNeeded >= CurrentAmount : AmountNeeded <= CurrentAmount)
            CompleteObjective();
        else if (IsOverdue)
            FailObjective();
        else
            DebugZor.Log($"OBJECTIVE {SubType} HAS ANOTHER SEASON {EndSeasonID}");
    }

    protected static string Money(double amount) => MonetaryHelpers.GetValueText(amount, false);

    protected static string Plain(double amount) => amount.ToString("#,0.##", AppState.Culture);

    protected double Raised(double amount) => Math.Round(amount + amount * PercentageAmount, MidpointRounding.AwayFromZero);
}
