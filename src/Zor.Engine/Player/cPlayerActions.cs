using System.Runtime.InteropServices;

namespace ME;

/// <summary>The lasting actions that a player is in the middle of.</summary>
public sealed class cPlayerActions
{
    private readonly List<cPlayerAction> actions = [];

    public void AddAction(playerAction action, float start, float end) => actions.Add(new(action, start, end));

    public bool IsPerformingAction(playerAction action, float interval)
    {
        foreach (var a in actions)
        {
            if (a.actionType == action && a.actionStart <= interval && interval <= a.actionEnd)
                return true;
        }
        return false;
    }

    /// <summary>The lasting action that he is in the middle of at a time from now.</summary>
    public playerAction Current(float interval)
    {
        foreach (var a in actions)
            if (a.actionStart <= interval && interval <= a.actionEnd)
                return a.actionType;
        return playerAction.NONE;
    }

    /// <summary>Makes the times count from the start of a later state, and drops the actions that are over by then.</summary>
    public void Advance(float interval)
    {
        int kept = 0;
        for (int i = 0; i < actions.Count; i++)
        {
            var a = actions[i];
            if (a.actionEnd - interval > 0f)
                actions[kept++] = new(a.actionType, MathF.Max(a.actionStart - interval, 0f), a.actionEnd - interval);
        }
        actions.RemoveRange(kept, actions.Count - kept);
    }

    public void copyFrom(cPlayerActions other)
    {
        actions.Clear();
        actions.AddRange(CollectionsMarshal.AsSpan(other.actions));
    }
}
