namespace Orvel.Engine;

/// <summary>What signals with and without a value have in common: the methods that a prefab binds to them.</summary>
public abstract class SignalBase
{
    internal List<Binding>? Bindings { get; private set; }

    internal void Bind(Binding binding) => (Bindings ??= []).Add(binding);

    protected void Unbind() => Bindings = null;

    protected void CallBindings(object? value)
    {
        if (Bindings == null)
            return;
        foreach (var binding in Bindings)
        {
            try { binding.Call(value); }
            catch (Exception error) { Errors.Report(binding.Target.ToString(), error); }
        }
    }
}
