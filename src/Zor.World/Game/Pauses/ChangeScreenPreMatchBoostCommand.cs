namespace Zor.World;

/// <summary>An offer to strengthen a player before the match.</summary>
public sealed class ChangeScreenPreMatchBoostCommand(MatchdayBoost matchdayBoost) : ChangeScreenCommand
{
    public MatchdayBoost MatchdayBoost => matchdayBoost;

    public override int ScreenID => Constants.MATCH_PREVIEW_SCREEEN;

    public override void Execute() => Shell.Current.ShowModal(GameModal.PreMatchBoost, MatchdayBoost);
}
