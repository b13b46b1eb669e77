using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The first page of the shop: what is to be had for nothing.</summary>
public static class ShopFront
{
    public static Control Draw() => ProductPanel.Rows(3, [.. Earnings.All(ShopModalController.Refresh)]);
}
