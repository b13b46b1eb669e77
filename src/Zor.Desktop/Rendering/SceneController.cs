namespace Zor.Desktop;

/// <summary>Knows how good pictures in 3D shall be: as the machine can, until the player says otherwise.</summary>
public static class SceneController
{
    private const long Megabyte = 1 << 20;

    private static QualityLevel? tried;

    /// <summary>What draws in 3D, as it calls itself; empty before anything has been drawn.</summary>
    public static string Card { get; set; } = "";

    /// <summary>Raised when another level is in force.</summary>
    public static event Action? QualityChanged;

    public static QualityLevel CurrentQualityLevel =>
        tried ?? (QualityLevel)Math.Clamp(Settings.GetInt(Constants.PREFS_MATCH_GRAPHICS_QUALITY_LEVEL), 0, 2);

    /// <summary>What players call the levels, from the lowest up.</summary>
    public static string[] LevelNames =>
        [Translation.GetText("intensity-low"), Translation.GetText("intensity-medium"), Translation.GetText("intensity-high")];

    /// <summary>Chooses for whoever has not chosen, as soon as it is known what draws.</summary>
    /// <param name="isSoftware">There is no graphics card.</param>
    public static void Start(bool isSoftware)
    {
        if (Settings.GetInt(Constants.PREFS_MATCH_GRAPHICS_MANUALLY_SET) != 1)
            Settings.SetInt(
                Constants.PREFS_MATCH_GRAPHICS_QUALITY_LEVEL,
                (int)(isSoftware ? QualityLevel.LOW : LevelFor(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / Megabyte))
            );
    }

    /// <summary>The player's own choice.</summary>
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
