using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The stands and corners of a ground in their order round the pitch; one of them is chosen here.</summary>
public sealed class PieceList : Border
{
    public PieceList(GroundLook ground, bool compact, Action<StadiumPos> choose)
    {
        Node.SetId(this, "PieceList");
        Classes.Add("overScene");
        Padding = new Thickness(0, compact ? 12 : 16, 0, 8);
        VerticalAlignment = VerticalAlignment.Top;
        var title = Pose.Text(Translation.GetText("ground-pieces"), "panelTitle");
        title.Margin = new Thickness(16, 0, 16, 8);
        var rows = Pose.Column(0, title);
        foreach (var piece in ground.Pieces)
            rows.Children.Add(Row(piece, compact, () => choose(piece.Place)));
        Child = rows;
    }

    private static Button Row(PieceLook piece, bool compact, Action choose)
    {
        string level =
            piece.IsSite ? Translation.GetText("ground-works", ("Level", Number(piece.Next)))
            : piece.Level == 0 ? Translation.GetText("ground-not-built")
            : Translation.GetText("ground-level", ("Level", Number(piece.Level)));
        var note = Pose.Text(level, "small", piece.IsSite ? "warn" : "t2", "name");
        int seats = piece.IsSite ? 0 : StadiumStaticData.GetStadiumPieceCapacity(piece.Level, piece.Place);
        var count = new TextBlock
        {
            Classes = { "bold" },
            Text = seats > 0 ? seats.ToString("N0", AppState.Culture) : Columns.Missing,
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        };
        var words = Pose.Column(0, Pose.Text(StadiumPiece.GetStandName(piece.Place), "bold", "name"), note);
        words.VerticalAlignment = VerticalAlignment.Center;
        var row = new Button
        {
            Classes = { "row" },
            Height = double.NaN,
            MinHeight = compact ? 48 : 56,
            Padding = new Thickness(16, 0),
            HorizontalAlignment = HorizontalAlignment.Stretch,
            HorizontalContentAlignment = HorizontalAlignment.Stretch,
            Content = new DockPanel { Children = { count, words } },
        }.Id(piece.Place.ToString());
        row.OnPress(choose);
        return row;
    }

    private static string Number(int number) => number.ToString(AppState.Culture);
}
