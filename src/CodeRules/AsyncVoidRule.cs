/*
 * Reports ORVEL002 for async methods, local functions and lambdas that return void. Watch leads
 * all three to the same Check, which looks only at the symbol.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Operations;

namespace Orvel.CodeRules;

/// <summary>Nobody can wait for a method that awaits and answers nothing, and its error comes without an owner.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class AsyncVoidRule() : CodeRule(
    "ORVEL002", "An async method answers no task", "Let it answer a Task: prefabs can call that too, and code ends it with .Forget(this)")
{
    protected override void Watch(AnalysisContext context)
    {
        context.RegisterSymbolAction(x => Check((IMethodSymbol)x.Symbol, x.ReportDiagnostic), SymbolKind.Method);
        // The symbol action above meets methods declared in a type; local functions and lambdas
        // live inside bodies and arrive as operations, so they need registrations of their own.
        context.RegisterOperationAction(x => Check(((ILocalFunctionOperation)x.Operation).Symbol, x.ReportDiagnostic), OperationKind.LocalFunction);
        context.RegisterOperationAction(x => Check(((IAnonymousFunctionOperation)x.Operation).Symbol, x.ReportDiagnostic), OperationKind.AnonymousFunction);
    }

    private void Check(IMethodSymbol method, Action<Diagnostic> report)
    {
        // A lambda is judged by its target: async () => … given to an Action returns void and is
        // reported, given to a Func<Task> it passes.
        if (method is { IsAsync: true, ReturnsVoid: true })
            report(Diagnostic.Create(Broken, method.Locations[0]));
    }
}
