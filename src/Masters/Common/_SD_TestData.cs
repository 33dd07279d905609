/*
 * Holds plain fields without logic; SD_root keeps an array of these records beside its list of
 * master tables.
 */
namespace Orvel.Masters;

/// <summary>A record for tests.</summary>
public class _SD_TestData
{
    public int ID;
    public string name;
    public int bossflag;
    public int attribute;
    public int race;
    public int attack_power;
    public int hp;
    public int[] skill_id;
    public int[] ability_id;
    public int[] regist_id;
    public int exp;
}
