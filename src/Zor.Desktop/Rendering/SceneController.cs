namespace Zor.Desktop;

/// <summary>Decides how good pictures in 3D are: as good as the machine allows, until the player chooses a level himself.</summary>
public static class SceneController
{
    private const long Megabyte = 1 << 20;

    private static QualityLevel? tried;

    /// <summary>The name of the graphics card or program that draws in 3D; empty before anything has been drawn.</summary>
    public static string Card { get; set; } = "";

    /// <summary>Raised when another level applies.</summary>
    public static event Action? QualityChanged;

    public static QualityLevel CurrentQualityLevel =>
        tried ?? (QualityLevel)Math.Clamp(Settings.GetInt(Constants.PREFS_MATCH_GRAPHICS_QUALITY_LEVEL), 0, 2);

    /// <summary>What players call the levels, from the lowest up.</summary>
    public static string[] LevelNames =>
        [Translation.GetText("intensity-low"), Translation.GetText("intensity-medium"), Translation.GetText("intensity-high")];

    /// <summary>Chooses a level for a player who has not chosen one, as soon as the graphics card is known.</summary>
    /// <param name="isSoftware">Whether there is no graphics card.</param>
    public static void Start(bool isSoftware)
    {
        if (Settings.GetInt(Constants.PREFS_MATCH_GRAPHICS_MANUALLY_SET) != 1)
            Settings.SetInt(
                Constants.PREFS_MATCH_GRAPHICS_QUALITY_LEVEL,
                (int)(isSoftware ? QualityLevel.LOW : LevelFor(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / Megabyte))
            );
    }

    /// <summary>Stores the level that the player has chosen.</summary>
    public static void SetQualityLevel(QualityLevel newQualityLevel)
    {
        tried = null;
        Settings.SetInt(Constants.PREFS_MATCH_GRAPHICS_QUALITY_LEVEL, (int)newQualityLevel);
        Settings.SetInt(Constants.PREFS_MATCH_GRAPHICS_MANUALLY_SET, 1);
        QualityChanged?.Invoke();
    }

    /// <summary>Shows a level without keeping it.</summary>
    public static void TryQualityLevel(QualityLevel level)
    {
        tried = level;
        QualityChanged?.Invoke();
    }

    /// <param name="memory">In megabytes.</param>
    public static QualityLevel LevelFor(long memory) =>
        memory < RemoteConfig.Now.GraphicsLowMemoryUpperThreshold ? QualityLevel.LOW
        : memory < RemoteConfig.Now.GraphicsMediumMemoryUpperThreshold ? QualityLevel.MEDIUM
        : QualityLevel.HIGH;
}
