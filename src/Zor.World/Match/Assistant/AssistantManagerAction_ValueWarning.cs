namespace Zor.World;

/// <summary>A remark with a number in it: the side's low share of possession, in percent.</summary>
public sealed class AssistantManagerAction_ValueWarning(int weight, float time, float value, ShoutContent content)
    : AssistantManagerAction(weight, time, content, Mood.Advice)
{
    public override string GetMessageToDisplay() => Translation.GetText("am-possession-so-far", ("Figure", Written.Percent(value, "0")));
}
