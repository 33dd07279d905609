namespace Orvel.Masters;

/// <summary>A level and the total experience at which it is reached.</summary>
public interface IExpLevel
{
    int Level { get; }

    int Exp { get; }
}

public partial class _SD_ExpCharacterMaster : IExpLevel
{
    int IExpLevel.Level => ID;

    int IExpLevel.Exp => exp;
}

public partial class _SD_ExpPlayerMaster : IExpLevel
{
    int IExpLevel.Level => ID;

    int IExpLevel.Exp => exp;
}
