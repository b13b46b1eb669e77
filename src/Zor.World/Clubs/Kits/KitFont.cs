namespace Zor.World;

/// <summary>How the letters and numbers of a kit are cut.</summary>
public enum KitFont
{
    Plain,
    Narrow,
    Wide,
    Slanted,
}
