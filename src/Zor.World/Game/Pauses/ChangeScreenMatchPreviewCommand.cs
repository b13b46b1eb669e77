namespace Zor.World;

/// <summary>The two sides before the user's match.</summary>
public sealed class ChangeScreenMatchPreviewCommand : ChangeScreenCommand
{
    private readonly Team[] sides = Game.GetInstance().g_tm;

    /// <summary>Shared with the sides, so that later changes are seen.</summary>
    public int[] HomeLineup => sides[0].lineup;

    public int[] AwayLineup => sides[1].lineup;

    public override int ScreenID => Constants.MATCH_PREVIEW_SCREEEN;

    public override void Execute() => Open(ScreenID, (HomeLineup, AwayLineup));
}
