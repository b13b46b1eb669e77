namespace Zor.World;

/// <summary>A mark on a button that leads to the shop.</summary>
public sealed class NotificationBadgeItem
{
    public string LocationID { get; set; } = "";

    /// <summary>The text key of the word on it; empty for "!".</summary>
    public string Text { get; set; } = "";

    public bool Enabled { get; set; }
}
