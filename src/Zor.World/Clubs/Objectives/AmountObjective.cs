using System.Text.Json.Serialization;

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

    /// <summary>The share by which the amount has to change.</summary>
    public float PercentageAmount { get; set; }

    public double AmountNeeded { get; set; }

    public double CurrentAmount { get; set; }

    [JsonIgnore]
    public AmountKind Kind => (AmountKind)ObjectiveKind.Of(SubType);

    /// <summary>
    /// Whether it is too early in the season to judge: season tickets are booked first, and would look like a profit of some hundred per
    /// cent.
    /// </summary>
    public bool IsTooEarly =>
        !IsOver
        && Kind.WeeksWithoutForecast is > 0 and var weeks
        && Game.CurrentUserClub!.BalanceSheet.Count(week => week.TotalOutgoings > 0) < weeks;

    public override float GetPercentageCompletion() => (float)(CurrentAmount / AmountNeeded * 100);

    public override void SetUniqueProperties()
    {
        if (Kind.Target is not { } target)
            return;
        UpdateObjectiveProgress(false);
        AmountNeeded = target(this);
    }

    /// <param name="endSeason">Whether the season that is judged is over.</param>
    public override void UpdateObjectiveProgress(bool endSeason)
    {
        // What an earlier season has decided keeps the figure of that season.
        if (!IsOver || !IsOverdue)
            CurrentAmount = Kind.Measure?.Invoke(this, endSeason) ?? CurrentAmount;
    }

    public override void CheckObjectiveComplete()
    {
        if (IsOver)
            return;
        UpdateObjectiveProgress(true);
        if (Kind.IsLimit ? AmountNeeded >= CurrentAmount : AmountNeeded <= CurrentAmount)
            CompleteObjective();
        else if (IsOverdue)
            FailObjective();
        else
            DebugZor.Log($"OBJECTIVE {SubType} HAS ANOTHER SEASON {EndSeasonID}");
    }

    /// <summary>During a season, a figure from its books is what the club expects of the whole of it.</summary>
    public override string GetCurrentAmountDisplayText() =>
        Kind.WeeksWithoutForecast > 0 && !IsOver && !IsTooEarly
            ? Translation.GetText("expected-amount", ("Amount", GetFinalAmountDisplayText()))
            : GetFinalAmountDisplayText();

    public override string GetFinalAmountDisplayText() => IsTooEarly ? NothingToCount : Kind.Write(CurrentAmount);

    public override string GetTitle() => Kind.Title(this);
}
