namespace Zor.World;

/// <summary>A way to play as a whole: a value for every instruction of the side.</summary>
public sealed class TacticsPreset : ME.PlainInstructions
{
    public TacticsPreset(cInstructions cloneFrom) => Take(cloneFrom);

    public string PresetNameKey { get; init; } = Translation.Key("strat-custom");

    public string PresetDescKey { get; init; } = Translation.Key("strat-custom-desc");
}
