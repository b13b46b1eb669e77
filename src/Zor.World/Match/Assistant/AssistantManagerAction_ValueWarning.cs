namespace Zor.World;

/// <summary>A remark built round one figure: how little of the ball the side has had, in percent.</summary>
public sealed class AssistantManagerAction_ValueWarning(int weight, float time, float value, ShoutContent content)
    : AssistantManagerAction(weight, time, content, Mood.Advice)
{
    public override string GetMessageToDisplay() => Translation.GetText("am-possession-so-far", ("Figure", Written.Percent(value, "0")));
}
