using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Operations;

namespace Orvel.CodeRules;

/// <summary>Nobody can wait for a method that awaits and answers nothing, and its error comes without an owner.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class AsyncVoidRule : DiagnosticAnalyzer
{
    private static readonly DiagnosticDescriptor AnswersNothing = new(
        "ORVEL002", "An async method answers no task", "Let it answer a Task: prefabs can call that too, and code ends it with .Forget(this)",
        "Errors", DiagnosticSeverity.Error, isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => ImmutableArray.Create(AnswersNothing);

    public override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.EnableConcurrentExecution();
        context.RegisterSymbolAction(static x => Check((IMethodSymbol)x.Symbol, x.ReportDiagnostic), SymbolKind.Method);
        context.RegisterOperationAction(static x => Check(((ILocalFunctionOperation)x.Operation).Symbol, x.ReportDiagnostic), OperationKind.LocalFunction);
        context.RegisterOperationAction(static x => Check(((IAnonymousFunctionOperation)x.Operation).Symbol, x.ReportDiagnostic), OperationKind.AnonymousFunction);
    }

    private static void Check(IMethodSymbol method, Action<Diagnostic> report)
    {
        if (method is { IsAsync: true, ReturnsVoid: true })
            report(Diagnostic.Create(AnswersNothing, method.Locations[0]));
    }
}
