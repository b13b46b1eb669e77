using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Three clubs that offer the user a job, side by side.</summary>
public abstract class JobModal : Border
{
    protected JobModal() => (Width, Height) = (1144, 608);

    /// <param name="words">Says what has happened.</param>
    /// <param name="ways">Buttons for everything else that the user can do.</param>
    protected void Fill(string words, IReadOnlyList<short> clubs, params Button[] ways)
    {
        var cards = new Grid { ColumnSpacing = 16, Margin = new Thickness(0, 16, 0, 0) }.Id("Offers");
        foreach (var (column, club) in clubs.Index())
        {
            cards.ColumnDefinitions.Add(new ColumnDefinition(1, GridUnitType.Star));
            cards.Children.Add(
                new JobCard(Game.clubData(club)!, isLarge: false, Stage.GetCompact(this), note: null, [Accept(club), Look(club)])
                {
                    [Grid.ColumnProperty] = column,
                }
            );
        }
        var foot = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 8,
            HorizontalAlignment = HorizontalAlignment.Right,
            Margin = new Thickness(0, ways.Length > 0 ? 16 : 0, 0, 0),
            [DockPanel.DockProperty] = Dock.Bottom,
        };
        foot.Children.AddRange(ways);
        this.Node<Panel>("BottomPanel")
            .Children.Add(
                new DockPanel
                {
                    Children =
                    {
                        new TextBlock
                        {
                            Classes = { "t2", "wrap" },
                            FontSize = 16,
                            Text = words,
                            [DockPanel.DockProperty] = Dock.Top,
                        }.Id("Text"),
                        foot,
                        cards,
                    },
                }
            );
    }

    private static Button Accept(short club)
    {
        var button = new Button { Content = Translation.GetText("accept-offer") }.Id("AcceptBtn");
        button.OnPress(() => Game.GetInstance().jobApplicationManager.ConfirmTakeJob(club));
        return button;
    }

    private static Button Look(short club)
    {
        var button = new Button { Classes = { "quiet" }, Content = Translation.GetText("Squad-Info") }.Id("InfoBtn");
        button.OnPress(() => ClubSheet.Open(club));
        return button;
    }
}
