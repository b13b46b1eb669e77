namespace ME;

/// <content>What to do with the ball: every option is scored, and the best as he sees it is taken.</content>
public sealed partial class cPlayer
{
    /// <summary>Decides what to do with a ball that he gets after an interval.</summary>
    public cPlan selectPlan(specialShotTypes specialShotType, float interval, List<int>? ignore) => throw new NotImplementedException();
}
