using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// The player chosen among the reports: how useful he would be for the user's club, how he may develop, and what he would cost.
/// </summary>
public sealed class ScoutReportPeek : Border
{
    /// <param name="open">Opens the full report.</param>
    /// <param name="delete">Deletes the report.</param>
    public ScoutReportPeek(PlayerData player, ScoutSearchPlayer found, bool compact, Action open, Action delete)
    {
        Classes.Add("panel");
        var view = PlayerViews.Of(player);
        var remove = new Button
        {
            Classes = { "icon" },
            Content = new GameIcon { Icon = "DeleteOutline", Size = 18 },
            Tag = player.Id,
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("DeleteReport");
        AutomationProperties.SetName(remove, Translation.GetText("delete-report"));
        remove.OnPress(delete);
        var profile = Pose.Button(Translation.GetText("open-profile"), open).Id("OpenProfile");
        profile.HorizontalAlignment = HorizontalAlignment.Stretch;
        var buttons = new DockPanel
        {
            HorizontalSpacing = 8,
            VerticalSpacing = 8,
            Children = { remove, profile },
            [DockPanel.DockProperty] = Dock.Bottom,
        };
        if (PlayerActionRules.Of(player).Contains(PlayerActions.MakeTransferBid))
        {
            var bid = Pose.Button(
                    Translation.GetText("make-transfer-bid"),
                    () => PlayerProfileHelpers.Do(PlayerActions.MakeTransferBid, player),
                    "primary"
                )
                .Id("MakeBid");
            (bid.HorizontalAlignment, bid[DockPanel.DockProperty]) = (HorizontalAlignment.Stretch, compact ? Dock.Top : Dock.Left);
            buttons.Children.Insert(0, bid);
        }
        var words = Pose.Column(
            compact ? 8 : 14,
            Pose.Column(8, Pose.Text(player.FullName, "heading", "name"), PlayerPeek.Facts(view)),
            Pose.Text(ScoutVerdicts.Verdict(found), compact ? "bold" : "sub", "wrap"),
            new ScoutOutlook(player, found, compact),
            new TitleValueList { RowHeight = compact ? 28 : 36, Facts = ScoutVerdicts.Price(player) }
        );
        var picture = PlayerPeek.Picture(view, compact);
        DockPanel.SetDock(picture, Dock.Top);
        Child = new DockPanel
        {
            Children =
            {
                picture,
                new DockPanel
                {
                    Margin = new Thickness(16),
                    Children =
                    {
                        buttons,
                        // The scroll bar is in the panel's margin, beside the figures.
                        new ScrollViewer
                        {
                            Margin = new Thickness(0, 0, -12, 0),
                            Padding = new Thickness(0, 0, 12, 0),
                            Content = words,
                        },
                    },
                },
            },
        };
    }
}
