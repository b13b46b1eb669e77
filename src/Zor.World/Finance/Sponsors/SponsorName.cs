namespace Zor.World;

/// <summary>The partners that put their name on shirts.</summary>
public enum SponsorName
{
    None = 0,
    Halvard = 1,
    Tidewell = 2,
    Orsino = 3,
    Quillon = 4,
}
