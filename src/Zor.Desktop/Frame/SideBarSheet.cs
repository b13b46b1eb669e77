using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The rail with its words, over the page of a narrow window; any press puts it away.</summary>
public sealed class SideBarSheet : Panel
{
    public SideBarSheet(UI hub, GameFrame frame)
    {
        Background = Paint.None;
        var bar = new SideBar(hub, compact: false)
        {
            Width = FrameSizes.Of(compact: false).Rail,
            HorizontalAlignment = HorizontalAlignment.Left,
            BoxShadow = Paint.DialogShadow,
        };
        bar.Refresh();
        Margin = new Thickness(0, FrameSizes.Of(compact: true).Bar, 0, 0);
        Children.Add(bar);
        AddHandler(Button.ClickEvent, (_, _) => frame.ToggleSideBar(), handledEventsToo: true);
        PointerPressed += (_, e) =>
        {
            if (e.Source == this)
                frame.ToggleSideBar();
        };
    }
}
