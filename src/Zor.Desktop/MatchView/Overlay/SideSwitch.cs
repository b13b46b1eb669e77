using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using ME;

namespace Zor.Desktop;

/// <summary>Switches between both sides by their clubs' badges, for panels that show one side at a time.</summary>
public sealed class SideSwitch : StackPanel
{
    private readonly Button[] buttons = new Button[2];

    /// <param name="side">The side that is shown first; the user's if null.</param>
    public SideSwitch(WatchedMatch match, Action changed, TeamID? side = null)
    {
        (Orientation, Spacing, Margin) = (Orientation.Horizontal, 4, new Thickness(12, 0, 12, 8));
        Side = side ?? match.Controller.homeAway;
        foreach (var team in KEY.teams)
        {
            var club = team == TeamID.HOME ? match.Home : match.Away;
            var button = new Button
            {
                Classes = { "small" },
                Padding = new Thickness(8, 0),
                Content = new Picture(club.Badge, 22),
            };
            AutomationProperties.SetName(button, club.Name);
            button.OnPress(() =>
            {
                Side = team;
                Mark();
                changed();
            });
            buttons[(int)team] = button;
            Children.Add(button);
        }
        Mark();
    }

    public TeamID Side { get; private set; }

    private void Mark()
    {
        for (int i = 0; i < buttons.Length; i++)
            buttons[i].Classes.Set("chosen", i == (int)Side);
    }
}
