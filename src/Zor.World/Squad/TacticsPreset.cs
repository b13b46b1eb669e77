namespace Zor.World;

/// <summary>A way to play as a whole: a value for every instruction of the side.</summary>
public sealed class TacticsPreset : ME.PlainInstructions
{
    public TacticsPreset(cInstructions cloneFrom) => Take(cloneFrom);

    public TextKey PresetNameKey { get; init; } = "strat-custom";

    public TextKey PresetDescKey { get; init; } = "strat-custom-desc";
}
