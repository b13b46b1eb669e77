namespace Zor.World;

/// <summary>How often a career that runs on unattended is saved.</summary>
public enum CheckpointType
{
    Weekly = 0,
    Monthly = 1,

    /// <summary>Saves in the last days before the next season of the user's country.</summary>
    Seasonally = 2,
}
