using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.LogicalTree;

namespace Zor.Desktop;

/// <summary>The panel of a page that explains a team instruction. It always shows the one whose button was pressed last.</summary>
public class InfoTooltipDisplay : Border
{
    private readonly TextBlock titleText;
    private readonly Button close;
    private IInputElement? focusBefore;
    private NavigationMethod focusMethod;
    private readonly RichText mainText = new() { Foreground = Paint.T2 };

    public InfoTooltipDisplay()
    {
        Classes.Add("dialog");
        Width = 480;
        Padding = new Thickness(24);
        IsVisible = false;
        var head = new TopPanel();
        close = head.Node<Button>("CloseBtn");
        close.OnPress(CloseTooltip);
        titleText = head.Title;
        var body = new ScrollViewer { Content = mainText, Margin = new Thickness(0, 12, 0, 0) };
        DockPanel.SetDock(head, Dock.Top);
        Child = new DockPanel { Children = { head, body } };
    }

    /// <summary>The panel on the present page.</summary>
    public static InfoTooltipDisplay Instance => Stage.Current!.GetLogicalDescendants().OfType<InfoTooltipDisplay>().First();

    public void OpenTooltip(string title, string text)
    {
        titleText.Text = title;
        mainText.Text = string.Join("\n\n", text.TrimEnd().Split("\n\n").Select(Option));
        IsVisible = true;
        focusBefore = TopLevel.GetTopLevel(this)?.FocusManager?.GetFocusedElement();
        // Whoever goes by keys keeps the ring, and then Space presses what it is around.
        focusMethod = focusBefore.IsRinged() ? NavigationMethod.Tab : NavigationMethod.Unspecified;
        close.Focus(focusMethod);
    }

    public void CloseTooltip()
    {
        IsVisible = false;
        focusBefore?.Focus(focusMethod);
    }

    /// <summary>Closes the panel when the page is left.</summary>
    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        IsVisible = false;
    }

    protected override void OnKeyDown(KeyEventArgs e)
    {
        base.OnKeyDown(e);
        if (e.Key != Key.Escape)
            return;
        e.Handled = true;
        CloseTooltip();
    }

    /// <summary>The name of an option is bold, so that it stands out from the explanation below it.</summary>
    private static string Option(string paragraph) =>
        paragraph.IndexOf('\n') is var end and > 0 ? $"<b>{paragraph[..end]}</b>{paragraph[end..]}" : paragraph;
}
