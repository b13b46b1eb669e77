namespace Zor.Desktop;

/// <summary>The kinds of shirts that a club has.</summary>
public enum KitKind
{
    Home,
    Away,
    Keeper,
}
