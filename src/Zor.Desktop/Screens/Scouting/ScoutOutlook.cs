using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>How a player will develop, and how well he would fit into the user's squad.</summary>
public sealed class ScoutOutlook : StackPanel
{
    public ScoutOutlook(PlayerData player, ScoutSearchPlayer found, bool compact)
    {
        Spacing = compact ? 8 : 12;
        Children.AddRange(
            ScoutVerdicts
                .Outlook(player)
                .Select(line => new DockPanel
                {
                    HorizontalSpacing = 12,
                    Children =
                    {
                        new GameIcon
                        {
                            Icon = line.Icon,
                            Size = 22,
                            Foreground = line.Colour,
                            VerticalAlignment = VerticalAlignment.Center,
                        },
                        new TextBlock
                        {
                            Classes = { "t2", "wrap" },
                            Text = line.Text,
                            VerticalAlignment = VerticalAlignment.Center,
                        },
                    },
                })
        );
        if (player.RatingState == PlayerRatingState.INCREASING)
            ((DockPanel)Children[0]).Children.Insert(
                0,
                new RatingPair
                {
                    OldRating = found.lowerPotential,
                    NewRating = found.higherPotential,
                    Size = compact ? 34 : 40,
                    VerticalAlignment = VerticalAlignment.Center,
                    [DockPanel.DockProperty] = Dock.Right,
                }.Id("Potential")
            );
    }
}
