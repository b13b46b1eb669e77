namespace Zor.Core;

/// <summary>The state of the memory switches; one set for the process, back to the defaults at every start.</summary>
public static class MemoryOptions
{
    private static readonly bool[] enabled = Enum.GetValues<MemoryOption.Type>().Select(MemoryOption.GetDefault).ToArray();

    /// <summary>The switches that the options panel offers, from top to bottom.</summary>
    public static IReadOnlyList<MemoryOption.Type> PanelRows { get; } =
    [
        MemoryOption.Type.SIMPLE_PLAYER_VISUALS,
        MemoryOption.Type.DISABLE_KIT_TEXT,
        MemoryOption.Type.DISABLE_AM,
        MemoryOption.Type.DISABLE_STATS,
        MemoryOption.Type.LOWEST_GRAPHICS_QUALITY,
    ];

    /// <summary>Asked after every engine state and every frame, so it must stay a look-up.</summary>
    public static bool GetMemoryOptionEnabled(MemoryOption.Type type) => (uint)type < (uint)enabled.Length && enabled[(int)type];

    public static void SetMemoryOptionEnabled(MemoryOption.Type type, bool value) => enabled[(int)type] = value;
}
