namespace Orvel.Masters;

/// <summary>A period in which secret words are accepted.</summary>
public class _SD_SecretWordEventMaster
{
    public int ID;
    public int start_at;
    public int end_at;
}
