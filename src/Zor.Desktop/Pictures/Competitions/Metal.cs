namespace Zor.Desktop;

/// <summary>What a trophy is made of.</summary>
public enum Metal
{
    Gold,
    Silver,
    Bronze,
}
