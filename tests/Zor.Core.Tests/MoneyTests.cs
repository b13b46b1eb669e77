namespace Zor.Core.Tests;

[Collection(ProcessWide.Name)]
public class MoneyTests : IDisposable
{
    public MoneyTests()
    {
        ProcessWide.Speak("en_EN");
        Settings.DeleteKey(Constants.PREFS_CURRENCY);
        AppState.CurrencySymbol = "£";
    }

    public void Dispose()
    {
        ProcessWide.Speak("en_EN");
        Settings.DeleteKey(Constants.PREFS_CURRENCY);
        AppState.CurrencySymbol = "£";
    }

    [Theory]
    [InlineData(0, "£0")]
    [InlineData(999.5, "£999.5")]
    [InlineData(1_250, "£1.2K")]
    [InlineData(1_350, "£1.4K")]
    [InlineData(9_960, "£10K")]
    [InlineData(12_250, "£12K")]
    [InlineData(12_750, "£13K")]
    [InlineData(99_800, "£100K")]
    [InlineData(125_000, "£120K")]
    [InlineData(499_999, "£500K")]
    [InlineData(525_000, "£500K")]
    [InlineData(975_000, "£1M")]
    [InlineData(1_125_000, "£1M")]
    [InlineData(1_375_000, "£1.5M")]
    [InlineData(12_345_678, "£12.5M")]
    [InlineData(999_800_000, "£1bn")]
    [InlineData(1_234_567_890, "£1.23bn")]
    [InlineData(-2_500, "- £2.5K")]
    public void ShortTextsRoundInGrowingSteps(double amount, string expected) =>
        Assert.Equal(expected, MonetaryHelpers.GetValueText(amount, false));

    [Theory]
    [InlineData(123_456, "£123K")]
    [InlineData(567_890, "£567K")]
    [InlineData(600_000, "£600K")]
    [InlineData(999_999, "£999K")]
    [InlineData(12_345, "£12.5K")]
    [InlineData(1_234_567, "£1.23M")]
    [InlineData(7.5, "£7.5")]
    [InlineData(-150_900, "- £150K")]
    public void PreciseTextsCutWholeThousands(double amount, string expected) =>
        Assert.Equal(expected, MonetaryHelpers.GetValueTextPrecise(amount, false));

    [Theory]
    [InlineData("de_DE", 12_345_678, "£12,5M", "£12.345.678")]
    [InlineData("ar_EG", 12_000_000, "\u200E£12M\u200F", null)]
    [InlineData("th_TH", 12_345_678, "£12.5M", "£12,345,678")]
    public void AmountsFollowTheLanguageOfTheGame(string language, double amount, string shortText, string? longText)
    {
        string million = Translation.GetText("million");
        ProcessWide.Speak(language);
        Assert.Equal(shortText.Replace("M", million), MonetaryHelpers.GetValueText(amount, false));
        if (longText != null)
            Assert.Equal(longText, MonetaryHelpers.GetLongValueText(amount, false));
    }

    // Non-breaking spaces are written as plain ones here.
    [Theory]
    [InlineData("de_DE", "9,32 Mio. £", "−61 Tsd. £", "−1.500 £")]
    [InlineData("it_IT", "9,32 mln £", "−61mila £", "−1.500 £")]
    [InlineData("fr_FR", "9,32 M£", "−61 k£", "−1 500 £")]
    [InlineData("pt_BR", "£ 9,32 mi", "−£ 61 mil", "−£ 1.500")]
    [InlineData("ja_JP", "932万ポンド", "−6.1万ポンド", "−1,500ポンド")]
    [InlineData("ko_KR", "932만 파운드", "−6.1만 파운드", "−1,500 파운드")]
    public void MoneyIsWrittenAsInTheCountrysPress(string language, string millions, string thousands, string whole)
    {
        Settings.SetString(Constants.PREF_LANG, language);
        Translation.LoadTranslationFromFile();
        try
        {
            Assert.Equal(
                [millions, thousands, whole],
                new[]
                {
                    MonetaryHelpers.GetValueTextPrecise(9_320_000, false),
                    MonetaryHelpers.GetValueTextPrecise(-61_000, false),
                    MonetaryHelpers.GetLongValueText(-1500, false),
                }.Select(Plain)
            );
            string letter = $"1997: {MonetaryHelpers.GetValueText(5_000_000, false)}";
            AppState.CurrencySymbol = "€";
            Assert.Equal($"1997: {MonetaryHelpers.GetValueText(5_000_000, false)}", MonetaryHelpers.InChosenCurrency(letter));
        }
        finally
        {
            Settings.SetString(Constants.PREF_LANG, Translation.DefaultLanguage);
            Translation.LoadTranslationFromFile();
        }

        static string Plain(string text) => text.Replace('\u00A0', ' ').Replace('\u202F', ' ');
    }

    [Fact]
    public void LongTextsKeepTheSignBehindTheSymbol() =>
        Assert.Equal(
            ("£1,234,568", "£-1,500"),
            (MonetaryHelpers.GetLongValueText(1234567.8, false), MonetaryHelpers.GetLongValueText(-1500, false))
        );

    [Theory]
    [InlineData(-7, -10)]
    [InlineData(245, 240)]
    [InlineData(255, 250)]
    [InlineData(7_777, 7_800)]
    [InlineData(123_456, 125_000)]
    [InlineData(4_999_000, 5_000_000)]
    [InlineData(12_345_678, 12_500_000)]
    [InlineData(60_000_000, 60_000_000)]
    [InlineData(1e12, int.MaxValue)]
    public void GeneratedAmountsBecomeBelievable(double amount, int expected) =>
        Assert.Equal(expected, MonetaryHelpers.RoundMonetaryValue(amount));

    [Fact]
    public void SteppersStepBackFromWhereTheyCame()
    {
        Assert.Equal(52, MonetaryHelpers.IncrementMonetaryValue(49, true));
        Assert.Equal(150, MonetaryHelpers.IncrementMonetaryValue(130, true));
        Assert.Equal(100, MonetaryHelpers.DecrementMonetaryValue(130, true));
        Assert.Equal(95_000, MonetaryHelpers.DecrementMonetaryValue(100_000, false));
        Assert.Equal(100_000, MonetaryHelpers.DecrementMonetaryValue(MonetaryHelpers.IncrementMonetaryValue(100_000, false), false));
        Assert.Equal(-1, MonetaryHelpers.DecrementMonetaryValue(1, false));
    }

    [Theory]
    [InlineData("GB", "£", 1)]
    [InlineData("DE", "€", 2)]
    [InlineData("US", "$", 3)]
    [InlineData("", "$", 3)]
    public void AFirstStartPaysAsItsCountryDoes(string country, string symbol, int code)
    {
        MonetaryHelpers.SetCurrency(country);
        MonetaryHelpers.SetCurrency(country == "GB" ? "DE" : "GB");
        Assert.Equal((symbol, code), (AppState.CurrencySymbol, Settings.GetInt(Constants.PREFS_CURRENCY)));
        // Amounts in old messages change their currency too.
        Assert.Equal($"{symbol}5M or {symbol}6M", MonetaryHelpers.InChosenCurrency("£5M or €6M"));
    }

    [Theory]
    [InlineData(2, "€", true)]
    [InlineData(7, "£", false)]
    [InlineData(65_538, "£", false)]
    public void AStoredCurrencyIsTakenUpAgainWhileTheGameHasIt(int code, string symbol, bool isKept)
    {
        Settings.SetInt(Constants.PREFS_CURRENCY, code);
        MonetaryHelpers.UseStoredCurrency();
        Assert.Equal((symbol, isKept), (AppState.CurrencySymbol, Settings.HasKey(Constants.PREFS_CURRENCY)));
    }

    [Fact]
    public void AnUnknownCurrencyChangesNothing()
    {
        Assert.Throws<KeyNotFoundException>(() => MonetaryHelpers.SetCurrency(9));
        Assert.Equal(("£", false), (AppState.CurrencySymbol, Settings.HasKey(Constants.PREFS_CURRENCY)));
    }

    [Theory]
    [InlineData(12.5, 5, 10, 15)]
    [InlineData(17.5, 5, 20, 20)]
    [InlineData(7.4, 5, 5, 10)]
    [InlineData(-12.5, 5, -10, -10)]
    [InlineData(10, 5, 10, 10)]
    public void AmountsRoundToSteps(double amount, int step, double nearest, double up) =>
        Assert.Equal((nearest, up), (amount.Round(step), amount.Ceiling(step)));
}
