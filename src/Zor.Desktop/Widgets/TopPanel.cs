using Avalonia;
using Avalonia.Controls;
using Path = Avalonia.Controls.Shapes.Path;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The head of a dialog: its title and the button that closes it.</summary>
public class TopPanel : DockPanel
{
    private static readonly Geometry Cross = Geometry.Parse("M5 5L19 19M19 5L5 19");

    public TopPanel()
    {
        Node.SetId(this, "TopPanel");
        var close = new Button { Classes = { "icon", "small" }, VerticalAlignment = Avalonia.Layout.VerticalAlignment.Top, Margin = new Thickness(16, 0, 0, 0) };
        close.Content = new Path { Classes = { "mark" }, Data = Cross, Stroke = Paint.Chalk, Width = 12, Height = 12, Stretch = Stretch.Uniform };
        Node.SetId(close, "CloseBtn");
        string label = Translation.GetText("close");
        ToolTip.SetTip(close, label);
        Avalonia.Automation.AutomationProperties.SetName(close, label);
        SetDock(close, Dock.Right);
        Title = new TextBlock { Classes = { "title", "wrap" } };
        Node.SetId(Title, "Text");
        Children.Add(close);
        Children.Add(Title);
    }

    public TextBlock Title { get; }
}
