namespace Zor.World;

/// <summary>The two sides before the user's match.</summary>
public sealed class ChangeScreenMatchPreviewCommand : ChangeScreenCommand
{
    private readonly Team[] sides = Game.GetInstance().g_tm;

    /// <summary>The same array as in the side, so that later changes to the line-up are seen here.</summary>
    public int[] HomeLineup => sides[0].lineup;

    public int[] AwayLineup => sides[1].lineup;

    public override int ScreenID => Constants.MATCH_PREVIEW_SCREEEN;

    public override void Execute() => Open(ScreenID, (HomeLineup, AwayLineup));
}
