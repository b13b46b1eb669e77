namespace ME;

/// <summary>A pass that can be played.</summary>
public readonly record struct PassOption(cPlayer Receiver, v3d Target, cRange Speed, KickStart Start, PlayerAnimation Animation)
{
    public cPlan ToPlan(bool backpass)
    {
        var plan = new cPlan(subPlan.PASS);
        Start.AddTo(plan);
        plan.actions.Add(new cActionPass(Receiver, Target, Speed, Start.Turn?.foot ?? Foot.RIGHT, true, Animation, backpass, false));
        return plan;
    }
}
