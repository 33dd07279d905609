/*
 * Plays out a loss that DamageHP has already taken from the hit points; here _hp is only read.
 * ShowDamage sets the order: it waits for a disturbance's announcement, shows the cause, pauses
 * according to it, then starts sounds, hits, flashes and gauge together. Hits and numbers hang on
 * the anchors in _damagePosition, indexed by place, and _shownDamage remembers the latest hit on
 * each anchor, so that falling blocks can look for a free one.
 */
using System.Collections;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>Shows how the party is hurt.</summary>
public sealed partial class PartyMembersManager
{
    /// <summary>
    /// Centre is an index into _damagePosition, not a member's place.
    /// </summary>
    private const int Centre = 6, MembersHitByFalls = 3;
    /// <summary>
    /// Seconds: the leads pass between cause and hit, the end after a reflection's hit.
    /// </summary>
    private const float AilmentLead = 1 / 6f, ReflectionLead = 7 / 12f, ReflectionEnd = 2 / 3f;
    private const float ShortestStagger = 1 / 12f, LongestStagger = 1 / 6f;
    private const int
        LightVoice = DefineAudio.VOICE_ID_QUESTBATTLE_DAMAGE1,
        HeavyVoice = DefineAudio.VOICE_ID_QUESTBATTLE_DAMAGE2,
        LastVoice = DefineAudio.VOICE_ID_QUESTBATTLE_DAMAGE3;

    /// <summary>Over each place of the footer, and in its middle.</summary>
    private readonly List<SceneObject> _damagePosition = [];
    /// <summary>
    /// An entry outlasts its effect, so finding one proves nothing until IsAlive is asked.
    /// </summary>
    private readonly Dictionary<SceneObject, PlayerDamageEffect> _shownDamage = [];
    private readonly PlayerDamageEffect? _damageEffect;
    private readonly PlayerDamageTextEffect? _damageText;
    private int _damageVoiceCount;

    /// <summary>A healing has reached the gauge.</summary>
    public void ShowRecovery(int amount)
    {
        HPViewUpdate();
        ShowText(Centre, amount, 0, AttackDamageText.DAMAGETYPE_RECOVERY);
    }

    private IEnumerator ShowDamage(PartyDamage damage)
    {
        // Held until the coroutine ends, so the pauses count too, even the one after a reflection.
        using var hold = battlemainobj.DamageDealtHolds.Take("display of the party's damage");
        while (battlemainobj.EnemyDisturbNameViewsManagerObj.isDisturbStartWait())
            yield return null;
        var color = ShowCause(damage);
        // Reflection is asked first, so a reflected blow that also has a colour waits only
        // ReflectionLead. A plain blow doesn't wait at all.
        if (damage.IsReflected)
            yield return Wait.Seconds(ReflectionLead);
        else if (color != DefineFontColor.DAMAGECOLORTYPE_NORMAL)
            yield return Wait.Seconds(AilmentLead);
        PlayDamageSounds(damage.Type);
        if (damage.IsAilment)
            ShowAilments(damage);
        else
            ShowHits(damage);
        // An ailment makes only its sufferers flash; other damage does so for the whole party.
        foreach (var member in partyCharas)
            if (!damage.IsAilment || damage.ByMember.ContainsKey(member.manageNum))
                member.DamageMotionStart(color);
        HPViewQuake.SetDamageQuake();
        // The gauge goes to _hp as it stands after the pauses, so a further loss in the meantime
        // is already included.
        HPViewUpdate();
        battlemainobj.CameraShake();
        if (damage.IsReflected)
            yield return Wait.Seconds(ReflectionEnd);
    }

    /// <summary>Answers the colour in which the members flash.</summary>
    private int ShowCause(PartyDamage damage)
    {
        if (damage.IsReflected)
            ShowEffectAll(CharacterEffect.Confused);
        // No return above: a reflection can also be fear or an ailment, and then still gets that
        // colour. Fear wins over an ailment.
        if (damage.IsFear)
        {
            ShowEffectAll(CharacterEffect.Frightened);
            return DefineFontColor.DAMAGECOLORTYPE_FEAR;
        }
        if (!damage.IsAilment)
            return DefineFontColor.DAMAGECOLORTYPE_NORMAL;
        // Whatever ailment is not bleeding gets the look of poison.
        var isBleeding = damage.BadStatusType == badstatusmaster_type_DEFINE.BLEEDING;
        foreach (var number in damage.ByMember.Keys)
            GetMember(number)?.ShowEffect(isBleeding ? CharacterEffect.BleedingDamage : CharacterEffect.PoisonDamage);
        return isBleeding ? DefineFontColor.DAMAGECOLORTYPE_BLEEDING : DefineFontColor.DAMAGECOLORTYPE_POISON;
    }

    private void PlayDamageSounds(int type)
    {
        battlemainobj.PlaySEMain(DefineAudio.ASSETNAME_SE_PLAYERDAMAGE);
        // The loss is already in _hp. Of 1000 points, 249 left gives LastVoice, 250 to 499
        // HeavyVoice, 500 and more LightVoice. The count rises only when a voice plays.
        if (type is DAMAGEEFFECTTYPE_NORMALDAMAGE or DAMAGEEFFECTTYPE_ENEMYATTACKDAMAGE)
            battlemainobj.PlayVoiceMain(battlemainobj.GetPartyRandomGraID(_damageVoiceCount++), _hp < 0.25f * _hpmax ? LastVoice : _hp < 0.5f * _hpmax ? HeavyVoice : LightVoice);
    }

    /// <summary>Enemies' blows meet everybody, falling blocks and reflections three members; another party's blow has a show of its own.</summary>
    private void ShowHits(PartyDamage damage)
    {
        var isFall = damage.Type == DAMAGEEFFECTTYPE_BLOCKFALLDAMAGE;
        var hits = damage.Type == DAMAGEEFFECTTYPE_NORMALDAMAGE ? 0 : isFall || damage.IsReflected ? MembersHitByFalls : partyCharas.Count;
        var places = new List<int>();
        foreach (var member in Shuffle(damage).Take(hits))
        {
            // Each hit is entered in _shownDamage before the next place is sought, which lets
            // falls of the same blow spread out.
            places.Add(isFall ? FindFreePlace(member.manageNum) : member.manageNum);
            ShowHit(places[^1], damage, ChooseDelay(places.Count - 1));
        }
        // A fall's number appears over its first hit, any other in the middle; a finishing blow
        // shows none.
        if (damage.TextType != AttackDamageText.DAMAGETYPE_FINISHATTACK)
            ShowText(isFall && places.Count > 0 ? places[0] : Centre, damage.Amount, 0);
    }

    /// <summary>Each sufferer has its own number.</summary>
    private void ShowAilments(PartyDamage damage)
    {
        foreach (var (order, (member, amount)) in damage.ByMember.Index())
        {
            var delay = ChooseDelay(order);
            ShowHit(member, damage, delay);
            ShowText(member, amount, delay);
        }
    }

    /// <summary>
    /// The first comes at once. The others count from the same moment, not from one another, so all
    /// start within a sixth of a second.
    /// </summary>
    private static float ChooseDelay(int order) => order == 0 ? 0 : RandomSource.Shared.Next(ShortestStagger, LongestStagger);

    /// <summary>Blocks fall one after the other: each hit is shown where no other one still is, if there is room.</summary>
    private int FindFreePlace(int wanted) => !IsHitShown(wanted) ? wanted : partyCharas.Select(static x => x.manageNum).Where(x => !IsHitShown(x)).DefaultIfEmpty(wanted).First();

    private bool IsHitShown(int place) => _shownDamage.TryGetValue(_damagePosition[place], out var shown) && shown.IsAlive();

    /// <summary>In any order, but whoever has caused a reflection first.</summary>
    private IEnumerable<PartyMemberCharaManager> Shuffle(PartyDamage damage) =>
        partyCharas.OrderBy(x => damage.IsReflected && damage.ByMember.ContainsKey(x.manageNum) ? -1 : RandomSource.Shared.Next(0f, 1f));

    private void ShowHit(int place, PartyDamage damage, float delay)
    {
        if (_damageEffect == null || place >= _damagePosition.Count)
            return;
        var anchor = _damagePosition[place];
        // An anchor carries one hit at a time: one still playing is destroyed before its successor
        // is stored.
        if (_shownDamage.Remove(anchor, out var before) && before.IsAlive())
            before.Object.Destroy();
        _shownDamage[anchor] = _damageEffect.Copy(anchor);
        _shownDamage[anchor].PlayStart(delay, damage.Type);
    }

    private void ShowText(int place, int amount, float delay, int textType = AttackDamageText.DAMAGETYPE_NORMAL)
    {
        // An amount of 0 shows no number, though the hit itself is still seen.
        if (_damageText != null && amount > 0 && place < _damagePosition.Count)
            _damageText.Copy(_damagePosition[place]).PlayStart(amount, delay, textType);
    }
}
