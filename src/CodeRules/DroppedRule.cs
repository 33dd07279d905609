/*
 * Examines statements that consist of one expression and reports those whose value is thrown away
 * although the derived rule's MustBeTaken claims its type.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Operations;

namespace Orvel.CodeRules;

/// <summary>Somebody must take what a method answers: it is neither called bare nor given to "_".</summary>
public abstract class DroppedRule(string id, string fault, string advice) : CodeRule(id, fault, advice)
{
    protected override void Watch(AnalysisContext context) => context.RegisterOperationAction(Check, OperationKind.ExpressionStatement);

    protected abstract bool MustBeTaken(ITypeSymbol answer);

    private void Check(OperationAnalysisContext context)
    {
        var called = ((IExpressionStatementOperation)context.Operation).Operation;
        // The discard must be tested first, as it is an assignment too: "_ = Run()" is judged as
        // Run(), while "task = Run()" and "await Run()" leave here.
        if (called is ISimpleAssignmentOperation { Target: IDiscardOperation } given)
            called = given.Value;
        else if (called is IAssignmentOperation or IAwaitOperation)
            return;
        if (called.Type is { } answer && MustBeTaken(answer))
            context.ReportDiagnostic(Diagnostic.Create(Broken, called.Syntax.GetLocation()));
    }
}
