namespace Zor.Desktop;

/// <summary>The kinds of player cards.</summary>
public enum PlayerCardType
{
    Standard = 0,

    /// <summary>Shows his contract in place of his condition; it only stands in layouts of its own.</summary>
    StandardVariant2 = 1,

    Small = 2,
    Gold = 3,
}
