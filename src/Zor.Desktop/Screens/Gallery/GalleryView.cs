using Avalonia;
using Avalonia.Controls;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>Holds the open page of the gallery in the form that fits the window.</summary>
public class GalleryView : Panel
{
    private IGalleryPage? open;
    private bool compact;

    public void Open(IGalleryPage page)
    {
        open = page;
        Fill();
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        // The stage tells while it measures; children must not change before it is done.
        if (change.Property == Stage.CompactProperty && open != null)
            Dispatcher.UIThread.Post(() =>
            {
                if (compact != Stage.GetCompact(this))
                    Fill();
            });
    }

    private void Fill()
    {
        compact = Stage.GetCompact(this);
        Children.Clear();
        Children.Add(compact ? open!.Compact() : open!.Wide());
    }
}
