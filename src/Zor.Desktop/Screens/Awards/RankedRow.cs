/*
 * Shows one RankedPlayer as a line of six cells. The constructor builds the cells once, and Fill
 * writes a player into them. Fill sets each cell anew, so nothing of a player shown earlier is
 * left when the row gets another; a cell added here needs its line there too.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A row in the list of the fifty best players.</summary>
public sealed class RankedRow : ItemView<RankedPlayer>
{
    private readonly TextBlock rank = new()
    {
        Classes = { "t3" },
        HorizontalAlignment = HorizontalAlignment.Right,
        VerticalAlignment = VerticalAlignment.Center,
    };
    private readonly Picture face = new() { Width = 40, Height = 40 };
    private readonly PlayerNameCell name = new()
    {
        VerticalAlignment = VerticalAlignment.Center,
        HorizontalAlignment = HorizontalAlignment.Left,
    };
    private readonly ClubCell club = new() { VerticalAlignment = VerticalAlignment.Center };
    private readonly PositionChip position = new()
    {
        VerticalAlignment = VerticalAlignment.Center,
        HorizontalAlignment = HorizontalAlignment.Left,
    };
    private readonly RatingHexagon rating = new() { Size = 32, VerticalAlignment = VerticalAlignment.Center };

    public RankedRow()
    {
        var row = new Grid { ColumnDefinitions = new ColumnDefinitions("40,40,5*,104,4*,40"), ColumnSpacing = 14 };
        // The place in this array is the column, so its order has to match the widths above: 40
        // for the rank and the face, 5* for the name, 104 for the position, 4* for the club and 40
        // for the rating.
        foreach (var (column, part) in new Control[] { rank, face, name, position, club, rating }.Index())
        {
            Grid.SetColumn(part, column);
            row.Children.Add(part);
        }
        Child = row;
    }

    protected override void Fill(RankedPlayer item)
    {
        rank.Text = $"#{item.Rank.ToString(AppState.Culture)}";
        face.Recipe = item.Player.Face;
        name.Show(item.Player);
        club.Show(item.Player.Club, item.Player.Club == null ? Translation.GetText("free-agent") : null);
        position.Position = item.Player.Position;
        rating.Rating = item.Player.Rating;
        // The row consists of several controls, so a screen reader gets the player's name for the
        // whole of it.
        AutomationProperties.SetName(this, item.Player.FullName);
    }
}
