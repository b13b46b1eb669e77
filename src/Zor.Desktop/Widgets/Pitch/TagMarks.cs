using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The icons of a player's tags, side by side.</summary>
public sealed class TagMarks : StackPanel
{
    private IReadOnlyList<PlayerTag> shown = [];

    public TagMarks() => (Orientation, Spacing, VerticalAlignment) = (Orientation.Horizontal, 3, VerticalAlignment.Center);

    /// <summary>
    /// Shows the icons of a player's tags. Returns a text with his name, what they mean, his morale and his chemistry, for which a piece has
    /// no room.
    /// </summary>
    public string Show(PlayerView player)
    {
        var tags = player.Tags.Where(tag => tag.Icon != null).ToList();
        IsVisible = tags.Count > 0;
        if (!tags.SequenceEqual(shown))
        {
            shown = tags;
            Children.Clear();
            Children.AddRange(
                tags.Select(tag => new GameIcon
                {
                    Icon = tag.Icon,
                    Size = 15,
                    Foreground = tag.Colour,
                })
            );
        }
        return string.Join(
            '\n',
            IsVisible ? Written.Named(player.FullName, Written.List(tags.Select(tag => tag.Text))) : player.FullName,
            Written.Named(Translation.GetText("Squad-Morale"), player.MoraleText),
            Written.Named(Translation.GetText("chemistry"), player.ChemistryText)
        );
    }
}
