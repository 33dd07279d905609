using System.Reflection;

namespace Orvel.Engine;

/// <summary>A field or property that a file can fill and a copy takes over.</summary>
internal sealed class Member
{
    private readonly FieldInfo? _field;
    private readonly PropertyInfo? _property;
    private readonly MemberInfo _source;
    private DrawnAttribute? _drawn;
    private bool _isDrawnKnown;

    public Member(FieldInfo field)
    {
        _source = _field = field;
        (Name, Type) = (field.Name, field.FieldType);
        IsCopied = field.IsPublic;
    }

    /// <summary>
    /// What a property was given stands in the field behind it; its getter may answer what it inherits. Properties that are
    /// worked out from others, and those of the game that do more than keep a value, are not copied unless a file has set them.
    /// </summary>
    public Member(PropertyInfo property, FieldInfo? behind)
    {
        var isPlain = behind?.Name[0] == '<';
        var isEngines = property.DeclaringType!.Assembly == typeof(Component).Assembly;
        _source = property;
        _field = behind;
        _property = isPlain ? null : property;
        (Name, Type) = (property.Name, property.PropertyType);
        CanBeSet = property.CanWrite;
        IsCopied = property is { GetMethod.IsPublic: true } and ({ CanWrite: false } or { SetMethod.IsPublic: true }) && (isPlain || isEngines && (behind != null || property.IsDefined(typeof(KeptAttribute))));
    }

    public string Name { get; }

    public Type Type { get; }

    /// <summary>Taken over by every copy of a live object, whether or not a file has set it.</summary>
    public bool IsCopied { get; }

    /// <summary>Set where the drawings measure it.</summary>
    public DrawnAttribute? Drawn
    {
        get
        {
            if (!_isDrawnKnown)
                (_drawn, _isDrawnKnown) = (_source.GetCustomAttribute<DrawnAttribute>(), true);
            return _drawn;
        }
    }

    /// <summary>False for signals and lists that are made with their owner.</summary>
    public bool CanBeSet { get; } = true;

    public object? Get(object owner) => _field != null ? _field.GetValue(owner) : _property!.GetValue(owner);

    /// <summary>A property that inherits its value has none in its field, and keeps none.</summary>
    public void Set(object owner, object? value)
    {
        if (_property == null || value == null && _field != null)
            _field!.SetValue(owner, value);
        else
            _property.SetValue(owner, value, BindingFlags.DoNotWrapExceptions, null, null, null);
    }

    public override string ToString() => $"{Name} of {_source.DeclaringType!.Name}";
}
