using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Zor.Desktop;

/// <summary>The squad's table in full, with 1,000 rows, with one and with none.</summary>
public sealed class PlayerTablePage : IGalleryPage
{
    private PlayerTable? open;

    public string Name => "Player table";

    public int Order => 31;

    public IReadOnlyList<GalleryScene> Scenes =>
        [
            new(
                "1000 rows",
                () =>
                {
                    open!.Items = SampleSquad.Many(1000);
                    open.SortBy("Position");
                    open.SortBy("RatingHexagon");
                    open.ScrollTo(open.Order[500]);
                }
            ),
        ];

    public Control Wide()
    {
        var page = new Grid
        {
            Margin = new Thickness(32, 28),
            ColumnDefinitions = new ColumnDefinitions("*,400"),
            ColumnSpacing = 16,
        };
        var side = Side(16);
        Grid.SetColumn(side, 1);
        page.Children.AddRange([Panel(Squad()), side]);
        return page;
    }

    /// <summary>Makes the table as wide as on a page with a side column, where it hides its less important columns.</summary>
    public Control Compact()
    {
        var page = new Grid
        {
            Margin = new Thickness(16),
            ColumnDefinitions = new ColumnDefinitions("*,372"),
            ColumnSpacing = 12,
            Children = { Panel(Squad()), Side(12) },
        };
        Grid.SetColumn(page.Children[1], 1);
        return page;
    }

    private static UniformGrid Side(double gap) =>
        new()
        {
            Columns = 1,
            RowSpacing = gap,
            Children = { Panel(Make([SampleSquad.LongName])), Panel(Empty()) },
        };

    private PlayerTable Squad()
    {
        open = Make(SampleSquad.All);
        open.IsDense = true;
        open.IsOwn = player => player.SquadNo == 6;
        open.SortBy("Position");
        open.Selected = SampleSquad.Of(9);
        return open;
    }

    private static PlayerTable Make(IReadOnlyList<PlayerView> players) => new() { Items = players };

    private static PlayerTable Empty()
    {
        var table = Make([]);
        table.NoData.Title = "No players on loan";
        table.NoData.Advice = "Loan out young players to give them games.";
        table.NoData.With("Open the squad", () => { });
        return table;
    }

    private static Border Panel(Control content) => new() { Classes = { "panel" }, Child = content };
}
