namespace Zor.World;

/// <summary>The investors of the user's own club say what they expect.</summary>
public sealed class ChangeScreenInvestorObjectiveModalCommand : ChangeScreenCommand
{
    public override int ScreenID => Constants.INVESTOR_OBJECTIVE_SCREEN;

    public override void Execute() => AskForClub(GameModal.InvestorObjectives);
}
