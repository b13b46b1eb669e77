namespace Zor.World;

/// <summary>Marks on the ways into the shop.</summary>
public sealed class NotificationBadgeData
{
    public List<NotificationBadgeItem> Items { get; set; } =
    [new() { LocationID = "ShopMainMenu" }, new() { LocationID = "ShopSideBar" }, new() { LocationID = "ClubStoreTab" }];

    /// <summary>What the mark at a place says; null for none.</summary>
    public string? TextAt(string locationID) =>
        Items.Find(item => item.LocationID == locationID) is { Enabled: true } item
            ? item.Text == ""
                ? "!"
                : Translation.GetText(TextKey.Unchecked(item.Text))
            : null;
}
