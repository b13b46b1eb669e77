namespace Zor.Desktop;

/// <summary>The kinds of player cards.</summary>
public enum PlayerCardType
{
    Standard = 0,

    /// <summary>Shows the player's contract instead of his condition. It is only used as a part of other layouts.</summary>
    StandardVariant2 = 1,

    Small = 2,
    Gold = 3,
}
