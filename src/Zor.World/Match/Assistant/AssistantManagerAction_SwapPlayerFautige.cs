namespace Zor.World;

/// <summary>A proposal to take off a tired man, with somebody to come on for him where there is one.</summary>
public sealed class AssistantManagerAction_SwapPlayerFautige(int weight, float timeSuggested, string player, string? toSwapWith)
    : AssistantManagerAction(weight, timeSuggested, ShoutContent.Fitness, Mood.Advice)
{
    public override string GetMessageToDisplay() =>
        toSwapWith == null
            ? Translation.GetText("am-tired", ("Player Name", player))
            : Translation.GetText("am-tired-swap", ("Player Name", player), ("Other Player", toSwapWith));
}
