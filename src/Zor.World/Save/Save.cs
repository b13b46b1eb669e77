namespace Zor.World;

/// <summary>The save slots: each holds one career as a game file and a history database.</summary>
public static partial class Save
{
    /// <summary>The version of the file format that this game writes.</summary>
    public const int CurrentVersion = 37;

    private const string GamePrefix = "Zor24_save_";
    private const string DatabasePrefix = "Zor24_data_";
    private const string DatabaseEnding = ".db";
    private const string MetadataTag = "metadata";
    private const string GameTag = "game";

    /// <summary>Raised after every successful save.</summary>
    public static event Action? OnSaveSuccess;

    /// <summary>The slot of the open career; -1 for careers that are not saved, such as those of developers' tools.</summary>
    public static int CurrentSlot { get; set; } = -1;

    /// <summary>The version of the game that is running.</summary>
    public static string buildVersion { get; } = typeof(Save).Assembly.GetName().Version?.ToString(3) ?? "";

    /// <summary>The id of the career that was saved or loaded last.</summary>
    public static string saveUID { get; internal set; } = "";

    /// <summary>The id of the data pack of the career that was saved or loaded last.</summary>
    public static int DataPackID { get; private set; }

    public static bool SaveSlotLoaded => CurrentSlot >= 0;
}
