namespace Zor.World;

/// <summary>A step that waits for the user's answer.</summary>
/// <param name="id">Its number within the event.</param>
/// <param name="triggerType">The moments at which the step checks whether the time for an answer is over.</param>
/// <param name="parent">The event that the step belongs to.</param>
/// <param name="answer">Called with the id of the answer that the user has chosen.</param>
/// <param name="ignored">Called when the time is over without an answer, and the user has not done what is asked for either.</param>
/// <param name="unanswered">Called at each of these moments while there is still time; null to do nothing.</param>
public sealed class OptionsNode(
    int id,
    RandomGameEvent.TriggerPoint triggerType,
    RandomGameEvent parent,
    Action<int> answer,
    Action ignored,
    Action? unanswered = null
) : Node(id, triggerType)
{
    /// <summary>Whether the time is over. While the user reads his messages, he can still answer.</summary>
    public bool HasTimedOut =>
        Game.GetInstance().CurrentDate > parent.TimeOutDate && GameLoopController.Instance.Page != Constants.INBOX_SCREEN;

    public void Answer(int option) => answer(option);

    public override void Execute()
    {
        if (HasTimedOut && parent.IsSettled)
            parent.ConcludeEvent();
        else if (HasTimedOut)
            ignored();
        else
            unanswered?.Invoke();
    }
}
