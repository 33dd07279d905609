namespace Orvel.Masters;

/// <summary>Whom the effect of a skill strikes.</summary>
public class EffectTarget
{
    public const int SELF = 1;
    public const int CHARAALL = 2;
    public const int ENEMYALL = 3;
    public const int CHARA = 4;
    public const int ENEMY = 5;
    public const int PLAYER = 6;
}
