namespace Orvel.Engine;

/// <summary>Marks a property that copies of a component take over although its value is kept in something else than a field of its name.</summary>
[AttributeUsage(AttributeTargets.Property)]
internal sealed class KeptAttribute : Attribute;
