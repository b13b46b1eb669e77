namespace Zor.World;

/// <summary>What a club's place in the last table led to.</summary>
public enum SeasonEnding
{
    Stays,
    Champions,
    Promoted,
    Relegated,
}
