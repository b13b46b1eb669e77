using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A player's name, his flag and his present tags.</summary>
public class PlayerNameCell : DockPanel
{
    private readonly TextBlock name = new TextBlock { Classes = { "bold", "name" }, VerticalAlignment = VerticalAlignment.Center }.Id(
        "PlayerName"
    );
    private readonly TextBlock surname = new() { Classes = { "bold", "name" }, VerticalAlignment = VerticalAlignment.Center };
    private readonly Picture flag = new()
    {
        Width = 18,
        Height = 12,
        Margin = new Thickness(8, 0, 0, 0),
        VerticalAlignment = VerticalAlignment.Center,
    };
    private readonly StackPanel tags = new StackPanel
    {
        Orientation = Orientation.Horizontal,
        Spacing = 4,
        Margin = new Thickness(8, 0, 0, 0),
    }.Id("PlayerInfo");

    public PlayerNameCell()
    {
        SetDock(flag, Dock.Right);
        Children.Add(new Panel { Children = { tags }, [DockProperty] = Dock.Right }.Id("PlayerInfoBox"));
        Children.Add(flag);
        Children.Add(new FirstThatFits { Children = { name, surname } });
    }

    public void Show(PlayerView player)
    {
        (name.Text, surname.Text) = (player.FullName, player.Surname == "" ? player.FullName : player.Surname);
        flag.Recipe = new FlagRecipe(player.Country);
        if (tags.Children.Count == 0 && player.Tags.Count == 0)
            return;
        tags.Children.Clear();
        foreach (var tag in player.Tags)
            tags.Children.Add(Chip(tag));
    }

    private static Border Chip(PlayerTag tag)
    {
        var text = new TextBlock
        {
            Text = tag.Text,
            Foreground = tag.Colour ?? Paint.T2,
            IsVisible = tag.Text != "",
        };
        var row = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 5,
            Children = { text },
        };
        if (tag.Icon is { } icon)
            row.Children.Insert(
                0,
                new GameIcon
                {
                    Icon = icon,
                    Size = 13,
                    Foreground = text.Foreground,
                }
            );
        var chip = new Border
        {
            Classes = { "chip" },
            Height = 20,
            Padding = new Thickness(6, 0),
            Child = row,
        };
        ToolTip.SetTip(chip, tag.Meaning);
        return chip;
    }
}
