namespace Zor.Core.Tests;

[Collection(ProcessWide.Name)]
public sealed class TranslationTests : IDisposable
{
    public TranslationTests() => Use("en_EN");

    public void Dispose() => Use("en_EN");

    [Theory]
    [InlineData("cancel", "Cancel")]
    [InlineData("string-cancel", "Cancel")]
    [InlineData("Cancel", "###Cancel###")]
    [InlineData("", "######")]
    public void KeysAreExactAndMissesShow(string key, string text) => Assert.Equal(text, Translation.GetText(key));

    [Fact]
    public void AMissIsRememberedOnce()
    {
        Translation.GetText("no-such-key");
        Translation.GetText("string-no-such-key");
        Assert.Single(Translation.missingTranslations, "no-such-key");
    }

    // Replacements as name=value, one after the other.
    [Theory]
    [InlineData("{Player Name} joins {club}", "Player Name=Rydale;Club=Elland", "Rydale joins Elland", "Rydale joins {club}")]
    [InlineData("{a}{A}", "a=1", "11", "1{A}")]
    [InlineData("{a}", "a=$1\\{b};b=2", "$1\\2", "$1\\2")]
    [InlineData("{a}", "b=2;a={b}", "{b}", "{b}")]
    [InlineData("{left} stays", "", "{left} stays", "{left} stays")]
    public void PlaceholdersAreFilledInOrder(string text, string values, string filled, string exact)
    {
        var replacements = values
            .Split(';', StringSplitOptions.RemoveEmptyEntries)
            .Select(pair => pair.Split('='))
            .Select(pair => KeyValuePair.Create(pair[0], pair[1]))
            .ToArray();
        Assert.Equal(filled, Translation.TemplateReplace(text, replacements));
        Assert.Equal(exact, Translation.BuilderTemplateReplace(text, replacements));
    }

    [Theory]
    [InlineData(SystemLanguage.German, "de_DE")]
    [InlineData(SystemLanguage.Greek, "el_GR")]
    [InlineData(SystemLanguage.English, "en_EN")]
    public void AnUnknownLanguageGivesWayToThatOfTheMachine(SystemLanguage machine, string language)
    {
        Translation.DeviceLanguage = machine;
        Settings.SetString(Constants.PREF_LANG, "xx_XX");
        Assert.Equal((language, language), (Translation.GetSavedLanguage(), AppState.CustomerLang));
        Translation.DeviceLanguage = SystemLanguage.English;
    }

    [Fact]
    public void ALanguageWithoutTextsIsEnglishInEveryWay()
    {
        Use("ar_EG");
        Assert.Equal("Cancel", Translation.GetText("cancel"));
        Assert.Equal((false, "en_EN", false), (Settings.HasKey(Constants.PREF_LANG), AppState.CustomerLang, Constants.usingRTL));
    }

    [Theory]
    [InlineData("de_DE", "de-DE")]
    [InlineData("en_EN", "en-GB")]
    [InlineData("pt_BR", "pt-BR")]
    [InlineData("Deutsch", "en-GB")]
    public void LanguagesHaveACulture(string language, string culture) =>
        Assert.Equal(culture, Translation.GetLanguageISOCultureCode(language));

    [Theory]
    [InlineData("en_EN", "istatistik", "ISTATISTIK")]
    [InlineData("tr_TR", "istatistik", "İSTATİSTİK")]
    [InlineData("el_GR", "Στατιστικά αγώνα", "ΣΤΑΤΙΣΤΙΚΑ ΑΓΩΝΑ")]
    public void CapitalsAreThoseOfTheLanguage(string language, string text, string capitals)
    {
        AppState.CustomerLang = language;
        Assert.Equal(capitals, Translation.Upper(text));
    }

    private static void Use(string language)
    {
        Settings.SetString(Constants.PREF_LANG, language);
        Translation.LoadTranslationFromFile();
    }
}
