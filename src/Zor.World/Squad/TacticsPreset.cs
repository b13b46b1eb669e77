namespace Zor.World;

/// <summary>A ready-made style of play, with a value for every instruction.</summary>
public sealed class TacticsPreset : ME.PlainInstructions
{
    public TacticsPreset(cInstructions cloneFrom) => Take(cloneFrom);

    public TextKey PresetNameKey { get; init; } = "strat-custom";

    public TextKey PresetDescKey { get; init; } = "strat-custom-desc";
}
