namespace Zor.Tools.Tests;

public class LanguageCheckTests
{
    private static readonly Dictionary<string, string> English = new()
    {
        ["match"] = "{Number} {Number:match|matches}",
        ["joined"] = "<b>{Player Name}</b> has joined\n{Club}",
        ["goals"] = "Goals",
        ["slogan"] = "The game of games",
        ["host"] = "Matches in {Country:the} {Country}",
        ["tour"] = "{Nationality} tour",
        ["free-kick"] = "Free kicks",
        ["good-kick"] = "Scored from a free kick",
    };

    // Each text as the only one of its language, with the faults found in it, if any.
    [Theory]
    [InlineData("pl_PL", "match", "{Number} {number:mecz|mecze|meczów}", "")]
    [InlineData("pl_PL", "match", "{Number} {Number:mecz|mecze}", "needs 3 forms")]
    [InlineData("pl_PL", "match", "{Number:mecz|mecze|mеczów}", "another script: е (U+0435)")]
    [InlineData("ja_JP", "match", "{Number}試合", "")]
    [InlineData("ko_KR", "joined", "<b>{Player Name}</b>{Player Name:이|가}\n{Club}에 입단했습니다", "")]
    [InlineData("ko_KR", "joined", "<b>{Player Name}</b>\n{Club}가", "has no form for the name")]
    [InlineData("it_IT", "joined", "<b>{Player Name}</b> firma con\n{Club:il} {Club}", "")]
    [InlineData("it_IT", "joined", "<b>{Player Name}</b>\nè di {Club}", "has no form for the name in \"di {Club}\"")]
    [InlineData("it_IT", "joined", "<b>{Player Name}</b>\nè {Club:of} {Club}", "needs 2 forms")]
    [InlineData("pt_BR", "joined", "<b>{Player Name}</b>\nchega ao {Club}", "has no form for the name")]
    [InlineData("ru_RU", "joined", "{Player Name} теперь в\n{Club}", "other markup")]
    [InlineData("ru_RU", "joined", "<b>{Player Name}</b>\n{Klub}", "lacks the gap {club}; has a gap that nothing fills: {klub}")]
    [InlineData("ru_RU", "goals", "Гoлы", "mixes Latin letters")]
    [InlineData("de_DE", "goals", "Tore ", "a blank at an end")]
    [InlineData("de_DE", "goals", "Geschossene Tore", "is 16 letters long and has room for 10")]
    [InlineData("de_DE", "slogan", "The game of games", "reads as in English")]
    [InlineData("de_DE", "host", "Spiele {Country:in} {Country}", "")]
    [InlineData("de_DE", "host", "Spiele in {Country}", "has no form for the name in \"in {Country}\"")]
    [InlineData("es_ES", "host", "Partidos y {Country}", "has no form for the name")]
    [InlineData("en_EN", "slogan", "Everybody's game", "has ' in place of ’")]
    [InlineData("de_DE", "slogan", "Das „Spiel” der Spiele", "has ” among the marks")]
    [InlineData("ar_EG", "goals", "ﺃﻫﺪﺍﻑ", "another script")]
    [InlineData("de_DE", "gaols", "Tore", "is no key")]
    public void FaultsOfATextAreNamed(string language, string key, string text, string faults)
    {
        var found = new LanguageCheck(language, English, new Dictionary<string, TextNote>())
            .Find(new Dictionary<string, string> { [key] = text })
            .Where(finding => finding.Key == key)
            .ToList();
        Assert.All(found.Zip(faults.Split("; ")), pair => Assert.Contains(pair.Second, pair.First.Fault));
        Assert.Equal(faults == "" ? 0 : faults.Split("; ").Length, found.Count);
    }

    // The text, and the language's words for free kicks.
    [Theory]
    [InlineData("de_DE", "Freistöße", "Tor nach Freistoss", false)]
    [InlineData("de_DE", "Freistöße", "Tor nach Strafstoß", true)]
    [InlineData("pl_PL", "Rzuty wolne", "Gol z rzutu wolnego!", false)]
    [InlineData("pl_PL", "Rzuty wolne|Stały fragment", "Gol ze stałego fragmentu!", false)]
    [InlineData("ar_EG", "ركلات حرة", "سجل من ركلة حرة", false)]
    public void ATermHasTheSameWordsEverywhere(string language, string words, string text, bool isOther)
    {
        var found = new LanguageCheck(
            language,
            English,
            new Dictionary<string, TextNote>(),
            [GlossaryTerm.Of("free kick", "free-kick", English)],
            words.Contains('|') ? new Dictionary<string, string> { ["free kick"] = words } : null
        ).Find(new Dictionary<string, string> { ["free-kick"] = words.Split('|')[0], ["good-kick"] = text });
        Assert.Equal(isOther, found.Any(finding => finding.Key == "good-kick" && finding.Fault.StartsWith("has another word")));
    }

    [Theory]
    [InlineData("{Country}: Tournee", "")]
    [InlineData("{Nationality} Tournee", "")]
    [InlineData("Tournee", "lacks the gap {nationality}")]
    public void ATextCanUseAnotherGapThatIsFilled(string text, string fault)
    {
        var notes = new Dictionary<string, TextNote> { ["tour"] = new(Length: 40, Gaps: ["Country"]) };
        var found = new LanguageCheck("de_DE", English, notes).Find(new Dictionary<string, string> { ["tour"] = text });
        Assert.Equal(fault, string.Join("; ", found.Where(finding => finding.Key == "tour").Select(finding => finding.Fault)));
    }

    [Fact]
    public void WhatIsMissingIsNamedWithItsFileAndStopsNothing()
    {
        string folder = Directory.CreateTempSubdirectory("zor24-texts-").FullName;
        try
        {
            File.WriteAllText(Path.Combine(folder, "en_EN.json"), """{ "goals": "Goals", "slogan": "The game of games" }""");
            File.WriteAllText(Path.Combine(folder, "ms_MY.json"), """{ "goals": "Jaringan" }""");
            File.WriteAllText(Path.Combine(folder, "de_DE.json"), """{ "goals": "Tore" }""");
            File.WriteAllText(Path.Combine(folder, "notes.json"), """{ "goals": { "length": 5 } }""");
            var told = new StringWriter();
            Assert.Equal(0, LanguageReport.Write(folder, whole: null, told));
            Assert.Equal(
                $"{Path.Combine(folder, "en_EN.json")}(1): warning ZORLANG: \"slogan\" is missing and shows in English (de_DE, ms_MY)",
                told.ToString().Trim()
            );
            LanguageReport.Write(folder, "ms_MY", told);
            Assert.Contains("\"goals\" is 8 letters long and has room for 5", told.ToString());
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }
}
