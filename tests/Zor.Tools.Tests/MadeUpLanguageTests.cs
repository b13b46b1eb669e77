namespace Zor.Tools.Tests;

public class MadeUpLanguageTests
{
    // Placeholders and tags, which the game looks for, must still be in the text.
    [Theory]
    [InlineData(
        "longer",
        "<b>{Player Name}</b> has {Number} {Number:goal|goals}.\nGK",
        "<b>{Player Name}</b> hǎsl {Number} {Number:gǒǎllǒ|gǒǎlslǒ}.\nGKl"
    )]
    [InlineData("japanese", "The match in {City}", "練いリ練手る {City}")]
    [InlineData("thai", "My club", "มย\u200Bคลอุบ")]
    [InlineData("longer", "https://", "https://")]
    public void OnlyWordsAreMadeUp(string language, string english, string expected) =>
        Assert.Equal(expected, MadeUpLanguage.Find(language)!.Write(english));

    [Fact]
    public void EveryLanguageHasALetterForEachEnglishOneAndPassesTheCheckOfTexts()
    {
        var english = new Dictionary<string, string> { ["all"] = "{Name} The quick brown fox jumps over the lazy dog" };
        Assert.All(
            MadeUpLanguage.All,
            language =>
            {
                string text = language.Write(english["all"]);
                Assert.True(language.Wrote(text));
                Assert.False(language.Wrote("Łukasz Håkon-Ruíz Đorđević"));
                Assert.DoesNotContain(
                    new LanguageCheck(language.Code, english, new Dictionary<string, TextNote>()).Find(
                        new Dictionary<string, string> { ["all"] = text }
                    ),
                    finding => finding.IsError
                );
            }
        );
    }
}
