namespace Zor.World;

/// <summary>The marks on buttons that lead to the shop.</summary>
public sealed class NotificationBadgeData
{
    public List<NotificationBadgeItem> Items { get; set; } =
    [new() { LocationID = "ShopMainMenu" }, new() { LocationID = "ShopSideBar" }, new() { LocationID = "ClubStoreTab" }];

    /// <summary>The text of the mark at a place; null when there is none.</summary>
    public string? TextAt(string locationID) =>
        Items.Find(item => item.LocationID == locationID) is { Enabled: true } item
            ? item.Text == ""
                ? "!"
                : Translation.GetText(TextKey.Unchecked(item.Text))
            : null;
}
