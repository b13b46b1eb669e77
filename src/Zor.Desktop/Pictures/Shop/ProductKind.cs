namespace Zor.Desktop;

/// <summary>What a picture of the shop shows.</summary>
public enum ProductKind
{
    Credits,
    Boosts,
    Cash,
    Gift,
    Calendar,
    Bundle,
    Slip,
    Folders,
}
