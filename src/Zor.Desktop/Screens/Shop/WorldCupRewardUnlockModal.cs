using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Thanks the user for naming a champion, and leads on to the results that he can foretell.</summary>
public static class WorldCupRewardUnlockModal
{
    private static readonly ModalRow Row = new("Modals/PlainModal") { Name = "WorldCupRewardUnlockModal" };

    /// <param name="thanks">A badge and kits that he gets for it, for clubs that he designs.</param>
    public static void Open(string champion, CacWorldCupBundle? thanks)
    {
        AnalyticsController.LogEvent("WCF_kitBadgeClaimed");
        string daily = Translation.GetText(
            "predictor-daily",
            ("Credits", $"{CustomerDataController.CustomerDataHolder.Metadata.PredictionPrize}")
        );
        var modal = ModalController.Instance.DisplayModal(Row, Translation.GetText("winner-picked", ("Country", champion)));
        var content = Pose.Column(16);
        if (thanks != null)
            content.Children.Add(WorldCupShopModal.Wardrobe(WorldCupShopModal.LookOf(thanks)));
        content.Children.Add(
            Pose.Text(
                thanks == null
                    ? daily
                    : Written.Sentences(Translation.GetText("predictor-unlock", ("Country", WorldCupShopModal.CountryOf(thanks))), daily),
                "reading",
                "wrap"
            )
        );
        content.Children.Add(
            Poster.Buttons(
                (Translation.GetText("not-now"), "CancelBtn", () => { }),
                (Translation.GetText("predict-now"), "ConfirmBtn", PredictorModal.Open)
            )
        );
        modal.Node<Panel>("BottomPanel").Children.Add(content);
    }
}
