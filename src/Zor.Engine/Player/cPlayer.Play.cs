namespace ME;

/// <content>What he does with the ball.</content>
public sealed partial class cPlayer
{
    /// <summary>Decides what to do with a ball that he gets after an interval.</summary>
    public cPlan selectPlan(float interval) => match.play.SelectPlan(this, interval);
}
