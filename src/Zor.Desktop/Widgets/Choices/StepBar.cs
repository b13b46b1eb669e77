using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Media;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>
/// A choice among a few steps that follow on each other, shown as blocks in a row. The name stands at the left and the choice at the right,
/// which suits every language.
/// </summary>
public class StepBar : StackPanel
{
    private readonly TextBlock value = new()
    {
        Classes = { "bold", "name" },
        MaxWidth = 200,
        VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center,
    };
    private readonly Blocks blocks;
    private readonly IReadOnlyList<string> steps;
    private readonly string name;
    private readonly string none;

    /// <param name="least">The first step that can still be chosen. This one and those before it are shown as done.</param>
    /// <param name="none">The text while no step is chosen, which is -1.</param>
    /// <param name="beside">A control after the name that explains it.</param>
    public StepBar(
        string name,
        IReadOnlyList<string> steps,
        int selected = 0,
        Action<int>? chosen = null,
        int? least = null,
        string none = "",
        Control? beside = null
    )
    {
        (this.name, this.steps, this.none) = (name, steps, none);
        blocks = new Blocks(steps.Count, Choose) { Done = least };
        DockPanel.SetDock(value, Dock.Right);
        Spacing = 2;
        var title = new TextBlock
        {
            Classes = { "t2", "name" },
            Text = name,
            VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center,
        };
        Children.Add(new DockPanel { Children = { value, beside == null ? title : Pose.Row(4, title, beside) } });
        Children.Add(blocks);
        SetSilently(selected);
        Chosen += chosen;
    }

    public event Action<int>? Chosen;

    public int SelectedIndex => blocks.Selected;

    public void SetSilently(int index)
    {
        blocks.Selected = index;
        blocks.InvalidateVisual();
        value.Text = index < 0 ? none : steps[index];
        AutomationProperties.SetName(blocks, Written.Named(name, value.Text));
    }

    public void Choose(int index)
    {
        index = Math.Clamp(index, blocks.Done ?? 0, steps.Count - 1);
        if (index == SelectedIndex)
            return;
        SetSilently(index);
        Chosen?.Invoke(index);
    }

    /// <summary>The row of blocks. It is higher than they are, so that it can easily be pressed.</summary>
    private sealed class Blocks : Control
    {
        private const double Gap = 4,
            Thick = 8;

        private readonly int count;
        private readonly Action<int> choose;

        public Blocks(int count, Action<int> choose)
        {
            (this.count, this.choose) = (count, choose);
            Height = 32;
            Focusable = true;
            // This control draws its own focus ring.
            FocusAdorner = null;
            Cursor = new Cursor(StandardCursorType.Hand);
        }

        public int Selected { get; set; }

        public int? Done { get; init; }

        public override void Render(DrawingContext context)
        {
            context.FillRectangle(Paint.None, new Rect(Bounds.Size));
            double wide = (Bounds.Width - (count - 1) * Gap) / count,
                top = (Bounds.Height - Thick) / 2;
            for (int i = 0; i < count; i++)
                context.DrawRectangle(
                    i == Selected ? Paint.Chalk
                        : i <= Done ? Paint.ClubLine
                        : Paint.Field,
                    null,
                    new Rect(i * (wide + Gap), top, wide, Thick),
                    2,
                    2
                );
            if (IsFocused && this.IsRinged())
                context.DrawRectangle(null, new Pen(Paint.Bib, 2), new Rect(1, top - 5, Bounds.Width - 2, Thick + 10), 4, 4);
        }

        protected override void OnPointerPressed(PointerPressedEventArgs e)
        {
            base.OnPointerPressed(e);
            e.Handled = true;
            choose((int)(e.GetPosition(this).X / Bounds.Width * count));
        }

        protected override void OnKeyDown(KeyEventArgs e)
        {
            base.OnKeyDown(e);
            int step = e.Key switch
            {
                Key.Left or Key.Up => -1,
                Key.Right or Key.Down => 1,
                _ => 0,
            };
            if (e.Key is Key.Left or Key.Right)
            {
                e.Handled = true;
                choose(Selected + step);
            }
            // Up and down lead to the bar above or below. The toolkit would go to the nearer button that explains it.
            else if (step != 0)
                e.Handled = Neighbour(step)?.Focus(NavigationMethod.Directional) == true;
        }

        /// <summary>The bar above or below this one in the same list.</summary>
        private Blocks? Neighbour(int step)
        {
            var list = this.GetVisualAncestors()
                .Select(part => part.GetVisualDescendants().OfType<Blocks>().Where(bar => bar.IsEffectivelyVisible).ToList())
                .FirstOrDefault(bars => bars.Count > 1);
            return list?.ElementAtOrDefault(list.IndexOf(this) + step);
        }

        protected override void OnGotFocus(FocusChangedEventArgs e)
        {
            base.OnGotFocus(e);
            InvalidateVisual();
            // Scrolls to the whole bar, including its name.
            this.FindAncestorOfType<StepBar>()?.BringIntoView();
        }

        protected override void OnLostFocus(FocusChangedEventArgs e)
        {
            base.OnLostFocus(e);
            InvalidateVisual();
        }
    }
}
