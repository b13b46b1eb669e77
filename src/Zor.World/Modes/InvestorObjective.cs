namespace Zor.World;

/// <summary>What the investor of the user's own club asks for.</summary>
public sealed class InvestorObjective
{
    public int InitialInvestment { get; set; }

    public int CompletionReward { get; set; }

    public string InvestorName { get; set; } = "";

    public string InvestorImage { get; set; } = "";

    public ClubObjectivesList Objectives { get; set; } = new();

    /// <summary>Null as long as nobody has invested.</summary>
    public ClubObjectivesData? Objective => Objectives.ClubObjectives.FirstOrDefault();

    public void PayCompletionReward()
    {
        var club = Game.GetInstance().CurrentManagedClub;
        club.Balance += CompletionReward;
        club.currentBalanceSheet().CashInjection += CompletionReward;
    }
}
