using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A page that is made anew when the window becomes narrow or wide.</summary>
/// <param name="make">Makes it; true for the compact form.</param>
public sealed class StagePage(Func<bool, Control> make) : Panel
{
    private bool isCompact;

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        Fill();
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == Stage.CompactProperty && Children.Count > 0)
            Stage.FollowCompact(this, () => isCompact, Fill);
    }

    private void Fill()
    {
        isCompact = Stage.GetCompact(this);
        var typing = TypingPlace.On(this);
        Children.Clear();
        Children.Add(make(isCompact));
        typing?.Restore(this);
    }
}
