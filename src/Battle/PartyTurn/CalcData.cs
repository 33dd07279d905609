namespace Orvel.InGame;

/// <summary>The damage of one strike of the whole party.</summary>
public sealed class CalcData
{
    private float _advantage;
    private int _charaCount;

    /// <summary>None when nobody is left to be struck.</summary>
    public EnemyManager? Target { get; init; }

    /// <summary>One for each member who is seen striking.</summary>
    public List<MiniCharaSkelController.DamageData> CharacterDamageDataList { get; } = [];

    public int TotalDamage => TotalAttackDamage + TotalTrickDamage;
    public int TotalAttackDamage { get; private set; }
    public int TotalTrickDamage { get; private set; }

    /// <summary>What a skill that strikes all enemies does to those beside the target.</summary>
    public int DamageToOthers { get; internal set; }

    /// <summary>What the target has received beyond its end; 0 unless it was much.</summary>
    public int OverKillDamage { get; internal set; }

    /// <summary>Whether the party's attributes and weapons were strong or weak on the whole.</summary>
    public int DamageTextType => _charaCount == 0 ? AttackDamageText.DAMAGETYPE_NORMAL : TextTypeOf(_advantage / _charaCount);

    public static int TextTypeOf(float advantage) => advantage > 1 ? AttackDamageText.DAMAGETYPE_WEAK
        : advantage < 1 ? AttackDamageText.DAMAGETYPE_RESIST : AttackDamageText.DAMAGETYPE_NORMAL;

    internal void Add(int attack, int trick, float advantage)
    {
        TotalAttackDamage += attack;
        TotalTrickDamage += trick;
        _advantage += attack + trick > 0 ? advantage : 1;
        _charaCount++;
    }
}
