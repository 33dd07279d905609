namespace Orvel.InGame;

/// <summary>Puts something over the field, where falling blocks meet it. Its place is drawn, the same for everybody who watches.</summary>
public abstract class BattleLogicEnemyGimmickObjectPlaced : BattleLogicEnemyGimmickObjectBase
{
    protected const int PlaceSeed = OrvelBattleBlockController.INGAME_RANDOMSEED_TYPE_BASE_FLOATMINEPOS;
    protected const int SideSeed = OrvelBattleBlockController.INGAME_RANDOMSEED_TYPE_BASE_ATTRACTIONPOS_SIGN;

    private const int SideDraws = 100;

    /// <summary>Just over the structure.</summary>
    protected float OverTop => OrvelBattleMainObj.blockController.FixedOrvelMaxY + 0.5f;

    /// <summary>Between the held block and the next line.</summary>
    protected float Middle => (OrvelBattleMainObj.fallPosControllerObj.FallPosPoint.WorldPosition.Y + OrvelBattleMainObj.LineManagerObj.MovePos.WorldPosition.Y) / 2;

    /// <summary>Says where and how strong it is.</summary>
    protected abstract void Set(FieldStatusManager.FieldStatus status, EnemySkillEffect effect, int characountForDelay);

    protected override void SetDisturbStatusTypeSettingBase(FieldStatusManager.FieldStatus status, EnemySkillEffect effect, int characountForDelay)
    {
        Set(status, effect, characountForDelay);
        Statuses.FieldStatusAdd(status);
        Statuses.FieldStatusViewManagerObj.StartObject(status, Controller.WaitForDisturbance(GetType().Name));
    }

    protected void SetDamage(FieldStatusManager.FieldStatus status, EnemySkillEffect effect) =>
        status.SettedEffectPower = Statuses.CalcDamageSkillToPlayerChara(effect.RateType(0), effect.Value(0));

    /// <summary>So far beside the middle at most; the effects of one skill draw different places.</summary>
    protected float Aside(float most, int seed) => OrvelBattleMainObj.RandamRangeForMultiFloat(-most, most, seed * PlaceSeed + PlaceSeed);

    /// <summary>1 or −1.</summary>
    protected int Side(int seed) => OrvelBattleMainObj.RandamRangeForMultiInt(0, SideDraws, seed * SideSeed + SideSeed) % 2 == 0 ? 1 : -1;
}
