using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Orvel.CodeRules;

/// <summary>To call a routine only makes it. It runs when somebody takes its steps.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class DroppedRoutineRule() : DroppedRule(
    "ORVEL003", "A routine is dropped", "This routine would never begin: yield return it, or give it to Start")
{
    protected override bool MustBeTaken(ITypeSymbol answer) => answer.SpecialType == SpecialType.System_Collections_IEnumerator;
}
