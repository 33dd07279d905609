/*
 * Ties the ID of a race to its name, as a plain record without logic.
 */
namespace Orvel.Masters;

/// <summary>A race.</summary>
public class _SD_CharaRaceMaster
{
    public int ID;
    public string name;
}
