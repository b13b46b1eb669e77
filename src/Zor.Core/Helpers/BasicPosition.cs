namespace Zor.Core;

/// <summary>The four kinds of player; defensive midfielders count as defenders.</summary>
public enum BasicPosition
{
    Keeper = 0,
    Defender = 1,
    Midfielder = 2,
    Forward = 3,
    Count = 4,
}
