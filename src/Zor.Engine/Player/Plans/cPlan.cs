namespace ME;

/// <summary>What a player has decided to do about the ball: an intent and the actions that carry it out, in their order.</summary>
public sealed class cPlan(subPlan intent)
{
    public readonly subPlan intent = intent;
    public readonly List<cAction> actions = new(2);

    /// <summary>A copy of the plan, because carrying a plan out changes its actions.</summary>
    public cPlan Copy()
    {
        var copy = new cPlan(intent);
        foreach (var action in actions)
            copy.actions.Add(action.Copy());
        return copy;
    }

    public cAction? findLastActionOfType(cAction.Type type)
    {
        for (int i = actions.Count - 1; i >= 0; i--)
        {
            if (actions[i].type == type)
                return actions[i];
        }
        return null;
    }

    /// <summary>The last pass, long ball or ball into space.</summary>
    public cAction? findLastPlayerTargettingAction()
    {
        for (int i = actions.Count - 1; i >= 0; i--)
        {
            if (actions[i].type is cAction.Type.PASS or cAction.Type.LONG_BALL or cAction.Type.SPACE_BALL)
                return actions[i];
        }
        return null;
    }

    /// <summary>The man to whom the ball goes after the turn in this plan; null in a plan without a turn.</summary>
    public cPlayer? getReciever() => (findLastActionOfType(cAction.Type.TURN) as cActionTurn)?.turnInfo.receiver;
}
