namespace ME;

/// <content>What he does with the ball.</content>
public sealed partial class cPlayer
{
    /// <summary>Decides what to do with a ball that he gets after an interval.</summary>
    public cPlan selectPlan(float interval) => match.play.SelectPlan(this, interval);

    /// <summary>Gets ready for the action that is due when he has the ball.</summary>
    public void runPlan(cPlan plan, float interval)
    {
        if (match.planIndex < plan.actions.Count)
            plan.actions[match.planIndex].startAction(this, interval);
    }

    /// <summary>Carries out the next action of his plan.</summary>
    public cPlayResult orchestrate() => match.play.Orchestrate(this);

    public cPlayResult pass(cActionPass action) => match.play.Pass(this, action);
}
