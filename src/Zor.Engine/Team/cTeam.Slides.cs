namespace ME;

/// <content>Sliding tackles.</content>
public sealed partial class cTeam
{
    /// <summary>Now and then sends the man who is best placed sliding into a dribbler's way.</summary>
    public void botSlideTackle() => throw new NotImplementedException();

    public void slidingTackleAction(cPlayer player) => throw new NotImplementedException();
}
