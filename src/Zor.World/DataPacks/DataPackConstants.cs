namespace Zor.World;

/// <summary>The packs that the game knows by name.</summary>
public static class DataPackConstants
{
    public const int DefaultPackID = 11;

    /// <summary>The pack that stands for the game's own names.</summary>
    public const int FakeNamesDataPack = DefaultPackID;
    public const int UnloadedDataPack = -1;
    public const string DefaultPackName = "default_datapack";
    public const string DflNationalPackName = "dfl_datapack";
    public const string DflGlobalPackName = "dfl_global_datapack";
    public const string StoredSettingKey = "prefdatapacksave";

    /// <summary>The shortest name under which a pack may be published.</summary>
    public const byte DataPackNameMinLength = 8;
}
