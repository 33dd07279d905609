using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Orvel.CodeRules;

/// <summary>What the compiler itself lets pass. Whatever breaks this rule is an error of the build.</summary>
public abstract class CodeRule(string id, string fault, string advice) : DiagnosticAnalyzer
{
    protected DiagnosticDescriptor Broken { get; } = new(id, fault, advice, "Errors", DiagnosticSeverity.Error, isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => ImmutableArray.Create(Broken);

    public override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.EnableConcurrentExecution();
        Watch(context);
    }

    protected abstract void Watch(AnalysisContext context);
}
