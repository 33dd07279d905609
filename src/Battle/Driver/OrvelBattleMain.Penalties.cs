using Orvel.Engine;
using Orvel.Game;
using static Orvel.InGame.PartyMembersManager;

namespace Orvel.InGame;

/// <summary>Hit points that the party loses by its own structure and ailments.</summary>
public abstract partial class OrvelBattleMain
{
    private const int RatioDamage = 1;
    private const int FallVoice = DefineAudio.VOICE_ID_QUESTBATTLE_BLOCKFALL;

    /// <summary>A block has left the field.</summary>
    public void BlockFallPenalty(OrvelObject block)
    {
        TakeFall(block.Object, CalcBlockDropDamage_ByOrvelObject(block));
        BeginnerSupportManagerObj.AddPoint_ByFallBlock();
        if (!block.isDisturbBlock)
            AbilityActivateCheck_BlockFall();
    }

    /// <summary>Something that enemies have thrown has left the field.</summary>
    public void DisturbObjectFallPenalty(OrvelObjectBase fallen) => TakeFall(fallen.Object, CalcBlockDropDamage());

    /// <summary>A burning block has been touched, or what hangs over the field.</summary>
    public void DisturbPenalty(float damage) => Hurt(damage, DAMAGEEFFECTTYPE_DISTURBEFFECTDAMAGE);

    /// <summary>A block has fallen into the lightning.</summary>
    public void HitLaserPenalty(OrvelObject block)
    {
        DisturbPenalty(CalcBlockDropDamage_ByOrvelObject(block));
        fieldStatusManagerObj.FieldStatusViewManagerObj.PlayLaserHitEffect(block.Object.WorldPosition);
    }

    public void SpawnBlockFireExplosion(SceneObject at) => fieldStatusManagerObj.FieldStatusViewManagerObj.SpawnBlockFireExplosion(at.WorldPosition);

    /// <summary>A member's own blow, or skill, comes back.</summary>
    public void RefrectNormalDamagePenalty(float damage, int member) => Hurt(damage, DAMAGEEFFECTTYPE_REFRECTNORMALATTACKDAMAGE, damageList: new() { [member] = (int)damage });

    public void RefrectSkillDamagePenalty(float damage, int member) => Hurt(damage, DAMAGEEFFECTTYPE_REFRECTSKILLDAMAGE, damageList: new() { [member] = (int)damage });

    /// <summary>Ailments hurt at the end of the turn.</summary>
    public void BadStatusDamagePenalty(int statusType, Dictionary<int, int> damageList) =>
        Hurt(damageList.Values.Sum(static x => (float)x), DAMAGEEFFECTTYPE_SLIPDAMAGE, statusType, damageList);

    /// <summary>What the quest asks for a lost block: a share of all hit points, or a number.</summary>
    public int CalcBlockDropDamage() => DropDamage(blockDropDamage_Type, blockDropDamage_Num);

    public float CalcBlockDropDamage_ByOrvelObject(OrvelObject block)
    {
        var ratio = PartyMembersManagerObj.partyCharas.Select(static x => x.badStatusEffectManagerObj.GetBadStatusBlockFallDamageRatio()).FirstOrDefault(static x => x > 1, 1);
        return ratio * (block.isDisturbDropDamage() ? DropDamage(block.disturbFallDamageRateType, block.disturbFallDamageValue) : CalcBlockDropDamage());
    }

    private int DropDamage(int type, int number) =>
        type == RatioDamage ? (int)((long)PartyMembersManagerObj.GetMaxHP() * number / (int)FieldStatusManager.Whole) : number;

    private void TakeFall(SceneObject fallen, float damage)
    {
        SetWaveHistory_AddBlockDropForSub();
        Hurt(damage, DAMAGEEFFECTTYPE_BLOCKFALLDAMAGE);
        PlaySEMain(DefineAudio.ASSETNAME_SE_BLOCKOUTFALL);
        if (!isBlockFallTurn)
            PlayVoiceMain(GetPartyRandomGraID(0), FallVoice);
        isBlockFallTurn = true;
        fieldStatusManagerObj.SetBlockFallPillarEffect(fallen.WorldPosition);
        CameraShake();
    }

    private void Hurt(float damage, int damageEffectType, int badStatusType = 0, Dictionary<int, int>? damageList = null)
    {
        PartyMembersManagerObj.DamageHP(damage, damageEffectType, badStatusType, damageList);
        PartyMembersManagerObj.HPViewUpdate();
    }
}
