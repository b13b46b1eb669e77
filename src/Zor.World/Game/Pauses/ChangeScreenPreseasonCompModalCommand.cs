namespace Zor.World;

/// <summary>The choice of a tournament before the season.</summary>
public sealed class ChangeScreenPreseasonCompModalCommand : ChangeScreenCommand
{
    public override int ScreenID => Constants.PRESEASON_COMP_SCREEN;

    public override void Execute() => AskForClub(GameModal.PreSeasonCompetition);
}
