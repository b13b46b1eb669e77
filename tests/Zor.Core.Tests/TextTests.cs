namespace Zor.Core.Tests;

[Collection(ProcessWide.Name)]
public class TextTests
{
    [Fact]
    public void WhatTheRulesWriteHasAnEnglishText()
    {
        var names = Enumerable
            .Range(0, 7)
            .SelectMany(day => new[] { TimeDateHelpers.GetLongDayName((DayOfWeek)day), TimeDateHelpers.GetShortDayNameByDay(day) })
            .Concat(
                Enumerable
                    .Range(1, 12)
                    .SelectMany(month => new[] { TimeDateHelpers.GetShortMonthName(month), TimeDateHelpers.GetFullMonthName(month) })
            )
            .Concat(Enumerable.Range(0, 3).Select(Helpers.GetPreferredFootString))
            .Concat(
                new[] { "million", "thousand", "abbr-undisclosed", "pos-GK", "pos-D", "pos-M", "pos-F" }.Select(key =>
                    Translation.GetText(key)
                )
            );
        Assert.All(names, name => Assert.True(name.Length > 0 && !name.Contains('#'), name));
    }

    [Theory]
    [InlineData("")]
    [InlineData("Überraschung in Łódź ⚽")]
    public void TextsSurviveCompression(string text)
    {
        string packed = Helpers.CompressString(text);
        Assert.Equal(text, Helpers.DecompressString(packed));
        Assert.Equal(System.Text.Encoding.UTF8.GetByteCount(text), BitConverter.ToInt32(Convert.FromBase64String(packed)));
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(4)]
    [InlineData(6)]
    [InlineData(64 * 1024 * 1024 + 1)]
    public void ACompressedTextMayNotLieAboutItsLength(int length)
    {
        byte[] packed = Convert.FromBase64String(Helpers.CompressString("Hello"));
        BitConverter.GetBytes(length).CopyTo(packed, 0);
        Assert.Throws<InvalidDataException>(() => Helpers.DecompressString(Convert.ToBase64String(packed)));
    }

    [Theory]
    [InlineData("1st 2nd 3rd 4th 11th 12th 13th 21st 111th 112th 0th -1th")]
    public void OrdinalsEndAsEnglishDoes(string expected) =>
        Assert.Equal(
            expected,
            string.Join(' ', new[] { 1, 2, 3, 4, 11, 12, 13, 21, 111, 112, 0, -1 }.Select(number => Helpers.GetOrdinalString(number, true)))
        );

    [Fact]
    public void LanguagesHaveALocale()
    {
        AppState.CustomerLang = "pt_BR";
        Assert.Equal("pt-BR", Helpers.GetLocale());
        AppState.CustomerLang = "en_EN";
        Assert.Equal("en-GB", Helpers.GetLocale());
    }

    [Theory]
    [InlineData("el_GR", "Greek")]
    [InlineData("en_EN", "English")]
    [InlineData("pt_BR", "English")]
    public void LanguagesHaveEnglishNames(string code, string name) => Assert.Equal(name, Helpers.GetLanguageNameFromLocale(code));

    [Theory]
    [InlineData(547, "18 mo.", "18 months")]
    [InlineData(548, "2 yr.", "2 years")]
    [InlineData(913, "3 yr.", "3 years")]
    [InlineData(30, "1 mo.", "1 month")]
    [InlineData(29, "1 mo.", "4 weeks")]
    [InlineData(10, "0 mo.", "10 days")]
    [InlineData(-1, "0 mo.", "0 days")]
    public void TimeLeftIsInMonthsBelowTwoYears(int days, string expected, string inWords)
    {
        var (today, end) = (new DateTime(2024, 1, 1), new DateTime(2024, 1, 1).AddDays(days));
        Assert.Equal((expected, inWords), (Helpers.GetTimeRemaining(today, end), Helpers.GetTimeRemainingInWords(today, end)));
    }

    [Theory]
    [InlineData("O’Neill 7", true)]
    [InlineData("علي رضا", true)]
    [InlineData("می\u200Cخواهم", true)]
    [InlineData("Wanderers\u202E", false)]
    [InlineData("A\u2067b", false)]
    [InlineData("\u200B", false)]
    [InlineData("\u3164\u3164\u3164", false)]
    [InlineData("  ", false)]
    [InlineData("a\nb", false)]
    public void NamesAreSeenAndTurnNothingRound(string name, bool valid) => Assert.Equal(valid, Helpers.IsReadableName(name));

    [Theory]
    [InlineData("  London  Rovers ", "London Rovers")]
    [InlineData("高橋\u3000薫", "高橋 薫")]
    [InlineData("Sa\u0301nchez", "Sánchez")]
    [InlineData("\u200Fعلي\u200E رضا\u202C", "علي رضا")]
    public void NamesAreKeptTidy(string typed, string kept) => Assert.Equal(kept, Helpers.TidyName(typed));

    [Fact]
    public void ANameThatWasCutInTheMiddleOfACharacterIsNoError() => Assert.Equal("Rovers \uFFFD", Helpers.TidyName("Rovers \uD83D"));

    [Theory]
    [InlineData("Old Names", true)]
    [InlineData("console", true)]
    [InlineData("Nullarbor 24.1", true)]
    [InlineData("..", false)]
    [InlineData("name.", false)]
    [InlineData("name ", false)]
    [InlineData("NUL", false)]
    [InlineData("con.json", false)]
    [InlineData("Com1", false)]
    [InlineData("a/b", false)]
    public void NamesOfFilesAreGoodOnEverySystem(string name, bool plain) => Assert.Equal(plain, DataFolder.IsPlainName(name));

    [Theory]
    [InlineData("Ann #7 *", true)]
    [InlineData("Bob \u26BD", false)]
    [InlineData("\U0001F1E9\U0001F1EA", false)]
    [InlineData("\u00A9", false)]
    [InlineData("\u2122", false)]
    [InlineData("7\uFE0F\u20E3", false)]
    [InlineData("\U0001F9D1\u200D\U0001F3A4", false)]
    [InlineData("Ñandú 日本 \U00020000", true)]
    public void NamesTakeNoEmoji(string name, bool valid) => Assert.Equal(valid, Helpers.StringInputIsValid(name));

    [Fact]
    public void TypedEmojiVanish()
    {
        Assert.Equal("a#\uD83D", string.Concat("a?#\u00A9\u26BD\uD83D".Select(c => c.CheckForEmoji())).Replace("\0", ""));
        Assert.Equal(169 + 1, Enumerable.Range(1, char.MaxValue).Count(code => ((char)code).CheckForEmoji() == '\0'));
    }

    [Theory]
    [InlineData("İzlanda", "izl")]
    [InlineData("Κύπρος", "ΚΥΠΡΟΣ")]
    [InlineData("Côte d’Ivoire", "cote d'i")]
    [InlineData("Weiß", "WEISS")]
    [InlineData("El-Sayed", "el sa")]
    [InlineData("السعودية", "السعوديه")]
    [InlineData("เว้น\u200Bวรรค", "เว้นวรรค")]
    [InlineData("London Rovers", "\u200EＬｏｎｄｏｎ\u3000Ｒｏ")]
    public void SearchesFindANameHoweverItIsTyped(string name, string typed) =>
        Assert.Contains(Helpers.ForSearch(typed), Helpers.ForSearch(name), StringComparison.Ordinal);

    [Fact]
    public void SmallTextRulesHold()
    {
        Assert.Equal("e ß o Lodz Sorensen Yildiz", Helpers.RemoveDiacritics("é ß ö Łódź Sørensen Yıldız"));
        Assert.Equal("Durdevic Gudmundsson Thor Kjaer", Helpers.RemoveDiacritics("Đurđević Guðmundsson Þór Kjær"));
        Assert.Equal("x y {c}", Helpers.TemplateReplace("{a} {b} {c}", new() { ["a"] = "x", ["b"] = "y" }));
        Assert.Equal(
            "[ 0: [ 0: 1, 1: 2 ], 1: [ 0: 3, 1: 4 ] ]",
            Helpers.ObjectStringify(
                new[,]
                {
                    { 1, 2 },
                    { 3, 4 },
                }
            )
        );
        Assert.Equal("[  ]", Helpers.ObjectStringify([]));
        Assert.Equal("Al Bo", Helpers.GetLinkText("Al Bo", Helpers.LinkTextType.Player, "7"));
        Assert.Equal("Final", "final".FirstLetterToUpperCaseOrConvertNullToEmptyString());
        Assert.Equal("", default(string).FirstLetterToUpperCaseOrConvertNullToEmptyString());
    }

    [Fact]
    public void BuildersNestAndWaitUnderTheirKeys()
    {
        StringBuilderHelper.StartBuilder("x");
        StringBuilderHelper.StartBuilder("y");
        Assert.Equal("y", StringBuilderHelper.FinishBuilder());
        StringBuilderHelper.AppendToBuilder("z");
        Assert.Equal("xz", StringBuilderHelper.FinishBuilder());
        Assert.Equal("abc", StringBuilderHelper.MultiArgumentBuilder("a", "b", "c"));

        StringBuilderHelper.StartMultiFrameBuilder("k", "old");
        StringBuilderHelper.StartMultiFrameBuilder("k", "a");
        StringBuilderHelper.AppendMultiFrameBuilder("k", "bc");
        StringBuilderHelper.ReplaceMultiFrameBuilder("k", "b", "B");
        Assert.Equal("aBc", StringBuilderHelper.FinishMultiFrameBuilder("k"));
        Assert.Equal("", StringBuilderHelper.FinishMultiFrameBuilder("k"));

        var log = new LogWatch();
        StringBuilderHelper.AppendToBuilder("lost");
        Assert.Equal("", StringBuilderHelper.FinishBuilder());
        Assert.Equal(2, log.End().Count);
    }
}
