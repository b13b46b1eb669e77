namespace Zor.Desktop;

/// <summary>Which of a club's shirts is meant.</summary>
public enum KitKind
{
    Home,
    Away,
    Keeper,
}
