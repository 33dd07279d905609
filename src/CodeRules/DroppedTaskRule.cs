/*
 * Decides for DroppedRule which answers count as tasks.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Orvel.CodeRules;

/// <summary>A task that nobody keeps takes its error with it.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class DroppedTaskRule() : DroppedRule(
    "ORVEL001", "A task is dropped", "An error of this task would vanish: await it, or end it with .Forget(this)")
{
    /// <summary>
    /// Name leaves out type arguments, so Task&lt;int&gt; matches as Task does; the namespace keeps
    /// out other types that share the name.
    /// </summary>
    protected override bool MustBeTaken(ITypeSymbol answer) =>
        answer is { Name: "Task" or "ValueTask" } && answer.ContainingNamespace.ToDisplayString() == "System.Threading.Tasks";
}
