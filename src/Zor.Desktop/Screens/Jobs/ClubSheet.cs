using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// Details of a club, opened from a dialog that asks the user something. It has no links, because that question still needs an answer.
/// </summary>
public class ClubSheet : Border
{
    private static readonly ModalRow Row = new("Modals/ClubSheet");

    public static void Open(short club) => ModalController.Instance.Show<ClubSheet>(Row).Fill(Game.clubData(club)!);

    private void Fill(Club club)
    {
        bool compact = Stage.GetCompact(this);
        AutomationProperties.SetName(this, club.Name);
        var close = new Button
        {
            Classes = { "icon" },
            Content = new GameIcon { Icon = "Close", Size = 18 },
            HorizontalAlignment = HorizontalAlignment.Right,
            VerticalAlignment = VerticalAlignment.Top,
            Margin = new Thickness(8),
        }.Id("CloseBtn");
        AutomationProperties.SetName(close, Translation.GetText("close"));
        close.OnPress(ModalController.Instance.CloseModal);
        var sights = new DockPanel
        {
            VerticalSpacing = FrameSizes.Of(compact).Gap,
            IsHitTestVisible = false,
            Children =
            {
                new ClubHero(club, compact) { [DockPanel.DockProperty] = Dock.Top },
                new ClubOverview(club, compact),
            },
        };
        KeyboardNavigation.SetTabNavigation(sights, KeyboardNavigationMode.None);
        Padding = new Thickness(FrameSizes.Of(compact).Margin);
        Child = new Panel { Children = { sights, close } };
        close.Focus();
    }
}
