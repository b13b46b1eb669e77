using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// A small pitch on which the user marks the positions that a player should have. The goalkeeper cannot be combined with others.
/// </summary>
public sealed class PositionPicker : Panel
{
    // csharpier-ignore
    private static readonly PlayerPosition[][] Lines =
    [
        [PlayerPosition.FL, PlayerPosition.FC, PlayerPosition.FR],
        [PlayerPosition.AML, PlayerPosition.AMC, PlayerPosition.AMR],
        [PlayerPosition.ML, PlayerPosition.MC, PlayerPosition.MR],
        [PlayerPosition.DML, PlayerPosition.DMC, PlayerPosition.DMR],
        [PlayerPosition.DL, PlayerPosition.DC, PlayerPosition.DR],
        [PlayerPosition.GK],
    ];

    private readonly List<(PlayerPosition Position, Button Button)> places = [];
    private readonly List<PlayerPosition> chosen;
    private readonly Button any;
    private readonly int most;

    /// <param name="chosen">The chosen positions, which change with every press.</param>
    /// <param name="most">The largest number of positions. One more replaces the first.</param>
    public PositionPicker(List<PlayerPosition> chosen, double row, int most = int.MaxValue)
    {
        (this.chosen, this.most) = (chosen, most);
        FlowDirection = Avalonia.Media.FlowDirection.LeftToRight;
        // The arrow keys move over the pitch, and Tab leaves it.
        Avalonia.Input.KeyboardNavigation.SetTabNavigation(this, Avalonia.Input.KeyboardNavigationMode.Once);
        var rows = new StackPanel { Spacing = 4, Margin = new Thickness(8) };
        foreach (var line in Lines)
        {
            var cells = new UniformGrid
            {
                Rows = 1,
                Columns = 3,
                ColumnSpacing = 4,
                Height = row,
            };
            if (line.Length == 1)
                cells.FirstColumn = 1;
            foreach (var position in line)
                cells.Children.Add(Place(position));
            rows.Children.Add(cells);
        }
        // Clears the choice. It stands beside the goalkeeper, whom a second press does not remove.
        any = Choice(Translation.GetText("any"), chosen.Clear).Id("Any");
        ((UniformGrid)rows.Children[^1]).Children.Add(any);
        Children.AddRange([
            new Border
            {
                CornerRadius = new CornerRadius(4),
                ClipToBounds = true,
                Child = new PitchLines
                {
                    Ground = Paint.TurfEdge,
                    Upright = true,
                    Stripes = 10,
                    LineStrength = .2,
                },
            },
            rows,
        ]);
        Show();
    }

    public event Action? Changed;

    public void Show()
    {
        any.Classes.Set("chosen", chosen.Count == 0);
        foreach (var (position, button) in places)
            button.Classes.Set("chosen", chosen.Contains(position));
    }

    /// <summary>Chooses a position or removes it. The goalkeeper is always chosen alone.</summary>
    public static void Toggle(List<PlayerPosition> chosen, PlayerPosition position)
    {
        if (position == PlayerPosition.GK)
        {
            chosen.Clear();
            chosen.Add(position);
            return;
        }
        chosen.Remove(PlayerPosition.GK);
        if (!chosen.Remove(position))
            chosen.Add(position);
    }

    private Button Place(PlayerPosition position)
    {
        var button = Choice(
                Helpers.GetSpacedPositionString((int)position),
                () =>
                {
                    Toggle(chosen, position);
                    if (chosen.Count > most)
                        chosen.RemoveAt(0);
                }
            )
            .Id(position.ToString());
        button.FlowDirection = Stage.Direction;
        ToolTip.SetTip(button, Translation.GetText("glossary-letters"));
        places.Add((position, button));
        return button;
    }

    private Button Choice(string name, Action choose)
    {
        var button = new Button
        {
            Classes = { "choice", "small" },
            Content = name,
            Padding = default,
            Height = double.NaN,
            HorizontalAlignment = HorizontalAlignment.Stretch,
            VerticalAlignment = VerticalAlignment.Stretch,
        };
        AutomationProperties.SetName(button, name);
        button.OnPress(() =>
        {
            choose();
            Show();
            Changed?.Invoke();
        });
        return button;
    }
}
