using System.Reflection;

namespace Orvel.Engine;

/// <summary>
/// A method that a prefab has bound to a signal, with the constant it is called with, if the file names one. It may answer a task,
/// for which nobody waits.
/// </summary>
internal sealed class Binding
{
    private readonly MethodInfo _method;
    private readonly object? _constant;
    private readonly bool _takesArgument;

    public Binding(Component target, MethodInfo method, object? constant)
    {
        Target = target;
        _method = method;
        _constant = constant;
        _takesArgument = method.GetParameters().Length > 0;
    }

    public Component Target { get; }

    /// <summary>The same binding to the component that stands in a copy for this target.</summary>
    public Binding To(Component target) => new(target, _method, _constant);

    public void Call(object? value)
    {
        if (!Target.IsAlive() || !Target.Object.IsInWorld)
            return;
        if (_method.Invoke(Target, BindingFlags.DoNotWrapExceptions, null, _takesArgument ? [_constant ?? value] : null, null) is Task underWay)
            underWay.Forget(Target);
    }
}
