using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Holds the open page of the gallery in the form that fits the window.</summary>
public class GalleryView : Panel
{
    public void Open(IGalleryPage page) => Show(new StagePage(compact => compact ? page.Compact() : page.Wide()));

    public void Show(Control content)
    {
        Children.Clear();
        Children.Add(content);
    }
}
