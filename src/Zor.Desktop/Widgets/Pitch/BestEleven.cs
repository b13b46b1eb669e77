using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// The eleven players of an award on a pitch from left to right: a keeper, four defenders, four midfielders and two forwards, each with his
/// average rating.
/// </summary>
public sealed class BestEleven : Panel
{
    public const int Size = 11;

    /// <summary>The number of players in each line, beginning with the keeper.</summary>
    private static readonly int[] Lines = [1, 4, 4, 2];

    /// <param name="team">The players line by line, each line from the left wing to the right.</param>
    public BestEleven(IReadOnlyList<PlayerForBestTeam> team, bool compact)
    {
        FlowDirection = Avalonia.Media.FlowDirection.LeftToRight;
        var places = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("*,*,*,*"),
            Margin = new Thickness(compact ? 8 : 24, compact ? 4 : 12),
        };
        int next = 0;
        foreach (var (column, men) in Lines.Index())
        {
            var line = new Grid
            {
                RowDefinitions = new RowDefinitions(string.Join(',', Enumerable.Repeat("*", men))),
                [Grid.ColumnProperty] = column,
            };
            for (int row = 0; row < men; row++)
                line.Children.Add(Token(team[next++], row, compact));
            places.Children.Add(line);
        }
        Children.Add(
            new Border
            {
                CornerRadius = new CornerRadius(6),
                ClipToBounds = true,
                Child = new PitchLines
                {
                    Ground = Paint.LitTurf,
                    Stripes = 18,
                    StripeStrength = .05,
                    LineStrength = .4,
                    Arcs = true,
                },
            }
        );
        Children.Add(places);
    }

    private static Button Token(PlayerForBestTeam chosen, int row, bool compact)
    {
        var player = Game.playerData(chosen.playerId);
        double face = compact ? 48 : 84;
        var picture = new Panel
        {
            Width = face,
            Height = face,
            Children = { new Picture { Recipe = Looks.Player(player) with { Club = Looks.Club(chosen.clubId) } } },
        };
        var words = new StackPanel
        {
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                new TextBlock { Classes = { "bold", "name" }, Text = player.ShortName },
                new StackPanel
                {
                    Orientation = Orientation.Horizontal,
                    Spacing = 6,
                    Children =
                    {
                        new Picture(Looks.Of(ImageType.Club, chosen.clubId), 18),
                        new TextBlock
                        {
                            Classes = { "small", "t2", "name" },
                            Text = compact ? Club.GetMediumName(chosen.clubId) : Club.GetName(chosen.clubId, false, false),
                            MaxWidth = compact ? 140 : 150,
                        },
                    },
                },
            },
        };
        var mark = new TextBlock
        {
            Classes = { compact ? "bold" : "sub" },
            Text = chosen.playerAvg.ToString("N2", AppState.Culture),
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        };
        var plate = new Border
        {
            Background = Paint.OverScene,
            CornerRadius = new CornerRadius(4),
            Padding = new Thickness(10, compact ? 3 : 8),
            VerticalAlignment = VerticalAlignment.Center,
            Width = compact ? 232 : 268,
            Child = new DockPanel { HorizontalSpacing = 10, Children = { mark, words } },
        };
        var token = new Button
        {
            Classes = { "bare" },
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Center,
            [Grid.RowProperty] = row,
            Content = new StackPanel
            {
                Orientation = Orientation.Horizontal,
                Spacing = 4,
                Children = { picture, plate },
            },
        };
        Avalonia.Automation.AutomationProperties.SetName(token, player.FullName);
        token.OnPress(() => Links.Player(player.Id));
        return token;
    }
}
