using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A stage with one page of the gallery on it, in the form that fits the window.</summary>
public class GalleryStage : Stage
{
    private IGalleryPage? open;
    private bool compact;

    public void Open(IGalleryPage page)
    {
        open = page;
        Fill();
        page.Shown();
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == CompactProperty && open != null && compact != GetCompact(this))
            Avalonia.Threading.Dispatcher.UIThread.Post(Fill);
    }

    private void Fill()
    {
        compact = GetCompact(this);
        Page.Show(compact ? open!.Compact() : open!.Wide());
    }
}
