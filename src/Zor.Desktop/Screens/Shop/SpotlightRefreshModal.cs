using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Tells the user on his home page that there are new spotlight players.</summary>
public sealed class SpotlightRefreshModal : Border
{
    private static readonly ModalRow Row = new("Modals/SpotlightRefreshModal", "spotlight-refreshed");

    public static void Open()
    {
        var modal = ModalController.Instance.Show<SpotlightRefreshModal>(Row);
        var visit = Pose.Button(Translation.GetText("visit-spotlight"), Visit, "primary").Id("SpotlightButton");
        visit.HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Right;
        modal.Node<Panel>("BottomPanel").Children.Add(Pose.Column(20, ShopPlayerSpotlightScreen.Cards(SpotlightRow.Main), visit));
    }

    private static void Visit()
    {
        ModalController.Instance.CloseModal();
        ShopModalController.Open(ShopModalController.ScreenTypes.Spotlight);
    }
}
