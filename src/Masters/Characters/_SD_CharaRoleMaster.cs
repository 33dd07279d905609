/*
 * Gives a role its name by ID; the record has fields only and no logic.
 */
namespace Orvel.Masters;

/// <summary>A role.</summary>
public class _SD_CharaRoleMaster
{
    public int ID;
    public string name;
}
