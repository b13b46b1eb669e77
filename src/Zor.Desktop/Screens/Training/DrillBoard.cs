using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Media;
using static Zor.World.Training;

namespace Zor.Desktop;

/// <summary>The training pitch with the drills of the week, and below it all drills that there are. A drill is dragged to a free place or pressed; a press on a placed one takes it off.</summary>
public sealed class DrillBoard : DragDropController
{
    private const int Across = 3;
    private const double Gap = 8,
        Corner = 6,
        Edge = 16;

    private readonly bool compact;
    private readonly PitchLines ground = new()
    {
        Ground = Paint.LitTurf,
        Stripes = 18,
        StripeStrength = .05,
        LineStrength = .5,
        Arcs = true,
    };
    private readonly Border tray = new() { Classes = { "panel" }, IsHitTestVisible = false };
    private readonly TextBlock title = new()
    {
        Classes = { "small", "bold" },
        Text = Translation.GetText("set-drills"),
        // The heading has the height of Latin letters. The negative margin lets higher scripts reach beyond it.
        Margin = new Thickness(0, -4),
        VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center,
        IsHitTestVisible = false,
    };
    private readonly DrillTile[] tiles;
    private int chosen = -1;
    private double tileHeight;

    public DrillBoard(bool compact)
    {
        Node.SetId(this, "DrillBoard");
        this.compact = compact;
        tiles = Array.ConvertAll(Drills, drill => new DrillTile(drill, compact));
        Stations = [.. Enumerable.Range(-1, Across * Across).Select(slot => new DrillStation(slot, compact))];
        Children.AddRange([ground, .. Stations, tray, title, .. tiles]);
        Pressed += Press;
        Dropped += Drop;
    }

    /// <summary>The place of the basic training, and then the slots of the week in their order.</summary>
    public DrillStation[] Stations { get; }

    /// <summary>Raised when the user has put a drill into a slot.</summary>
    public event Action<TrainingSession, int>? Placed;

    public event Action<int>? Removed;

    /// <summary>False once the squad has trained: its drills then stay for the week.</summary>
    public bool CanChoose
    {
        set
        {
            foreach (var tile in tiles)
                (tile.Opacity, tile.IsHitTestVisible, tile.Focusable) = (value ? 1 : .42, value, value);
            if (!value)
                foreach (var station in Stations)
                    (station.IsHitTestVisible, station.Focusable) = (false, false);
        }
    }

    private double TrayHeight => tileHeight + 18 + (compact ? 3 : 4) * Gap;

    private double TileWidth(double room) => Math.Max(0, (room - 2 * Edge - (tiles.Length - 1) * Gap) / tiles.Length);

    protected override Size MeasureOverride(Size availableSize)
    {
        var size = base.MeasureOverride(availableSize);
        foreach (var tile in tiles)
            tile.Measure(new Size(TileWidth(availableSize.Width), double.PositiveInfinity));
        // Arabic and Thai lines are higher than others.
        tileHeight = Math.Max(compact ? 60 : 96, tiles.Max(tile => tile.DesiredSize.Height) + (compact ? 1 : 2) * Gap);
        return size;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        var pitch = new Rect(0, 0, finalSize.Width, Math.Max(0, finalSize.Height - TrayHeight - (compact ? 12 : 16)));
        ground.Arrange(pitch);
        ground.Clip = new RectangleGeometry(new Rect(pitch.Size), Corner, Corner);
        foreach (var (place, station) in Stations.Index())
        {
            var size = station.DesiredSize;
            var middle = new Point(pitch.Width / Across * (place % Across + .5), pitch.Height / Across * (place / Across + .5));
            Put(station, new Rect(middle.X - size.Width / 2, middle.Y - size.Height / 2, size.Width, size.Height));
        }
        var room = new Rect(0, finalSize.Height - TrayHeight, finalSize.Width, TrayHeight);
        tray.Arrange(room);
        title.Arrange(new Rect(Edge, room.Top + Gap + (compact ? 0 : Gap / 2), room.Width - 2 * Edge, 18));
        double wide = TileWidth(room.Width);
        foreach (var (place, tile) in tiles.Index())
            Put(tile, new Rect(Edge + place * (wide + Gap), room.Bottom - tileHeight - (compact ? Gap : 1.5 * Gap), wide, tileHeight));
        return finalSize;
    }

    protected override void OnPointerPressed(PointerPressedEventArgs e)
    {
        base.OnPointerPressed(e);
        if (
            objectToDrag == null
            && Stations.FirstOrDefault(station =>
                station is { IsFree: true, IsHitTestVisible: true } && station.Bounds.Contains(firstPressCoords)
            )
                is { } free
        )
            Choose(free);
    }

    protected override void OnKeyDown(KeyEventArgs e)
    {
        base.OnKeyDown(e);
        if (e.Key is not (Key.Enter or Key.Space) || e.Source is not (DrillTile or DrillStation))
            return;
        e.Handled = true;
        Press((Control)e.Source);
    }

    /// <summary>Arranges a part, except for the one that is being dragged, which stays under the pointer.</summary>
    private void Put(Control part, Rect place) =>
        part.Arrange(part == objectToDrag ? new Rect(new Point(GetLeft(part), GetTop(part)), place.Size) : place);

    private void Press(Control part)
    {
        if (part is DrillTile tile)
            Place(
                tile,
                Array.Find(Stations, station => station.Slot == chosen && station.IsFree) ?? Array.Find(Stations, station => station.IsFree)
            );
        else if (part is DrillStation { IsFree: true } free)
            Choose(free);
        else if (part is DrillStation station)
            Removed?.Invoke(station.Slot);
    }

    private void Drop(Control part, Point at)
    {
        InvalidateArrange();
        if (
            part is DrillTile tile
            && Array.Find(Stations, station => station.IsFree && station.Bounds.Inflate(Edge).Contains(at)) is { } free
        )
            Place(tile, free);
    }

    private void Place(DrillTile tile, DrillStation? station)
    {
        chosen = -1;
        Placed?.Invoke(tile.Drill, station?.Slot ?? -1);
    }

    private void Choose(DrillStation free)
    {
        chosen = free.Slot;
        foreach (var station in Stations)
            station.IsChosen = station == free;
    }
}
