using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>One of several things to choose from, shown as a picture.</summary>
static class DesignChoice
{
    public static Button Make(string id, string name, double height, double padding, Action choose)
    {
        var button = new Button
        {
            Classes = { "bare", "card", "pick" },
            Height = height,
            Padding = new Thickness(padding),
            HorizontalAlignment = HorizontalAlignment.Stretch,
            HorizontalContentAlignment = HorizontalAlignment.Stretch,
            VerticalContentAlignment = VerticalAlignment.Stretch,
            Content = new Picture { KeepsLast = true },
        }.Id(id);
        AutomationProperties.SetName(button, name);
        ToolTip.SetTip(button, name);
        button.OnPress(choose);
        return button;
    }
}
