namespace Zor.World;

/// <summary>The money that a club has been given for the season's transfers.</summary>
public sealed class SquadActivityController
{
    public int AvailableFunds { get; private set; }

    public void NewWindow(int extraBudget) => AvailableFunds = extraBudget;
}
