namespace Zor.Core;

/// <summary>The switches that trade parts of the match for memory, with their names and defaults.</summary>
public static class MemoryOption
{
    public enum Type
    {
        SIMPLE_PLAYER_VISUALS,
        DISABLE_KIT_TEXT,
        DISABLE_STATS,
        DISABLE_AM,
        DISABLE_SUB_BENCHES,
        CUTSCENE_CLEANUP,
        MODULAR_CUTSCENES,
        MODULAR_PLAYERS,
        POST_MATCH_ASSET_CLEANUP,
        LOWEST_GRAPHICS_QUALITY,
    }

    public static bool GetDefault(Type type) =>
        type is Type.CUTSCENE_CLEANUP or Type.MODULAR_CUTSCENES or Type.MODULAR_PLAYERS or Type.LOWEST_GRAPHICS_QUALITY;

    public static string GetTypeName(Type type) =>
        type switch
        {
            Type.SIMPLE_PLAYER_VISUALS => "Simple Player Visuals",
            Type.DISABLE_KIT_TEXT => "Disable Kit Text",
            Type.DISABLE_STATS => "Disable Stats Recording",
            Type.DISABLE_AM => "Disable Assistant Manager",
            Type.DISABLE_SUB_BENCHES => "Disable Sub Benches",
            Type.CUTSCENE_CLEANUP => "Cutscenes Self Destruct",
            Type.MODULAR_CUTSCENES => "Modular Cutscenes",
            Type.MODULAR_PLAYERS => "Modular Players",
            Type.POST_MATCH_ASSET_CLEANUP => "Post Match Deletion",
            Type.LOWEST_GRAPHICS_QUALITY => "Lowest Graphics Quality",
            _ => "",
        };
}
