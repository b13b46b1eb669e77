using Avalonia;
using Avalonia.Controls;
using Avalonia.Threading;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>A page that is made anew when the window becomes narrow or wide.</summary>
/// <param name="make">Makes it; true for the compact form.</param>
public sealed class StagePage(Func<bool, Control> make) : Panel
{
    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        Fill();
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        // The stage tells while it measures; children must not change before it is done.
        if (change.Property == Stage.CompactProperty && Children.Count > 0)
            Dispatcher.UIThread.Post(Fill);
    }

    private void Fill()
    {
        // A page that is taken away hears of a change too, and what it would read may belong to a worker by then.
        if (!this.IsAttachedToVisualTree())
            return;
        Children.Clear();
        Children.Add(make(Stage.GetCompact(this)));
    }
}
