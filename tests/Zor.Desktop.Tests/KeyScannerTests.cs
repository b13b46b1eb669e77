using Zor.Tools;

namespace Zor.Desktop.Tests;

public class KeyScannerTests
{
    [Theory]
    [InlineData("Translation.GetText(\"cancel\")", "cancel")]
    [InlineData("GetText(\"string-cancel\")", "cancel")]
    [InlineData("GetText(last ? \"finish\" : \"next\")", "finish next")]
    [InlineData("GetText(foot switch { \"L\" => \"left\", _ => \"right\" })", "left right")]
    [InlineData("GetText(kind == \"cup\" ? \"a\" : \"b\")", "a b")]
    [InlineData("GetText(\"num\", (\"Number\", \"3\"))", "num")]
    [InlineData("GetText(key)", "")]
    [InlineData("GetText(\"inj-\" + name)", "inj-…")]
    [InlineData("GetText($\"inj-{name}\")", "inj-…")]
    [InlineData("[TextFamily(\"inj-\", \"hernia\", \"head\")] GetText(\"inj-\" + name)", "inj-hernia inj-head")]
    [InlineData("[TextFamily(\"day-\", \"08..11\", \"no\")]", "day-08 day-09 day-10 day-11 day-no")]
    [InlineData("(3, Key(\"tackle\"))", "tackle")]
    [InlineData("e.Key(\"Enter\")", "")]
    public void CodeAsksForKeys(string code, string keys) =>
        Assert.Equal(keys, string.Join(' ', KeyScanner.Scan("A.cs", code).Select(use => use.Key)));

    [Theory]
    [InlineData("GetText(\"bid\", (\"Club\", name), (\"Amount\", Money(3, \"x\")))", "bid: Club Amount")]
    [InlineData("GetText(\"bid\")", "")]
    [InlineData("GetText(\"bid\", names)", "")]
    [InlineData("GetText(key, (\"Club\", name))", "")]
    public void SentencesAreGivenNames(string code, string expected) =>
        Assert.Equal(
            expected,
            string.Join(' ', KeyScanner.Sentences("A.cs", code).Select(use => $"{use.Sentence.Key}: {string.Join(' ', use.Names)}"))
        );

    [Fact]
    public void LayoutsAskForKeysAndTheLineIsKnown() =>
        Assert.Equal([new UsedKey("cancel", "A.axaml", 2)], KeyScanner.Scan("A.axaml", "<Button>\n<TextBlock Text=\"{ui:T cancel}\"/>"));
}
