namespace Zor.Desktop;

/// <summary>What a place in a league table leads to at the end of the season.</summary>
public enum TableZone
{
    None,
    Champions,
    Continental,
    LowerContinental,
    Promotion,
    PlayOff,
    TitlePlayOff,
    Relegation,
}
