using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The roles of the players in the line-up.</summary>
public sealed class RolesPanel : DockPanel
{
    public RolesPanel(bool compact)
    {
        var title = new TextBlock
        {
            Classes = { "panelTitle" },
            Text = Translation.GetText("player-roles"),
            Margin = new Thickness(compact ? 12 : 20, 14, 20, 6),
            [DockProperty] = Dock.Top,
        };
        var rows = new StackPanel();
        int[] lineUp = TacticsController.Current.lineUp;
        for (int place = 0; place < LineUp.Starters; place++)
            rows.Children.Add(Row(Game.playerData(lineUp[place]), place, compact));
        Children.AddRange([title, new ScrollViewer { VerticalScrollBarVisibility = ScrollBarVisibility.Auto, Content = rows }]);
    }

    private static Border Row(PlayerData player, int place, bool compact)
    {
        var roles = TacticsController.GetPlayerRoles(place);
        int chosen = TacticsController.GetPlayerRoleIndex(place);
        var about = new TextBlock
        {
            Classes = { "small", "t3", "wrap" },
            Text = RolesTranslationStore.GetPlayerRoleDescription(roles[chosen]),
        };
        var words = Pose.Column(6, about);
        var picture = new RolePicture
        {
            Role = roles[chosen],
            VerticalAlignment = VerticalAlignment.Top,
            [DockProperty] = Dock.Left,
        };
        var box = new ChoiceBox(
            player.FullName,
            roles.Select(role => new ChoiceView(Tactics.GetRoleName(role))),
            chosen,
            role =>
            {
                TacticsController.SetPlayerRole(place, role);
                picture.Role = roles[role];
                about.Text = RolesTranslationStore.GetPlayerRoleDescription(roles[role]);
            }
        )
        {
            Width = compact ? double.NaN : 240,
            HorizontalAlignment = HorizontalAlignment.Stretch,
            [DockProperty] = Dock.Right,
        };
        string usual = Helpers.GetPlayerDescriptionString(player.GetDescription());
        var name = new StackPanel
        {
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                new TextBlock { Classes = { "bold", "name" }, Text = player.GetSurname(true) },
                Pose.Label(usual, "small", "t3"),
            },
        };
        var head = new DockPanel { HorizontalSpacing = 10, Children = { new RatingHexagon(player.DisplayRating, 30), name } };
        if (compact)
            words.Children.Insert(0, box);
        else
            head.Children.Insert(1, box);
        return new Border
        {
            Background = place % 2 == 0 ? Paint.Stripe : null,
            Padding = new Thickness(compact ? 12 : 20, 7),
            Child = new StackPanel
            {
                Spacing = 6,
                Children =
                {
                    head,
                    new DockPanel { HorizontalSpacing = 10, Children = { picture, words } },
                },
            },
        };
    }
}
