using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>On the title page: something that the game's own adverts are about.</summary>
public static class PromotionUI
{
    private const double Width = 336;

    /// <summary>Null where there are no adverts.</summary>
    public static Control? Create()
    {
        if (OnlineServices.RemoteConfig is not { PromotionObject: { Promotions.Count: > 0 } promotion })
            return null;
        string name = promotion.Current;
        var tile = new ProductPanel(HouseAdverts.PictureOf(name), HouseAdverts.Title(name), HouseAdverts.Text(name));
        tile.With("PromoStoreButton", promotion.StateText, promotion.StateText, () => PracticeOffers.Explain(name));
        (tile.Width, tile.Height, tile.Margin) = (Width, Width, new Thickness(32));
        (tile.HorizontalAlignment, tile.VerticalAlignment) = (HorizontalAlignment.Right, VerticalAlignment.Bottom);
        return tile;
    }
}
