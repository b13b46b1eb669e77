namespace Zor.World;

/// <summary>A mark on one way into the shop.</summary>
public sealed class NotificationBadgeItem
{
    public string LocationID { get; set; } = "";

    /// <summary>The key of its word; empty for "!".</summary>
    public string Text { get; set; } = "";

    public bool Enabled { get; set; }
}
