using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Text;
using Zor.Analyzers;

namespace Zor.Tools.Tests;

/// <summary>A key without a text does not compile, wherever it stands.</summary>
public class TextKeyTests
{
    private const string English = """
        {
          "cancel": "Cancel",
          "bid": "{Club} offer {Amount}",
          "days": "{Number} {Number:day|days}",
          "inj-head": "Concussion",
          "day-08": "Eight",
          "day-09": "Nine"
        }
        """;

    private static readonly MetadataReference[] references =
    [
        .. ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!)
            .Split(Path.PathSeparator)
            .Select(file => MetadataReference.CreateFromFile(file)),
    ];

    [Theory]
    [InlineData("Translation.GetText(\"cancel\")", "")]
    [InlineData("Translation.GetText(\"cancle\")", "ZORTEXT1")]
    [InlineData("Translation.GetText(\"\")", "")]
    [InlineData("Translation.GetText(last ? \"cancel\" : \"finish\")", "ZORTEXT1")]
    [InlineData("Translation.GetText(name switch { \"L\" => \"cancel\", _ => \"right\" })", "ZORTEXT1")]
    [InlineData("new TextKey[] { \"cancel\", \"right\" }", "ZORTEXT1")]
    [InlineData("new Dictionary<int, TextKey> { [3] = \"right\" }", "ZORTEXT1")]
    [InlineData("((int, TextKey))(3, \"right\")", "ZORTEXT1")]
    [InlineData("Translation.GetText(name)", "ZORTEXT2")]
    [InlineData("Translation.GetText(TextKey.Unchecked(name))", "")]
    [InlineData("Translation.GetText(\"inj-\" + name)", "")]
    [InlineData("Translation.GetText($\"leg-{name}\")", "ZORTEXT3")]
    [InlineData("Translation.GetText(\"bid\", (\"Club\", name), (\"amount\", name))", "")]
    [InlineData("Translation.GetText(\"bid\", (\"Club\", name))", "ZORTEXT4")]
    [InlineData("Translation.GetText(\"days\", (\"Number\", name))", "")]
    public async Task TheCompilerKnowsWhatHasAText(string expression, string fault)
    {
        Assert.Equal(fault, await Faults($"[TextFamily(\"inj-\", \"head\")] object Ask(string name, bool last) => {expression};"));
    }

    [Theory]
    [InlineData("[TextFamily(\"day-\", \"08..09\")] int day;", "")]
    [InlineData("[TextFamily(\"day-\", \"08..10\")] int day;", "ZORTEXT1")]
    [InlineData("TextKey key = \"right\";", "ZORTEXT1")]
    [InlineData("void Each(string[] names) { foreach (TextKey name in names) { } }", "ZORTEXT2")]
    public async Task DeclarationsAreLookedAtToo(string member, string fault) => Assert.Equal(fault, await Faults(member));

    private static async Task<string> Faults(string member)
    {
        var program = CSharpCompilation.Create(
            "Asked",
            [CSharpSyntaxTree.ParseText($"using System.Collections.Generic; using Zor.Core; class Asked {{ {member} }}")],
            references,
            new(OutputKind.DynamicallyLinkedLibrary)
        );
        Assert.DoesNotContain(program.GetDiagnostics(), each => each.Severity == DiagnosticSeverity.Error);
        var found = await program
            .WithAnalyzers([new TextKeyAnalyzer()], new AnalyzerOptions([new EnglishFile()]))
            .GetAnalyzerDiagnosticsAsync();
        return string.Join(' ', found.Select(each => each.Id).Distinct());
    }

    private sealed class EnglishFile : AdditionalText
    {
        public override string Path => "en_EN.json";

        public override SourceText GetText(CancellationToken cancellationToken = default) => SourceText.From(English);
    }
}
