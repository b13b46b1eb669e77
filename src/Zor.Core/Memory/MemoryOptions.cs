namespace Zor.Core;

/// <summary>The state of the memory switches; one set for the process, off at every start.</summary>
public static class MemoryOptions
{
    private static readonly bool[] enabled = new bool[Enum.GetValues<MemoryOption.Type>().Length];

    /// <summary>Asked after every engine state and every frame, so it must stay a look-up.</summary>
    public static bool GetMemoryOptionEnabled(MemoryOption.Type type) => enabled[(int)type];

    public static void SetMemoryOptionEnabled(MemoryOption.Type type, bool value) => enabled[(int)type] = value;
}
