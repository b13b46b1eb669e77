namespace Zor.World;

/// <summary>A remark that is a finished text.</summary>
public sealed class AssistantManagerAction_Warning(int actionWeight, float time, string message, ShoutContent content, Mood mood)
    : AssistantManagerAction(actionWeight, time, content, mood)
{
    public string Message { get; } = message;

    public override string GetMessageToDisplay() => Message.Trim();
}
