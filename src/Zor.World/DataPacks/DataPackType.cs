namespace Zor.World;

/// <summary>Whether a pack brings its own pictures or those that are licensed.</summary>
public enum DataPackType
{
    Normal = 0,
    Dfl = 1,
}
