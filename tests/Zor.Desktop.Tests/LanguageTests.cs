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

    // Arabic letters join and take less room than each alone; Thai marks stand over the letter before them.
    [Theory]
    [InlineData("نجوم", true)]
    [InlineData("เหนือ", false)]
    [InlineData("青葉", false)]
    public void NamesInPicturesHaveTheLettersOfEveryScript(string name, bool joins)
    {
        using var whole = Lettering.Outline(name, 100, 800, 0, out double width);
        Assert.True(whole.TightBounds.Width > 100);
        double apart = name.Sum(letter =>
        {
            using var _ = Lettering.Outline($"{letter}", 100, 800, 0, out double alone);
            return alone;
        });
        Assert.Equal(joins, width < apart * .95);
    }
}
