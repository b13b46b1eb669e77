using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Input;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// The line-up: eleven players on the 7 by 9 places of the pitch, seven on the bench below, and on some pages seven more who are in
/// neither. A player who is dropped on another one changes places with him; a player who is dropped on a free place moves there if the page
/// agrees. Numbers 0 to 10 are on the pitch, 11 to 17 on the bench, and 18 to 24 in neither.
/// </summary>
public class LineUp : DragDropController
{
    public const int Starters = 11,
        Substitutes = 7,
        FirstReserve = Starters + Substitutes;

    private const int Columns = 7,
        Rows = 9;
    private const double Gap = 8,
        FullHeight = 624,
        Corner = 6,
        Edge = 16,
        LeastTitle = 18,
        Unmeant = .4;

    private readonly PitchLines ground = new()
    {
        Ground = Paint.LitTurf,
        Stripes = 18,
        StripeStrength = .05,
        LineStrength = .5,
        Arcs = true,
    };
    private readonly Panel[] spaces = [.. Enumerable.Range(0, Columns * Rows).Select(i => Space(i % Columns, i / Columns))];
    private readonly PlayerToken[] tokens = [.. Enumerable.Range(0, Starters).Select(_ => new PlayerToken())];
    private readonly PlayerTile[] tiles = [.. Enumerable.Range(0, 2 * Substitutes).Select(_ => new PlayerTile { IsVisible = false })];
    private readonly Border tray = new()
    {
        Classes = { "panel" },
        IsHitTestVisible = false,
        IsVisible = false,
    };
    private readonly TextBlock bench = Title("substitutes"),
        rest = Title("not-selected");
    private IReadOnlyList<FormationPosData> places = [];
    private int chosen = -1;

    public LineUp()
    {
        FlowDirection = Avalonia.Media.FlowDirection.LeftToRight;
        Children.Add(ground);
        Children.AddRange(spaces);
        Children.AddRange(tokens);
        Children.AddRange([tray, bench, rest, .. tiles]);
        PickedUp += _ => ShowSpaces(true);
        Dropped += (part, at) => Drop(IndexOf(part), at);
        Pressed += part => Choose(IndexOf(part));
    }

    /// <summary>Raised when a player was pressed, or chosen with Enter.</summary>
    public event Action<int>? Chosen;

    /// <summary>Raised when no player is chosen any more.</summary>
    public event Action? LetGo;

    /// <summary>Raised when the user wants two players to change places.</summary>
    public event Action<int, int>? Swapped;

    /// <summary>Raised when the user wants a player of the eleven to move to a free place.</summary>
    public event Action<int, FormationPosData>? Moved;

    /// <summary>The number of the chosen player; -1 for none.</summary>
    public int ChosenIndex
    {
        get => chosen;
        set
        {
            chosen = value;
            for (int i = 0; i < Starters + tiles.Length; i++)
                Piece(i).IsChosen = i == value;
        }
    }

    public bool HasBench { get; set; } = true;

    /// <summary>Whether the players below the pitch have lower tiles, for narrow windows.</summary>
    public bool IsLow
    {
        get;
        set
        {
            field = value;
            foreach (var tile in tiles)
                tile.IsLow = value;
        }
    }

    private bool HasReserves => tray.IsVisible;

    private double TitleHeight => Math.Max(LeastTitle, bench.DesiredSize.Height);

    private double TileHeight => IsLow ? 54 : 78;

    /// <summary>The height of everything below the pitch: titles, tiles and the space around them.</summary>
    private double TrayHeight => HasReserves ? 2 * (TitleHeight + TileHeight + Gap) + 2 * Gap + (IsLow ? 0 : Gap) : TileHeight;

    /// <summary>Shows a formation and its players. Those after the eleventh sit on the bench.</summary>
    /// <param name="reserves">The players who are left out, for pages on which they can be brought in; otherwise null.</param>
    public void Show(IReadOnlyList<FormationPosData> places, IReadOnlyList<PlayerView> players, IReadOnlyList<PlayerView>? reserves = null)
    {
        tray.IsVisible = bench.IsVisible = rest.IsVisible = reserves != null;
        this.places = places;
        for (int i = 0; i < Starters; i++)
        {
            tokens[i].IsVisible = i < players.Count && i < places.Count;
            if (tokens[i].IsVisible)
                tokens[i].Show(players[i]);
        }
        for (int i = 0; i < Substitutes; i++)
        {
            tiles[i].IsVisible = HasBench && Starters + i < players.Count;
            if (tiles[i].IsVisible)
                tiles[i].Show(players[Starters + i]);
            var tile = tiles[Substitutes + i];
            tile.IsVisible = i < (reserves?.Count ?? 0);
            if (tile.IsVisible)
                tile.Show(reserves![i]);
        }
        InvalidateMeasure();
    }

    /// <summary>Highlights the players who meet a condition by making the others faint. Null shows all of them normally.</summary>
    public void Mark(Func<PlayerView, bool>? isMeant)
    {
        for (int i = 0; i < Starters + tiles.Length; i++)
            Piece(i).OpacityMask = Paint.Faint(isMeant == null || Piece(i).Player is { } player && isMeant(player) ? 1 : Unmeant);
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        bench.Measure(Size.Infinity);
        var pitch = PitchOf(availableSize);
        double faces = Math.Clamp(pitch.Height / FullHeight, .5, 1.2) * 96;
        foreach (var token in tokens)
            token.FaceSize = Math.Round(faces);
        var wanted = base.MeasureOverride(availableSize);
        // Long names are cut only where they would cover another player or his name.
        var shown = Enumerable.Range(0, Math.Min(Starters, places.Count)).Where(i => tokens[i].IsVisible).ToList();
        foreach (int i in shown)
            if (tokens[i].CutWidth < tokens[i].DesiredSize.Width && shown.Exists(other => other != i && Covers(pitch, i, other)))
                tokens[i].Measure(Size.Infinity.WithWidth(tokens[i].CutWidth));
        return wanted;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        var pitch = PitchOf(finalSize);
        ground.Arrange(pitch);
        ground.Clip = new RectangleGeometry(new Rect(pitch.Size), Corner, Corner);
        for (int i = 0; i < spaces.Length; i++)
            ArrangeAt(spaces[i], Place(pitch, i % Columns, i / Columns));
        for (int i = 0; i < Starters && i < places.Count; i++)
        {
            if (tokens[i] != objectToDrag)
                tokens[i].Arrange(Room(pitch, i));
            else
                tokens[i].Arrange(new Rect(new Point(GetLeft(tokens[i]), GetTop(tokens[i])), tokens[i].DesiredSize));
        }
        ArrangeTray(new Rect(0, finalSize.Height - TrayHeight, finalSize.Width, TrayHeight));
        return finalSize;
    }

    protected override void OnKeyDown(KeyEventArgs e)
    {
        base.OnKeyDown(e);
        if (e.Source is not Control part || IndexOf(part) is not (>= 0 and var index))
            return;
        e.Handled = true;
        // While a player is chosen, the space bar lets him change places with the one who has the focus.
        if (e.Key == Key.Enter)
            Choose(index);
        else if (e.Key == Key.Space && chosen >= 0 && chosen != index)
            Swapped?.Invoke(chosen, index);
        // The first press of Escape only ends the choice. The next one closes the page.
        else if (e.Key == Key.Escape && chosen >= 0)
        {
            ChosenIndex = -1;
            LetGo?.Invoke();
        }
        else
            e.Handled = false;
    }

    private Rect PitchOf(Size all) => new(0, 0, all.Width, Math.Max(0, all.Height - (HasBench ? TrayHeight + 2 * Gap : 0)));

    private void ArrangeTray(Rect room)
    {
        tray.Arrange(room);
        double edge = HasReserves ? Edge : 0,
            wide = (room.Width - 2 * edge - (Substitutes - 1) * Gap) / Substitutes,
            top = room.Top + (HasReserves ? Gap + (IsLow ? 0 : Gap / 2) : 0);
        foreach (var (row, title) in new[] { bench, rest }.Index())
        {
            if (HasReserves)
            {
                title.Arrange(new Rect(edge, top, room.Width - 2 * edge, TitleHeight));
                top += TitleHeight + Gap / 2;
            }
            for (int i = 0; i < Substitutes; i++)
            {
                var tile = tiles[row * Substitutes + i];
                var seat = new Rect(edge + i * (wide + Gap), top, wide, TileHeight);
                tile.Arrange(tile == objectToDrag ? new Rect(new Point(GetLeft(tile), GetTop(tile)), seat.Size) : seat);
            }
            top += TileHeight + Gap / 2;
        }
    }

    /// <summary>A free place on the pitch, with the position that a player would have there.</summary>
    private static Panel Space(int column, int row)
    {
        var zone = Bands.Position((int)Tactics.GetFormationPosition([column, row]));
        return new Panel
        {
            Width = 44,
            Height = 44,
            Tag = OpenSlot,
            IsVisible = false,
            Children =
            {
                new Ellipse
                {
                    Fill = Paint.Dim,
                    Stroke = zone,
                    StrokeThickness = 2,
                    StrokeDashArray = [3, 3],
                },
                new TextBlock
                {
                    Classes = { "small", "bold" },
                    Foreground = zone,
                    Text = Tactics.GetFormationPositionName([column, row]),
                    HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Center,
                    VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center,
                },
            },
        };
    }

    private static TextBlock Title(TextKey key) =>
        new()
        {
            Classes = { "small", "bold" },
            Text = Translation.GetText(key),
            IsHitTestVisible = false,
            IsVisible = false,
        };

    /// <summary>The middle of a place. The own goal is at the left, so column 0, which is the right wing, is at the bottom.</summary>
    private Point Place(Rect pitch, double column, double row)
    {
        // Leaves enough room at the edges for the faces and names of the players there.
        double apart = Math.Min(pitch.Height / Columns * .96, (pitch.Height - tokens[0].DesiredSize.Height - 2 * Gap) / (Columns - 1));
        return new(pitch.Width / Rows * (row + .5), pitch.Height / 2 + (3 - column) * apart);
    }

    /// <summary>
    /// Where a player is drawn. Wide players stand a little ahead of their line, and neighbours are not quite level, so that nobody covers
    /// a name.
    /// </summary>
    private Point Stand(Rect pitch, int index)
    {
        var (column, row) = (places[index].pos[0], places[index].pos[1]);
        double ahead = row is > 0 and < 8 && column is 0 or Columns - 1 ? .3 : 0;
        if (
            places.Any(other => other.pos[1] == row && other.pos[0] == column - 1)
            && places.Any(other => other.pos[1] == row && other.pos[0] == column + 1)
        )
            ahead = -.8;
        // A player right in front of the keeper moves forward, so that the keeper's name can be read.
        else if (row == 1 && column == 3 && !places.Any(other => other.pos[0] == 3 && other.pos[1] == 2))
            ahead = .35;
        return Place(pitch, column, row + ahead);
    }

    /// <summary>What a player takes of the pitch. Long names are kept on it.</summary>
    private Rect Room(Rect pitch, int index)
    {
        var size = tokens[index].DesiredSize;
        var middle = Stand(pitch, index);
        double left = Math.Clamp(middle.X - size.Width / 2, 0, Math.Max(0, pitch.Width - size.Width));
        return new(new Point(left, middle.Y - size.Height / 2), size);
    }

    /// <summary>Whether what stands below one player's face reaches to the face of another or to what stands below it.</summary>
    private bool Covers(Rect pitch, int index, int other)
    {
        double face = tokens[other].FaceSize;
        var his = Room(pitch, other);
        var words = Below(Room(pitch, index));
        return words.Intersects(Below(his)) || words.Intersects(new Rect(his.Center.X - face / 2, his.Y, face, face));

        Rect Below(Rect room) => new(room.X, room.Y + face, room.Width, Math.Max(0, room.Height - face));
    }

    private static void ArrangeAt(Control part, Point middle)
    {
        var size = part.DesiredSize;
        part.Arrange(new Rect(middle.X - size.Width / 2, middle.Y - size.Height / 2, size.Width, size.Height));
    }

    private void ShowSpaces(bool shown)
    {
        for (int i = 0; i < spaces.Length; i++)
            spaces[i].IsVisible =
                shown
                && objectToDrag is PlayerToken
                && i >= Columns
                && !places.Any(place => place.pos[0] == i % Columns && place.pos[1] == i / Columns);
    }

    private void Choose(int index)
    {
        ChosenIndex = index;
        Chosen?.Invoke(index);
    }

    private void Drop(int index, Point at)
    {
        // A player who is dropped between places goes to the nearest free one.
        int free = ground.Bounds.Contains(at)
            ? Enumerable
                .Range(0, spaces.Length)
                .Where(i => spaces[i].IsVisible)
                .OrderBy(i => Point.Distance(spaces[i].Bounds.Center, at))
                .FirstOrDefault(-1)
            : -1;
        ShowSpaces(false);
        InvalidateArrange();
        int other = Enumerable
            .Range(0, Starters + tiles.Length)
            .Where(i => i != index && Piece(i) is { IsVisible: true } piece && piece.Bounds.Contains(at))
            // Beside a face, above the ends of a long name, a free place can be seen.
            .Where(i => free < 0 || !spaces[free].Bounds.Contains(at) || Piece(i).InputHitTest(at - Piece(i).Bounds.Position) != null)
            .OrderBy(i => Point.Distance(Piece(i).Bounds.Center, at))
            .FirstOrDefault(-1);
        if (other >= 0)
            Swapped?.Invoke(index, other);
        else if (free >= 0 && index < Starters)
            Moved?.Invoke(index, new FormationPosData(free % Columns, free / Columns));
    }

    private PlayerPiece Piece(int index) => index < Starters ? tokens[index] : tiles[index - Starters];

    private int IndexOf(Control part) =>
        part is PlayerToken token ? Array.IndexOf(tokens, token)
        : part is PlayerTile tile ? Starters + Array.IndexOf(tiles, tile)
        : -1;
}
