namespace Zor.World;

/// <summary>A step that waits for the user's answer.</summary>
/// <param name="id">Its number within the event.</param>
/// <param name="triggerType">When it is looked at whether he still has time.</param>
/// <param name="parent">The event.</param>
/// <param name="answer">What comes of an answer, by its id.</param>
/// <param name="ignored">What comes of none.</param>
/// <param name="unanswered">What comes of it that he has not answered yet, though he still has time; left out: nothing.</param>
public sealed class OptionsNode(
    int id,
    RandomGameEvent.TriggerPoint triggerType,
    RandomGameEvent parent,
    Action<int> answer,
    Action ignored,
    Action? unanswered = null
) : Node(id, triggerType)
{
    /// <summary>While he goes on from his messages, nobody takes the question away from him.</summary>
    public bool HasTimedOut =>
        Game.GetInstance().CurrentDate > parent.TimeOutDate && GameLoopController.Instance.Page != Constants.INBOX_SCREEN;

    public void Answer(int option) => answer(option);

    public override void Execute()
    {
        if (HasTimedOut)
            ignored();
        else
            unanswered?.Invoke();
    }
}
