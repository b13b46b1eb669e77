namespace Zor.Desktop;

/// <summary>What a place in a league table leads to.</summary>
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
