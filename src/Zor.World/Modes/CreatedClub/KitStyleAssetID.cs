namespace Zor.World;

/// <summary>The pattern of a shirt that the user has designed.</summary>
public enum KitStyleAssetID : byte
{
    Block = 0,
    Halves = 1,
    Hoops = 2,
    Sleeves = 3,
    Stripes = 4,
}
