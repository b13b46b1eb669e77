using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The way from the manager's level to the next: how much experience he has, and how much he needs.</summary>
public sealed class ManagerXPSlider : DockPanel
{
    private const double TimeToComplete = 1.5;

    private readonly TextBlock level = Number("CurrentLevel"),
        next = Number("NextLevel"),
        points = new TextBlock { Classes = { "small", "t2" }, HorizontalAlignment = HorizontalAlignment.Center }.Id("PointsText");
    private readonly FillBar bar = new() { Height = 10, Fill = Paint.Gold };

    public ManagerXPSlider()
    {
        HorizontalSpacing = 12;
        SetDock(level, Dock.Left);
        SetDock(next, Dock.Right);
        Children.AddRange([
            level,
            next,
            new StackPanel
            {
                Spacing = 4,
                VerticalAlignment = VerticalAlignment.Center,
                Margin = new Thickness(0, 22, 0, 0),
                Children = { bar, points },
            },
        ]);
    }

    /// <summary>A bar with the user's current level and experience.</summary>
    public static ManagerXPSlider Now()
    {
        var slider = new ManagerXPSlider();
        var profile = UserManagerProfileController.GetUserManagerProfileCurrent();
        slider.Show(profile.ManagerLevel, profile.ManagerXP);
        return slider;
    }

    public static string Describe(int level, int xp) =>
        level >= UserManagerProfileController.MaxManagerLevels
            ? Translation.GetText("highest-level")
            : Translation.GetText("xp-of", ("Number", $"{xp}"), ("Total", $"{UserManagerProfileController.GetXPRequired(level)}"));

    public void Show(int currentLevel, int xp)
    {
        bool isAtTop = currentLevel >= UserManagerProfileController.MaxManagerLevels;
        int required = UserManagerProfileController.GetXPRequired(currentLevel);
        level.Text = $"{currentLevel}";
        next.Text = isAtTop ? "" : $"{currentLevel + 1}";
        points.Text = Describe(currentLevel, xp);
        bar.FillAmount = isAtTop ? 1 : (double)xp / required;
    }

    /// <summary>Lets the bar grow by what was earned, through every level on the way.</summary>
    public void Gain(int currentLevel, int before, int after)
    {
        if (currentLevel >= UserManagerProfileController.MaxManagerLevels)
            return;
        int required = UserManagerProfileController.GetXPRequired(currentLevel);
        int reached = Math.Min(after, required);
        Routines.Current.Animate(
            Motion.Less ? 0 : TimeToComplete,
            Easing.In,
            part => Show(currentLevel, (int)(before + (reached - before) * part)),
            this,
            () =>
            {
                Show(currentLevel, reached);
                if (after < required)
                    return;
                Show(currentLevel + 1, 0);
                Gain(currentLevel + 1, 0, after - required);
            }
        );
    }

    private static TextBlock Number(string id) =>
        new TextBlock
        {
            Classes = { "title", "gold" },
            VerticalAlignment = VerticalAlignment.Center,
            MinWidth = 32,
            TextAlignment = Avalonia.Media.TextAlignment.Center,
        }.Id(id);
}
