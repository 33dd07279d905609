namespace Orvel.Masters;

/// <summary>The ability of a slot at one level; 0 or less stands for none.</summary>
public class _SD_CharaMaster_abilitylist_ability
{
    public int id;
}
