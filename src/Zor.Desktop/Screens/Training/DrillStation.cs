using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// A corner of the training pitch: some of those who train there with the name of their drill, or an empty or locked place.
/// </summary>
public sealed class DrillStation : DragDropElement
{
    private readonly bool compact;
    private readonly FillBar progress = new()
    {
        Height = 4,
        IsVisible = false,
        Fill = Paint.Bib,
    };
    private readonly GameIcon tick = new()
    {
        Icon = "CheckCircle",
        Size = 18,
        Foreground = Paint.Pos,
        IsVisible = false,
        VerticalAlignment = VerticalAlignment.Center,
    };
    private Border? frame;

    /// <param name="slot">The index of the slot, or -1 for the basic training, which always takes place.</param>
    public DrillStation(int slot, bool compact)
    {
        (Slot, this.compact) = (slot, compact);
        this.Id(slot < 0 ? "BasicTraining" : $"Slot{slot + 2}");
    }

    public int Slot { get; }

    /// <summary>Whether players train here.</summary>
    public bool IsActive { get; private set; }

    public bool IsFree { get; private set; }

    /// <summary>Whether the next drill comes here.</summary>
    public bool IsChosen
    {
        set => frame?.Classes.Set("chosen", value);
    }

    /// <summary>The progress of the training from 0 to 1. At 1 a tick appears.</summary>
    public double Progress
    {
        set
        {
            progress.IsVisible = value is > 0 and < 1;
            progress.FillAmount = value;
            tick.IsVisible = value >= 1;
        }
    }

    public void ShowDrill(string name, string gain, DrillLook? look, IEnumerable<PlayerData> men)
    {
        (IsActive, IsFree, Tag, IsHitTestVisible, Focusable) = (true, false, null, Slot >= 0, Slot >= 0);
        double size = compact ? 76 : 112;
        var faces = new StackPanel { Orientation = Orientation.Horizontal, HorizontalAlignment = HorizontalAlignment.Center };
        foreach (var man in men)
            faces.Children.Add(
                new Picture(Looks.Player(man), size) { Margin = new Thickness(faces.Children.Count == 0 ? 0 : -size * .24, 0, 0, 0) }
            );
        var line = new StackPanel { Orientation = Orientation.Horizontal, Spacing = compact ? 6 : 10 };
        if (look != null)
            line.Children.Add(
                new GameIcon
                {
                    Icon = look.Icon,
                    Size = compact ? 18 : 24,
                    Foreground = look.Colour,
                    VerticalAlignment = VerticalAlignment.Center,
                }
            );
        line.Children.AddRange([
            new StackPanel
            {
                Children =
                {
                    new TextBlock { Classes = { "bold" }, Text = name },
                    new TextBlock { Classes = { "small", "t2" }, Text = gain },
                },
            },
            tick,
        ]);
        frame = Plate(new StackPanel { Spacing = 4, Children = { line, progress } });
        frame.Margin = new Thickness(0, -6, 0, 0);
        Child = new StackPanel { Children = { faces, frame } };
        AutomationProperties.SetName(this, name);
        ToolTip.SetTip(this, Slot >= 0 ? Translation.GetText("training-remove-drill") : null);
    }

    /// <param name="weight">How many times a drill counts in this slot.</param>
    public void ShowFree(int weight)
    {
        (IsActive, IsFree, Tag, IsHitTestVisible, Focusable) = (false, true, DragDropController.OpenSlot, true, true);
        double size = compact ? 48 : 72;
        var place = new Panel
        {
            HorizontalAlignment = HorizontalAlignment.Center,
            Children =
            {
                new Ellipse
                {
                    Width = size,
                    Height = size,
                    Fill = Paint.Dim,
                    Stroke = Paint.Chalk,
                    StrokeThickness = 2,
                    StrokeDashArray = [3, 3],
                    Opacity = .7,
                },
                new GameIcon
                {
                    Icon = "Plus",
                    Size = size / 2,
                    Foreground = Paint.Chalk,
                    HorizontalAlignment = HorizontalAlignment.Center,
                    VerticalAlignment = VerticalAlignment.Center,
                },
            },
        };
        string name =
            weight == 1
                ? Translation.GetText("training-slot-free")
                : Translation.GetText("training-slot-free-times", ("Times", weight.ToString(AppState.Culture)));
        frame = Plate(new TextBlock { Classes = { "bold" }, Text = name });
        Child = new StackPanel { Spacing = 8, Children = { place, frame } };
        AutomationProperties.SetName(this, name);
        ToolTip.SetTip(this, Translation.GetText("training-slot-hint"));
    }

    public void ShowLocked(string how)
    {
        (IsActive, IsFree, Tag, IsHitTestVisible, Focusable) = (false, false, DragDropController.OpenSlot, false, false);
        frame = Plate(
            new TextBlock
            {
                Classes = { "small", "t2", "wrap" },
                Text = how,
                MaxWidth = compact ? 150 : 190,
                TextAlignment = Avalonia.Media.TextAlignment.Center,
            }
        );
        var icon = new GameIcon
        {
            Icon = "LockOutline",
            Size = compact ? 24 : 34,
            Foreground = Paint.Chalk,
            HorizontalAlignment = HorizontalAlignment.Center,
        };
        Child = new StackPanel { Spacing = 8, Children = { icon, frame } };
    }

    private Border Plate(Control content) =>
        new()
        {
            Classes = { "overScene", "tile" },
            CornerRadius = new CornerRadius(4),
            Padding = compact ? new Thickness(8, 4) : new Thickness(12, 7),
            HorizontalAlignment = HorizontalAlignment.Center,
            Child = content,
        };
}
