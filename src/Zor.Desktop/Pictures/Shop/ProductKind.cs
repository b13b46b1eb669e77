namespace Zor.Desktop;

/// <summary>The things that pictures of the shop show.</summary>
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
