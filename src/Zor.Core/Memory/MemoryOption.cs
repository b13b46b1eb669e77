namespace Zor.Core;

/// <summary>The names of switches that save memory by leaving out parts of the match.</summary>
public static class MemoryOption
{
    public enum Type
    {
        SIMPLE_PLAYER_VISUALS,
        DISABLE_KIT_TEXT,
        DISABLE_STATS,
        DISABLE_AM,
        DISABLE_SUB_BENCHES,
    }

    public static string GetTypeName(Type type) =>
        type switch
        {
            Type.SIMPLE_PLAYER_VISUALS => "Simple Player Visuals",
            Type.DISABLE_KIT_TEXT => "Disable Kit Text",
            Type.DISABLE_STATS => "Disable Stats Recording",
            Type.DISABLE_AM => "Disable Assistant Manager",
            Type.DISABLE_SUB_BENCHES => "Disable Sub Benches",
            _ => "",
        };
}
