namespace Zor.Desktop;

/// <summary>The tabs of the instructions, in their order.</summary>
public enum InstructionTab
{
    Takers,
    General,
    Attack,
    Defence,
    Presets,
}
