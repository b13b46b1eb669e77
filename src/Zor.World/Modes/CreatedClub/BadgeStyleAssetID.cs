namespace Zor.World;

/// <summary>The outline of a badge that the user has designed.</summary>
public enum BadgeStyleAssetID : byte
{
    Pointed = 0,
    Squared = 1,
    Sheriff = 2,
    Shield = 3,
    Diamond = 4,
    Circle = 5,
}
