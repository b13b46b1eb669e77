using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Operations;

namespace Zor.Analyzers;

/// <summary>Reports strings that become a TextKey but have no English text, and texts whose placeholders are not filled.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class TextKeyAnalyzer : DiagnosticAnalyzer
{
    private static readonly DiagnosticDescriptor Missing = Rule("ZORTEXT1", "the text key \"{0}\" is missing in en_EN.json"),
        Unknown = Rule(
            "ZORTEXT2",
            "nobody can tell which text this is: give what holds the key the type TextKey, or read it with TextKey.Unchecked where it comes from a save or from data"
        ),
        Undeclared = Rule("ZORTEXT3", "keys that begin with \"{0}\" are put together here: declare them in this file with [TextFamily]"),
        Gap = Rule("ZORTEXT4", "the text of \"{0}\" has a gap for \"{1}\" that is not filled here");

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics { get; } = [Missing, Unknown, Undeclared, Gap];

    public override void Initialize(AnalysisContext context)
    {
        context.EnableConcurrentExecution();
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.RegisterCompilationStartAction(start =>
        {
            if (
                start.Compilation.GetTypeByMetadataName("Zor.Core.TextKey") is not { } key
                || start.Options.AdditionalFiles.FirstOrDefault(file => Path.GetFileName(file.Path) == "en_EN.json") is not { } file
                || file.GetText(start.CancellationToken) is not { } english
            )
                return;
            var texts = new EnglishTexts(english.ToString());
            start.RegisterOperationAction(
                each =>
                {
                    var conversion = (IConversionOperation)each.Operation;
                    if (
                        SymbolEqualityComparer.Default.Equals(conversion.OperatorMethod?.ContainingType, key)
                        // Code may ask of any string whether it is a text's key.
                        && conversion.Parent is not IArgumentOperation { Parent: IInvocationOperation { TargetMethod.Name: "Has" } }
                    )
                        Check(conversion.Operand, texts, each.ReportDiagnostic);
                    else
                        CheckParts(conversion.Type, conversion.Operand, key, texts, each.ReportDiagnostic);
                },
                OperationKind.Conversion
            );
            start.RegisterOperationAction(
                each =>
                {
                    var apart = (IDeconstructionAssignmentOperation)each.Operation;
                    CheckParts(apart.Target.Type, apart.Value, key, texts, each.ReportDiagnostic);
                },
                OperationKind.DeconstructionAssignment
            );
            start.RegisterOperationAction(
                each =>
                {
                    // The elements of a loop are converted to keys without an operation of their own, so they are checked here.
                    if (
                        each.Operation.Syntax is CommonForEachStatementSyntax loop
                        && each.Operation.SemanticModel.GetForEachStatementInfo(loop).ElementConversion.MethodSymbol is { } operatorMethod
                        && SymbolEqualityComparer.Default.Equals(operatorMethod.ContainingType, key)
                    )
                        each.ReportDiagnostic(Diagnostic.Create(Unknown, loop.Expression.GetLocation()));
                },
                OperationKind.Loop
            );
            start.RegisterOperationAction(each => CheckGaps((IInvocationOperation)each.Operation, texts, each), OperationKind.Invocation);
            start.RegisterOperationAction(each => CheckFamily((IAttributeOperation)each.Operation, texts, each), OperationKind.Attribute);
        });
    }

    private static void Check(IOperation asked, EnglishTexts texts, Action<Diagnostic> report)
    {
        foreach (var choice in Choices(asked))
        {
            if (choice.ConstantValue is { HasValue: true, Value: var value })
            {
                if (value is string { Length: > 0 } name && !texts.Has(name))
                    report(Diagnostic.Create(Missing, choice.Syntax.GetLocation(), name));
            }
            else if (Beginning(choice) is not { } beginning)
                report(Diagnostic.Create(Unknown, choice.Syntax.GetLocation()));
            else if (!Families(choice.Syntax.SyntaxTree.GetRoot()).Contains(beginning))
                report(Diagnostic.Create(Undeclared, choice.Syntax.GetLocation(), beginning));
        }
    }

    /// <summary>Checks strings that become keys inside a tuple, since the tuple is converted as a whole.</summary>
    private static void CheckParts(ITypeSymbol? target, IOperation value, ISymbol key, EnglishTexts texts, Action<Diagnostic> report)
    {
        if (
            target is not INamedTypeSymbol { IsTupleType: true, TupleElements: var wanted }
            || value.Type is not INamedTypeSymbol { IsTupleType: true, TupleElements: var given }
        )
            return;
        for (int i = 0; i < wanted.Length && i < given.Length; i++)
        {
            if (!SymbolEqualityComparer.Default.Equals(wanted[i].Type, key) || given[i].Type.SpecialType != SpecialType.System_String)
                continue;
            foreach (var choice in Choices(value))
                Check(choice is ITupleOperation tuple ? tuple.Elements[i] : choice, texts, report);
        }
    }

    /// <summary>All values that an expression can have: both sides of a condition, each arm of a switch.</summary>
    private static IEnumerable<IOperation> Choices(IOperation operation) =>
        operation switch
        {
            { ConstantValue.HasValue: true } => [operation],
            IConditionalOperation { WhenFalse: { } no } either => Choices(either.WhenTrue).Concat(Choices(no)),
            ISwitchExpressionOperation many => many.Arms.SelectMany(arm => Choices(arm.Value)),
            ICoalesceOperation first => Choices(first.Value).Concat(Choices(first.WhenNull)),
            IConversionOperation { OperatorMethod: null } same => Choices(same.Operand),
            IThrowOperation => [],
            _ => [operation],
        };

    /// <summary>The fixed start of a key that is put together: "inj-" in "inj-" + name and in $"inj-{name}".</summary>
    private static string? Beginning(IOperation operation) =>
        operation switch
        {
            { ConstantValue: { HasValue: true, Value: string fixedPart } } => fixedPart,
            IBinaryOperation { OperatorKind: BinaryOperatorKind.Add } sum => Beginning(sum.LeftOperand),
            IInterpolatedStringOperation text => text.Parts[0] is IInterpolatedStringTextOperation first ? Beginning(first.Text) : "",
            _ => null,
        };

    private static HashSet<string> Families(SyntaxNode file) =>
        [
            .. from attribute in file.DescendantNodes().OfType<AttributeSyntax>()
            where attribute.Name.ToString() == "TextFamily"
            select attribute.ArgumentList?.Arguments.FirstOrDefault()?.Expression is LiteralExpressionSyntax start
                ? start.Token.ValueText
                : "",
        ];

    private static void CheckFamily(IAttributeOperation attribute, EnglishTexts texts, OperationAnalysisContext context)
    {
        if (
            attribute.Operation is not IObjectCreationOperation { Type.Name: "TextFamilyAttribute" } family
            || family.Arguments[0].Value.ConstantValue.Value is not string start
        )
            return;
        foreach (var end in family.Arguments[1].Value.Descendants().Where(each => each.ConstantValue.Value is string))
        foreach (string name in EnglishTexts.Numbers((string)end.ConstantValue.Value!).Select(number => start + number))
        {
            if (!texts.Has(name))
                context.ReportDiagnostic(Diagnostic.Create(Missing, end.Syntax.GetLocation(), name));
        }
    }

    private static void CheckGaps(IInvocationOperation call, EnglishTexts texts, OperationAnalysisContext context)
    {
        if (
            call is not { TargetMethod: { Name: "GetText", ContainingType.Name: "Translation" }, Arguments.Length: 2 }
            || call.Arguments[0].Value is not IConversionOperation key
            || call.Syntax is not InvocationExpressionSyntax { ArgumentList.Arguments: { Count: > 1 } arguments }
        )
            return;
        var names = new HashSet<string>(StringComparer.OrdinalIgnoreCase);
        foreach (var argument in arguments.Skip(1))
        {
            // Placeholders whose names are not constant may fill any gap.
            if (
                argument.Expression is not TupleExpressionSyntax filled
                || filled.Arguments[0].Expression is not LiteralExpressionSyntax name
            )
                return;
            names.Add(name.Token.ValueText);
        }
        foreach (var choice in Choices(key.Operand).Where(choice => choice.ConstantValue.Value is string))
        foreach (string gap in texts.Gaps((string)choice.ConstantValue.Value!).Where(gap => !names.Contains(gap)))
            context.ReportDiagnostic(Diagnostic.Create(Gap, choice.Syntax.GetLocation(), choice.ConstantValue.Value, gap));
    }

    private static DiagnosticDescriptor Rule(string id, string message) =>
        new(id, "Texts", message, "Texts", DiagnosticSeverity.Error, isEnabledByDefault: true);
}
