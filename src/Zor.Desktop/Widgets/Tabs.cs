using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>
/// A strip of tabs, or with the class "segments" a row of short choices. The arrow keys go from one tab to the next, and down to what a tab
/// shows.
/// </summary>
public class Tabs : TabStrip
{
    /// <summary>Whether no tab is chosen until the user chooses one.</summary>
    public bool BeginsEmpty
    {
        set => SelectionMode = value ? SelectionMode.Single : SelectionMode.AlwaysSelected;
    }

    protected override Control CreateContainerForItemOverride(object? item, int index, object? recycleKey) => new Tab();

    protected override bool NeedsContainerOverride(object? item, int index, out object? recycleKey) =>
        NeedsContainer<Tab>(item, out recycleKey);

    protected override void OnKeyDown(KeyEventArgs e)
    {
        int step = e.Key switch
        {
            Key.Left => -1,
            Key.Right => 1,
            _ => 0,
        };
        // Only while there is another tab. After the last one, the key goes on to what stands beside the strip.
        if (step != 0)
            e.Handled = Step(step);
        base.OnKeyDown(e);
    }

    private bool Step(int step)
    {
        for (int index = SelectedIndex + step; index >= 0 && index < ItemCount; index += step)
        {
            if (ContainerFromIndex(index) is not { IsEffectivelyEnabled: true, IsVisible: true } next)
                continue;
            SelectedIndex = index;
            next.Focus(NavigationMethod.Directional);
            return true;
        }
        return false;
    }
}
