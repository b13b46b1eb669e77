using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Media;
using Avalonia.VisualTree;

namespace Zor.Desktop.Tests;

public class LanguageTests
{
    [AvaloniaFact]
    public void ALanguageThatIsChosenChangesTheWholeTitlePageAtOnce()
    {
        var folder = Directory.CreateTempSubdirectory("zor24-language-");
        DataFolder.Open(folder.FullName);
        var files = Translation.Files;
        Translation.Files = code => code == "ar_EG" ? """{ "settings": "إعدادات" }""" : files(code);
        try
        {
            string[] languages = ["en_EN", "ar_EG"];
            using var window = new TestWindow(new LandingPage(languages));
            window.Stage.Page.Shown!.Node<Button>("LanguageBtn").Press();
            window.Settle();
            window.Modals.Top!.GetVisualDescendants().OfType<ListBox>().Single().SelectedIndex = 1;
            window.Settle();
            Assert.False(window.Modals.IsModalDisplayed);
            var settings = window.Stage.Page.Shown!.Node<Button>("SettingsBtn");
            Assert.Equal("إعدادات", settings.GetVisualDescendants().OfType<TextBlock>().Single().Text);
            Assert.Equal(FlowDirection.RightToLeft, settings.FlowDirection);
        }
        finally
        {
            Translation.Files = files;
            Translation.ChangeLanguage(Translation.DefaultLanguage);
            folder.Delete(recursive: true);
        }
    }

    [AvaloniaFact]
    public void ThaiLinesEndBetweenWords()
    {
        Assert.SkipUnless(GameFonts.FileFor('ผ') != null, "The build could not fetch the typefaces.");
        const string Words = "ผลงาน\u200Bทีม\u200Bเรา\u200Bทำให้\u200Bผม\u200Bผิดหวัง\u200Bมา\u200Bหลาย\u200Bสัปดาห์\u200Bแล้ว";
        var block = new TextBlock { Text = Words, TextWrapping = TextWrapping.Wrap };
        using var window = new TestWindow(block);
        for (int width = 80; width < 200; width += 10)
        {
            block.Width = width;
            window.Settle();
            var lines = block.TextLayout.TextLines;
            Assert.True(lines.Count > 1);
            Assert.All(lines.SkipLast(1), line => Assert.Equal('\u200B', Words[line.FirstTextSourceIndex + line.Length - 1]));
        }
    }

    // Arabic letters change their shapes where they join; Thai marks stand over the letter before them.
    [Theory]
    [InlineData("نجوم", true)]
    [InlineData("เหนือ", false)]
    [InlineData("青葉", false)]
    public void NamesInPicturesHaveTheLettersOfEveryScript(string name, bool joins)
    {
        Assert.SkipUnless(GameFonts.FileFor(name[0]) != null, "The build could not fetch the typefaces.");
        using var whole = Lettering.Outline(name, 100, 800, 0, out double width);
        Assert.True(whole.TightBounds.Width > 100);
        int points = 0;
        double apart = name.Sum(letter =>
        {
            using var alone = Lettering.Outline($"{letter}", 100, 800, 0, out double room);
            points += alone.PointCount;
            return room;
        });
        if (joins)
            Assert.NotEqual(points, whole.PointCount);
        else
            Assert.True(width > apart * .95);
    }
}
