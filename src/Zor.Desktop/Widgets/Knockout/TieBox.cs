using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The two clubs of a tie, one above the other, each with its goals. A press on a club opens it.</summary>
public sealed class TieBox : Border
{
    /// <param name="showsLegs">Whether there is room for the result or the day of each match.</param>
    public TieBox(TieView tie, bool isSmall, bool showsLegs)
    {
        Classes.Add(tie.IsOwn ? "wash" : "raise");
        CornerRadius = new CornerRadius(6);
        VerticalAlignment = VerticalAlignment.Center;
        Child = new StackPanel
        {
            Children =
            {
                Side(tie, tie.Upper, tie.Score?.Home, tie.ShootOut?.Home, isSmall),
                Side(tie, tie.Lower, tie.Score?.Away, tie.ShootOut?.Away, isSmall),
            },
        };
        if (tie.Legs == "")
            return;
        ToolTip.SetTip(this, tie.Legs);
        if (showsLegs)
            ((StackPanel)Child).Children.Add(
                new TextBlock
                {
                    Classes = { "small", "t2", "name" },
                    Text = tie.Legs,
                    Margin = new Thickness(isSmall ? 8 : 12, 0, isSmall ? 8 : 12, isSmall ? 3 : 6),
                }
            );
    }

    private static Button Side(TieView tie, ClubLook? club, int? goals, int? penalties, bool isSmall)
    {
        bool isOut = tie.Winner != null && tie.Winner != club;
        var name = new ClubCell { BadgeSize = isSmall ? 20 : 26, IsBold = club != null && !isOut };
        name.Show(club);
        var score = new TextBlock
        {
            Classes = { isOut ? "t2" : "bold" },
            Text =
                goals == null ? ""
                : penalties != null ? $"{goals} ({penalties})"
                : goals.Value.ToString(AppState.Culture),
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        };
        var button = new Button
        {
            Classes = { "bare" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            // In the box of the user's club, names are never faint, since they would be hard to read on its colour.
            Opacity = (isOut || club == null) && !tie.IsOwn ? .75 : 1,
            Content = new DockPanel
            {
                Height = isSmall ? 26 : 38,
                Margin = new Thickness(isSmall ? 8 : 12, 0),
                HorizontalSpacing = 8,
                Children = { score, name },
            },
        };
        UI.Current?.LinkToClub(button, club?.Id ?? 0);
        button.IsHitTestVisible = button.Focusable = club != null && button.IsHitTestVisible;
        return button;
    }
}
