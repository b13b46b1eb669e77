using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Shows adverts for parts of this game, each some seconds long and another one each time.</summary>
public sealed class HouseAdverts : IAdverts
{
    private static readonly ModalRow Row = new("Modals/PlainModal")
    {
        Name = "HouseAdvertModal",
        ClosesByPressBeside = false,
        ClosesByEscape = false,
    };

    private static readonly ClubLook House = ClubLook.None with { Colour1 = "#1E4FD8", Colour2 = "#F4F7F5" };

    private int next;

    /// <summary>The club whose buildings appear in an advert: the user's own if he has agreed to that, else a neutral one.</summary>
    private static ClubLook Shown =>
        CustomerDataController.CustomerDataHolder.Userdata.HasAcceptedTargetedAds && Looks.Own() is { Id: not 0 } own ? own : House;

    public void Show(Action watched, Action? stopped = null)
    {
        if (OnlineServices.RemoteConfig is not { PromotionObject.Promotions: { Count: > 0 } promotions } config)
        {
            stopped?.Invoke();
            return;
        }
        string name = promotions[next++ % promotions.Count];
        AnalyticsController.LogEvent("ad_impression", ("ad_platform", "house"), ("currency", "USD"), ("value", 0));
        var left = new TextBlock { Classes = { "heading" }, VerticalAlignment = VerticalAlignment.Center };
        var stop = Pose.Button(
                Translation.GetText("stop-advert"),
                () =>
                {
                    ModalController.Instance.CloseModal();
                    stopped?.Invoke();
                },
                "quiet"
            )
            .Id("StopButton");
        DockPanel.SetDock(stop, Dock.Right);
        AudioController.Instance.ChangeStateForAdvert(adShowing: true);
        var modal = Poster.Open(Row, Title(name), Text(name), PictureOf(name), new DockPanel { Children = { stop, left } });
        modal.Node("TopPanel/CloseBtn").IsVisible = false;
        modal.DetachedFromVisualTree += (_, _) => AudioController.Instance.ChangeStateForAdvert(adShowing: false);
        Routines.Current.Start(Count(), modal);

        IEnumerable<Wait> Count()
        {
            for (int second = config.AdGlobalSettings.AdGlobalSettingsDesktop.AdLengthDesktop; second > 0; second--)
            {
                left.Text = Translation.GetText("advert-ends-in", ("Seconds", $"{second}"));
                yield return Wait.Seconds(1);
            }
            ModalController.Instance.CloseModal();
            watched();
        }
    }

    [TextFamily("advert-", "training", "trophy", "academy")]
    public static string Title(string name) => Translation.GetText($"advert-{name}");

    [TextFamily("advert-text-", "training", "trophy", "academy")]
    public static string Text(string name) => Translation.GetText($"advert-text-{name}");

    public static PictureRecipe PictureOf(string name) =>
        name switch
        {
            "training" => new BuildingRecipe(BuildingKind.Training, 8, Shown),
            "academy" => new BuildingRecipe(BuildingKind.Youth, 8, Shown),
            _ => new TrophyRecipe(TrophyKind.International, 1),
        };
}
