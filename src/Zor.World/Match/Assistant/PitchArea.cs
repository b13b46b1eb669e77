namespace Zor.World;

/// <summary>The lines of a side.</summary>
public enum PitchArea
{
    None = 0,
    Defenders = 1,
    Midfielders = 2,
    Forwards = 3,
}
