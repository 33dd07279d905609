using Orvel.Engine;
using static Orvel.InGame.EnemyDisturbEffectManager;

namespace Orvel.InGame;

/// <summary>Lets heavy things fall on the structure, which then settles again.</summary>
/// <param name="show">They hang over the field for a moment first.</param>
/// <param name="strike">Seen where one touches the structure first; fireballs burst by themselves.</param>
public sealed class BattleLogicEnemyGimmickObjectAvalanche(EnemyDisturb show, EnemyDisturb? strike) : BattleLogicEnemyGimmickObjectBase
{
    private const float ShowTime = 1.5f, TimeToFall = 1, StrikeTime = 2;

    protected override void SetDisturbStatusTypeSettingMoment(EnemyAction action)
    {
        action.isReCheckRigidMove = true;
        action.enemyAttackWait = TimeToFall;
    }

    protected override void SetDisturbStatusTypeSettingBase(FieldStatusManager.FieldStatus status, EnemySkillEffect effect, int characountForDelay)
    {
        Statuses.FieldStatusAdd(status);
        var count = effect.Value(0);
        if (StatusType == FieldStatusManager.FieldStatus.FIELDSTATUS_COMET)
            (status.FactorSetting, status.FallDamageRateType, status.FallDamage) = (effect.Value(1), effect.RateType(2), effect.Value(2));
        var release = Controller.WaitForDisturbance(show.ToString());
        ShowPlaces(count);
        ShakeCamera(CameraMainManager.CAMERASHAKEANIME_NAME_DISTURB_ROCK);
        Delay.Call(() =>
        {
            foreach (var (fallen, whenStriking) in Statuses.LetFall(status, count))
                if (strike != null)
                    whenStriking(() => Strike(fallen.Object));
            release();
        }, OrvelBattleMainObj.isMatchMode ? 0 : ShowTime, scaled: true, OrvelBattleMainObj.Object);
    }

    /// <summary>The show has a place for each that may fall.</summary>
    private void ShowPlaces(int count)
    {
        var places = OrvelBattleMainObj.uimanager.EnemyDisturbEffectManager.Play(show, isOneShot: false, null).Object;
        for (var i = 0; i < places.Children.Count; i++)
            places.Children[i].IsOn = i < count;
        places.Destroy(after: ShowTime + StrikeTime);
    }

    private void Strike(SceneObject fallen)
    {
        var effect = OrvelBattleMainObj.uimanager.EnemyDisturbEffectManager.Play(strike!.Value, isOneShot: false, null).Object;
        effect.WorldPosition = fallen.WorldPosition;
        effect.Destroy(after: StrikeTime);
    }
}
