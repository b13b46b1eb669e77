namespace Zor.World;

/// <summary>What a club does in a transfer window.</summary>
[Pending("The transfer market: only the money for a new window is noted.")]
public sealed class SquadActivityController
{
    public int AvailableFunds { get; private set; }

    public void NewWindow(int extraBudget) => AvailableFunds = extraBudget;
}
