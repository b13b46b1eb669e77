using System.Text.RegularExpressions;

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
    [InlineData("He costs {Fee}. Now {Fee}", "Fee=50 tys.", "He costs 50 tys. Now 50 tys.", "He costs 50 tys.. Now 50 tys.")]
    [InlineData("He joins {Club}.", "Club=<b>Rydale F.C.</b>", "He joins <b>Rydale F.C.</b>", "He joins <b>Rydale F.C.</b>.")]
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
        var files = Translation.Files;
        Translation.Files = language => language == "ar_EG" ? null : files(language);
        try
        {
            Use("ar_EG");
            Assert.Equal("Cancel", Translation.GetText("cancel"));
            Assert.Equal((false, "en_EN", false), (Settings.HasKey(Constants.PREF_LANG), AppState.CustomerLang, Constants.usingRTL));
        }
        finally
        {
            Translation.Files = files;
        }
    }

    [Fact]
    public void WhatALanguageLacksIsEnglish()
    {
        using var folder = new TempFolder();
        string? world = Assets.World;
        Assets.World = folder.Root;
        string texts = Directory.CreateDirectory(Path.Combine(folder.Root, "texts")).FullName;
        File.WriteAllText(
            Path.Combine(texts, "ms_MY.json"),
            """{ "cancel": "Batal", "close": "", "of-no-use": "Lebih", "ordinal-name-5": "ke-5" }"""
        );
        try
        {
            Use("ms_MY");
            Assert.Equal(("Batal", "Close"), (Translation.GetText("cancel"), Translation.GetText("close")));
            Assert.Equal(
                ("5th", "ke-5", "31"),
                (Helpers.GetOrdinalString(5, isDate: true), Helpers.GetOrdinalString(5, isDate: false), Helpers.GetOrdinalString(31, false))
            );
            // Code also asks whether a text exists, so no language may have a text that the others lack.
            Assert.False(Translation.Has("of-no-use"));
        }
        finally
        {
            Assets.World = world;
        }
    }

    // The forms, then each value with the form that it takes.
    [Theory]
    [InlineData("en_EN", "match|matches", "0 matches, 1 match, 2 matches, 1,001 matches")]
    [InlineData("fr_FR", "but|buts", "0 but, 1 but, 2 buts")]
    [InlineData("ja_JP", "試合", "1 試合, 5 試合")]
    [InlineData("pl_PL", "mecz|mecze|meczów", "1 mecz, 3 mecze, 5 meczów, 12 meczów, 22 mecze, 21 meczów")]
    [InlineData("ru_RU", "матч|матча|матчей", "1 матч, 4 матча, 11 матчей, 21 матч, 1 022 матча")]
    [InlineData("ar_EG", "zero|one|two|few|many|other", "0 zero, 3 few, 110 few, 11 many, 199 many, 100 other, 102 other")]
    [InlineData("ko_KR", "이|가", "김민준 이, 이수 가, Wilson 이, <b>Rydale</b> 이, Olympic 이, Bright 가, Ohk 이, 3 이, 2 가")]
    [InlineData("ko_KR", "으로|로", "서울 로, 부산 으로, 대구 로")]
    [InlineData("ko_KR", "match|matches", "1 match, 3 matches")]
    [InlineData("pl_PL", "match|matches", "1 match, 3 matches")]
    public void WordsTakeTheFormThatGoesWithTheirNumber(string language, string forms, string expected)
    {
        AppState.CustomerLang = language;
        string text = "{Number} {number:" + forms + "}";
        string[] all = Regex.Split(expected, ", ");
        Assert.Equal(all, all.Select(each => Translation.TemplateReplace(text, ("Number", each[..each.LastIndexOf(' ')]))));
    }

    // A text, the names that fill it, and the result for each.
    [Theory]
    [InlineData(
        "it_IT",
        "{c:Di} {c}",
        "Unione Napoli=Dell'Unione Napoli;Milano=Del Milano;<b>Virtus Roma</b>=Della <b>Virtus Roma</b>;Sparta Praga=Dello Sparta Praga;"
            + "Sydney Comets=Del Sydney Comets;St Andrews=Del St Andrews;Stockport=Dello Stockport"
    )]
    [InlineData("it_IT", "{c:a} {c}", "Hackney Rangers=all'Hackney Rangers;Crown Cup=alla Crown Cup;Castle Shield=al Castle Shield")]
    [InlineData("it_IT", "{c:il} {c}", "Francia=la Francia;Stati Uniti=gli Stati Uniti;Cuba=Cuba;Canada=il Canada")]
    [InlineData("it_IT", "{c:lui|lei}", "Milano=lui;Virtus Roma=lei;1=lui;2=lei")]
    [InlineData(
        "pt_BR",
        "{c:em} {c}",
        "Crown Cup=na Crown Cup;Virtus Roma=na Virtus Roma;Grêmio Natal=no Grêmio Natal;Gana=em Gana;França=na França"
    )]
    [InlineData("pt_PT", "{c:em} {c}", "Gana=no Gana;Camarões=nos Camarões;Honduras=nas Honduras;Portugal=em Portugal;França=em França")]
    [InlineData("it_IT", "{c:il} {c}", "8 agosto=l'8 agosto;7 agosto=il 7 agosto;11 maggio=l'11 maggio")]
    [InlineData("en_EN", "{c:The} {c}", "Netherlands=The Netherlands;Northern Ireland=Northern Ireland;Hackney Rangers=Hackney Rangers")]
    [InlineData(
        "de_DE",
        "{c:in} {c}",
        "Schweiz=in der Schweiz;Iran=im Iran;<b>Niederlande</b>=in den <b>Niederlanden</b>;Frankreich=in Frankreich;"
            + "Vereinigte Arabische Emirate=in den Vereinigten Arabischen Emiraten"
    )]
    [InlineData(
        "de_DE",
        "{c:Der} {c} {c:hat|haben}",
        "USA=Die USA haben;Dominikanische Republik=Die Dominikanische Republik hat;Polen=Polen hat;Rydale=Rydale hat"
    )]
    [InlineData("de_DE", "Kader {c:des} {c}", "Polen=Kader von Polen;Niederlande=Kader der Niederlande;Iran=Kader des Iran")]
    [InlineData("fr_FR", "{c:en} {c}", "France=en France;Portugal=au Portugal;Iran=en Iran;Pays-Bas=aux Pays-Bas;Cuba=à Cuba")]
    [InlineData(
        "fr_FR",
        "{c:de} {c}",
        "France=de France;Espagne=d’Espagne;Portugal=du Portugal;États-Unis=des États-Unis;Islington=d’Islington"
    )]
    [InlineData("es_ES", "{c:y} {c}", "Iglesias=e Iglesias;Hidalgo=e Hidalgo;Hierro=y Hierro;Yáñez=y Yáñez;Ruiz=y Ruiz")]
    [InlineData(
        "es_ES",
        "{c:el} {c}",
        "Rydale=el Rydale;Burgos=el Burgos;Leones de Tijuana=Leones de Tijuana;Francia=Francia;Países Bajos=los Países Bajos"
    )]
    [InlineData(
        "el_GR",
        "{c:στον} {c}",
        "Ελλάδα=στην Ελλάδα;Γαλλία=στη Γαλλία;Καναδάς=στον Καναδά;Βέλγιο=στο Βέλγιο;Κύπρος=στην Κύπρο;Φιλιππίνες=στις Φιλιππίνες"
    )]
    [InlineData("el_GR", "{c:στην|στις} {c}", "1η Ιουλίου 2025=στην 1η Ιουλίου 2025;2 Ιουλίου 2025=στις 2 Ιουλίου 2025")]
    [InlineData(
        "nl_NL",
        "{c:De} {c} {c:heeft|hebben}",
        "Verenigde Staten=De Verenigde Staten hebben;Nederland=Nederland heeft;1860 Linden=1860 Linden heeft"
    )]
    [InlineData(
        "nl_NL",
        "{c:in} {c}",
        "Havenstadion=in het Havenstadion;Stadion Willem=in Stadion Willem;Sportpark De Wilg=op Sportpark De Wilg;Mill Lane=op Mill Lane;"
            + "Estadio La Ribera=in het Estadio La Ribera;Fjord Arena=in de Fjord Arena;De Kuil=in De Kuil;Nederland=in Nederland"
    )]
    [InlineData("ja_JP", "{c:the} {c}", "フランス=フランス")]
    [InlineData("ar_EG", "{c} {c:zero|one|two|few|many|other}", "1=one;2=two;3=3 few")]
    [InlineData(
        "ko_KR",
        "{c:이|가}",
        "Park=이;Ji-sung Park=이;Mill Park=가;Baek=이;Seoul Hanbit=이;Seoul Saebyeok=이;Leone=가;Gabriele=가;Zwolle=가;Stone=이;Rydale=이"
    )]
    public void FormsGoWithWhatStandsBesideThem(string language, string text, string expected)
    {
        Use(language);
        string[][] all = [.. expected.Split(';').Select(pair => pair.Split('='))];
        Assert.Equal(all.Select(pair => pair[1]), all.Select(pair => Translation.TemplateReplace(text, ("c", pair[0]))));
    }

    [Fact]
    public void WhatIsPutIntoALongKoreanTextStaysWholeToo()
    {
        Use("ko_KR");
        string text = Translation.GetText("msg-scout-next-opposition-b", ("day name", "일요일"), ("Stadium Name", "Mill Park"));
        Assert.Contains(" 일_요_일 Mill Park_에_서 ", text.Replace('\u2060', '_'));
    }

    [Fact]
    public void SpanishClubsWithAPluralNameHaveNoArticleInAnyText()
    {
        var files = Translation.Files;
        Translation.Files = language =>
            language == "es_ES"
                ? """{ "cancel": "El {Club Name 1} gana al {Club Name 2} en el campo del {Last Match Opponent Name} el {Date}" }"""
                : files(language);
        try
        {
            Use("es_ES");
            Assert.Equal("Toros de León gana al Rydale en el campo del Rydale el 5", Won("Toros de León", "Rydale"));
            Assert.Equal("El Rydale gana a Toros de León en el campo de Toros de León el 5", Won("Rydale", "Toros de León"));
        }
        finally
        {
            Translation.Files = files;
        }

        static string Won(string winner, string loser) =>
            Translation.GetText(
                "cancel",
                ("Club Name 1", winner),
                ("Club Name 2", loser),
                ("Last Match Opponent Name", loser),
                ("Date", "5")
            );
    }

    [Theory]
    [InlineData("pt-BR", "pt_PT")]
    [InlineData("ms-MY", "en_EN")]
    [InlineData("de-AT", "de_DE")]
    [InlineData("sv-SE", "en_EN")]
    public void TheFirstStartSpeaksAsTheMachineDoes(string machine, string language) =>
        Assert.Equal(
            language,
            Translation.GetJsonLanguageCodeFromSystemLanguage(SystemLanguages.Of(System.Globalization.CultureInfo.GetCultureInfo(machine)))
        );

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
