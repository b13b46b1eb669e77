namespace Zor.World;

/// <summary>A proposal to take off a man who has run much, with somebody to come on for him where there is one.</summary>
/// <param name="isTired">Whether one can see it.</param>
public sealed class AssistantManagerAction_SwapPlayerFautige(
    int weight,
    float timeSuggested,
    string player,
    string? toSwapWith,
    bool isTired
) : AssistantManagerAction(weight, timeSuggested, ShoutContent.Fitness, Mood.Advice)
{
    public override string GetMessageToDisplay() =>
        toSwapWith == null
            ? Translation.GetText(isTired ? "am-tired" : "am-far", ("Player Name", player))
            : Translation.GetText(isTired ? "am-tired-swap" : "am-far-swap", ("Player Name", player), ("Other Player", toSwapWith));
}
