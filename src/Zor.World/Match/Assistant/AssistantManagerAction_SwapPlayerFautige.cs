namespace Zor.World;

/// <summary>Advice to take off a player who has run a lot, with a substitute if one suits.</summary>
/// <param name="isTired">Whether the player looks tired already.</param>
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
