using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Operations;

namespace Orvel.CodeRules;

/// <summary>A task that nobody keeps takes its error with it, whether it is called bare or given to "_".</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class DroppedTaskRule() : TaskRule(
    "ORVEL001", "A task is dropped", "An error of this task would vanish: await it, or end it with .Forget(this)")
{
    protected override void Watch(AnalysisContext context) => context.RegisterOperationAction(Check, OperationKind.ExpressionStatement);

    private void Check(OperationAnalysisContext context)
    {
        var called = ((IExpressionStatementOperation)context.Operation).Operation;
        if (called is ISimpleAssignmentOperation { Target: IDiscardOperation } given)
            called = given.Value;
        else if (called is IAssignmentOperation or IAwaitOperation)
            return;
        if (IsTask(called.Type))
            context.ReportDiagnostic(Diagnostic.Create(Broken, called.Syntax.GetLocation()));
    }

    private static bool IsTask(ITypeSymbol? type) =>
        type is { Name: "Task" or "ValueTask" } && type.ContainingNamespace.ToDisplayString() == "System.Threading.Tasks";
}
