/*
 * Explains a DataFolderException to the user and offers a button that closes the window. The
 * constructor builds everything once, and the exception chooses the words.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Stands in place of the landing page while the game has no folder to write to.</summary>
public class RefusedPage : Panel
{
    public RefusedPage(DataFolderException refusal)
    {
        var close = new Button
        {
            Content = Translation.GetText("close"),
            Classes = { "primary", "large" },
            HorizontalAlignment = HorizontalAlignment.Left,
            Margin = new Thickness(0, 24, 0, 0),
        };
        // The window is looked up at the click, because the page is not yet in one while the
        // constructor runs. Under a top level that is not a Window, the click does nothing.
        close.Click += (_, _) => (TopLevel.GetTopLevel(this) as Window)?.Close();
        // Added first, so that it lies behind the text.
        Children.Add(new Backdrop());
        Children.Add(
            new StackPanel
            {
                Width = 760,
                Spacing = 16,
                HorizontalAlignment = HorizontalAlignment.Center,
                VerticalAlignment = VerticalAlignment.Center,
                Children =
                {
                    new TextBlock
                    {
                        // IsHeld chooses the title here and the advice below; both tests must
                        // agree, or the advice would belong to another problem.
                        Text = Translation.GetText(refusal.IsHeld ? "start-held-title" : "start-folder-title"),
                        Classes = { "xl", "wrap" },
                    },
                    new SelectableTextBlock
                    {
                        Text = refusal.Message,
                        FontSize = 16,
                        LineHeight = 24,
                        TextWrapping = TextWrapping.Wrap,
                    },
                    new TextBlock
                    {
                        Text = Translation.GetText(refusal.IsHeld ? "start-held-advice" : "start-folder-advice"),
                        Classes = { "reading", "t2" },
                    },
                    close,
                },
            }
        );
    }
}
