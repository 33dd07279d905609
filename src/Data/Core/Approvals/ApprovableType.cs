namespace Orvel.Game;

/// <summary>Which kinds of approvers are asked.</summary>
[Flags]
public enum ApprovableType : uint
{
    Predicate = 1,
    Count = 2,
    ALL = uint.MaxValue,
}
