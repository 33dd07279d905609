namespace Orvel.Rooms;

/// <summary>Who somebody is, as the server knows him. The others in his room act on it, so no game may say otherwise.</summary>
public sealed record PlayerIdentity(long Id, string Key)
{
    /// <summary>Where the others read it, once he has introduced himself.</summary>
    public const string IdProperty = "PLID", KeyProperty = "PID";

    /// <summary>Puts the truth in the place of what has been written.</summary>
    internal void Correct(PropertyTable written)
    {
        if (written.ContainsKey(IdProperty))
            written[IdProperty] = Id;
        if (written.ContainsKey(KeyProperty))
            written[KeyProperty] = Key;
    }
}
