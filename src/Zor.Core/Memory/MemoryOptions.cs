namespace Zor.Core;

/// <summary>The switches that save memory. They are off at every start.</summary>
public static class MemoryOptions
{
    private static readonly bool[] enabled = new bool[Enum.GetValues<MemoryOption.Type>().Length];

    /// <summary>Whether a switch is on. This is called in every frame, so it must be fast.</summary>
    public static bool GetMemoryOptionEnabled(MemoryOption.Type type) => enabled[(int)type];

    public static void SetMemoryOptionEnabled(MemoryOption.Type type, bool value) => enabled[(int)type] = value;
}
