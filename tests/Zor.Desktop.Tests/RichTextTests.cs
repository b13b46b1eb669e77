using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Documents;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Zor.Desktop.Tests;

public sealed class RichTextTests
{
    /// <summary>Messages put a sign behind the braces in a name, which must take up no room.</summary>
    [AvaloniaFact]
    public void TheSignBehindABraceIsNotSeen()
    {
        string kept = new Replacements().Offer("{Club}", "Name")["Name"];
        Assert.NotEqual("{Club}", kept);
        Assert.Equal(Width("{Club}"), Width(kept));

        static double Width(string text)
        {
            var block = new TextBlock { Text = text, HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Left };
            using var window = new TestWindow(block);
            return block.Bounds.Width;
        }
    }

    [AvaloniaFact]
    public void ANameLeadsOnAndOtherWordsDoNot()
    {
        List<string> opened = [];
        var text = new RichText
        {
            Text = "Ask <color=#308DE7>Smith</color>, who knows <color=#308DE7>Jones</color> and <color=#308DE7>nobody else</color>.",
            LeadOf = name => name == "nobody else" ? null : () => opened.Add(name),
        };
        using var window = new TestWindow(text);
        var block = Assert.Single(text.GetVisualDescendants().OfType<TextBlock>());
        var coloured = block.Inlines!.OfType<Run>().Where(run => run.IsSet(TextElement.ForegroundProperty));
        Assert.Equal(["Smith", "Jones"], coloured.Select(run => run.Text));
        foreach (string word in (string[])["Ask", "Jones", "knows", "nobody", "Smith"])
        {
            int at = block.Inlines!.Text!.IndexOf(word, StringComparison.Ordinal);
            var middle = block.TextLayout.HitTestTextRange(at, word.Length).First().Center;
            window.Click(block.TranslatePoint(middle, window.Window)!.Value);
        }
        Assert.Equal(["Jones", "Smith"], opened);
    }
}
