namespace Zor.World;

/// <summary>The two rows of the spotlight.</summary>
public enum SpotlightRow
{
    Main,
    Youth,
}
