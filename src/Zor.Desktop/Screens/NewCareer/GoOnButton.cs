/*
 * Lays out a full-width primary button once, in the constructor, with a chevron at the right and
 * the label beside it. The page passes the press action there and sets the label afterwards
 * through Text, which writes straight to the inner text block.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The broad button at the foot of a page on the way into a career.</summary>
public sealed class GoOnButton : Button
{
    private readonly TextBlock words;

    public GoOnButton(bool compact, Action press)
    {
        Classes.Add("primary");
        Height = compact ? 64 : 92;
        CornerRadius = default;
        Padding = new Thickness(compact ? 24 : 40, 0);
        HorizontalAlignment = HorizontalContentAlignment = HorizontalAlignment.Stretch;
        words = new TextBlock
        {
            FontSize = compact ? 20 : 26,
            FontWeight = FontWeight.ExtraBold,
            LetterSpacing = -.5,
            VerticalAlignment = VerticalAlignment.Center,
        };
        var arrow = new GameIcon
        {
            Icon = "ChevronRight",
            Size = 30,
            [DockPanel.DockProperty] = Dock.Right,
        };
        Content = new DockPanel
        {
            Children =
            {
                arrow,
                new Snug { Child = words, VerticalAlignment = VerticalAlignment.Center },
            },
        };
        // The button docks itself, so a page that adds it to a DockPanel must do so before the
        // child that fills the rest.
        DockPanel.SetDock(this, Dock.Bottom);
        this.OnPress(press);
    }

    public string Text
    {
        set => words.Text = value;
    }

    /// <summary>
    /// Styles are matched by this key; without it, those written for Button would not apply to the
    /// subclass.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(Button);
}
