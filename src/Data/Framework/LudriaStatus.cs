namespace Orvel.Game;

/// <summary>What a failure says about the server.</summary>
public readonly record struct LudriaStatus(bool inMaintenance, bool isAuthFailed)
{
    public bool HasError => inMaintenance || isAuthFailed;

    public override string ToString() => $"inMaintenance:{inMaintenance} isAuthFailed:{isAuthFailed}";
}
