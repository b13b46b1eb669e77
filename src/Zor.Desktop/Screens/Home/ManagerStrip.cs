using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// The user himself on his home page: his badge, his name and how far he is from the next level, or that he has still to choose what kind
/// of manager he is.
/// </summary>
public sealed class ManagerStrip : Button
{
    public ManagerStrip(UI hub, bool compact)
    {
        Classes.Add("bare");
        HorizontalAlignment = HorizontalAlignment.Stretch;
        Height = compact ? 48 : 64;
        var profile = UserManagerProfileController.GetUserManagerProfileCurrent();
        // A beginner is only asked once he has reached his first level.
        bool lacksStyle = profile is { BaseManagerType: ManagerType.Unselected, ManagerLevel: > 0 };
        string name = ManagerList.GetName(ManagerController.UserManagerID),
            line = lacksStyle
                ? Translation.GetText("choose-manager-type")
                : ManagerXPSlider.Describe(profile.ManagerLevel, profile.ManagerXP);
        var badge = new Picture(RankRecipe.Of(profile.CurManagerBadge), compact ? 32 : 40) { VerticalAlignment = VerticalAlignment.Center };
        var face = new Picture
        {
            Recipe = Looks.User(),
            Width = compact ? 48 : 64,
            Margin = new Thickness(compact ? -12 : -16, 0, 0, 0),
        };
        var level = new TextBlock
        {
            Classes = { compact ? "heading" : "title", "gold" },
            Text = $"{profile.ManagerLevel}",
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        };
        int required = UserManagerProfileController.GetXPRequired(profile.ManagerLevel);
        var called = new TextBlock { Classes = { "bold", "name" }, Text = name };
        var said = new Snug
        {
            Child = new TextBlock { Classes = { "small", "name", lacksStyle ? "warn" : "t2" }, Text = line },
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        };
        var progress = new FillBar
        {
            Fill = Paint.Gold,
            FillAmount = profile.ManagerLevel >= UserManagerProfileController.MaxManagerLevels ? 1 : (double)profile.ManagerXP / required,
        };
        var words = new StackPanel { Spacing = compact ? 4 : 6 };
        // The question is too long for a name beside it, so the name stands above.
        words.Children.AddRange(lacksStyle ? [called, said] : [new DockPanel { Children = { said, called } }, progress]);
        Content = new Border
        {
            Classes = { "panel" },
            Padding = new Thickness(compact ? 12 : 16, 0),
            Child = new DockPanel
            {
                HorizontalSpacing = compact ? 10 : 14,
                Children =
                {
                    face,
                    badge,
                    level,
                    new SnugBlock { Child = words, VerticalAlignment = VerticalAlignment.Center },
                },
            },
        };
        AutomationProperties.SetName(this, Written.List([name, line]));
        if (lacksStyle)
            this.OnPress(() => ManagerSelectModal.Open(() => hub.ChangeScreen(Constants.MANAGER_SCREEN), LeaveCareer.Confirm));
        else
            hub.Link(this, Constants.MANAGER_SCREEN);
    }

    protected override Type StyleKeyOverride => typeof(Button);
}
