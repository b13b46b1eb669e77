namespace Zor.World;

/// <summary>The user's account: what he has, and what things cost him.</summary>
public sealed class CustomerData
{
    public UserDataContainer Userdata { get; set; } = new();

    public MetaDataContainer Metadata
    {
        get => field ??= TuningFile.Read<MetaDataContainer>("AccountJson");
        set;
    }
}
