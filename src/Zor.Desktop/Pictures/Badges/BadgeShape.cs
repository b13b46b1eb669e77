namespace Zor.Desktop;

/// <summary>The outline of a badge.</summary>
public enum BadgeShape
{
    Shield,
    Circle,
    Squared,
    Pointed,
    Sheriff,
    Diamond,
}
