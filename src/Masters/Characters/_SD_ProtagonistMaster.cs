namespace Orvel.Masters;

/// <summary>The second hero, for players who chose her. Only the first row counts.</summary>
public class _SD_ProtagonistMaster
{
    public int ID;
    public string name;
    public int gra_id;
    /// <summary>The character whose voices she speaks with.</summary>
    public int voice_chara_id;
    public string voice_actor;
}
