using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The top of a dialog: its title, the button that closes it, and between them, in column 1, whatever a layout adds.</summary>
public class TopPanel : Grid
{
    public TopPanel()
    {
        Node.SetId(this, "TopPanel");
        ColumnDefinitions = new ColumnDefinitions("*,Auto,Auto");
        var close = new Button
        {
            Classes = { "icon", "small" },
            VerticalAlignment = Avalonia.Layout.VerticalAlignment.Top,
            Margin = new Thickness(16, 0, 0, 0),
        };
        close.Content = new GameIcon { Icon = "Close", Size = 18 };
        Node.SetId(close, "CloseBtn");
        Avalonia.Automation.AutomationProperties.SetName(close, Translation.GetText("close"));
        SetColumn(close, 2);
        Title = new TextBlock { Classes = { "title", "wrap" } };
        Node.SetId(Title, "Text");
        Children.Add(close);
        Children.Add(Title);
    }

    public TextBlock Title { get; }
}
