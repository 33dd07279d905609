/*
 * Plays the shows of ailments that BringBadStatuses has already rolled and applied; who is
 * afflicted is not decided here. PlayBadStatuEffectAsync takes the kinds in turn, and
 * PlayBadStatuEffect takes a hold, starts the picture and ties sounds, member effects and the
 * refresh of the party's display to its moments.
 */
using System.Collections;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>Shows the ailments that a skill has brought, one kind after the other.</summary>
public partial class OrvelBattleEnemyActionController
{
    /// <param name="struck">By the kind of the ailment, who was to catch it.</param>
    /// <param name="hasTakenHold">Somebody has caught something.</param>
    private IEnumerator PlayBadStatuEffectAsync(Dictionary<int, List<PartyMemberCharaManager>> struck, bool hasTakenHold)
    {
        while (Names.isDisturbStartWait() || IsWaitingForDisturbSetting)
            yield return null;
        foreach (var (type, targets) in struck)
        {
            PlayBadStatuEffect(BadStatusShow.Of(type), targets, hasTakenHold);
            // The show just started has taken a hold, and the next kind begins only when it is
            // given back, so that two shows do not overlap.
            while (IsWaitingForDisturbSetting)
                yield return null;
        }
    }

    private void PlayBadStatuEffect(BadStatusShow show, List<PartyMemberCharaManager> targets, bool hasTakenHold)
    {
        var release = WaitForDisturbance(show.All.ToString());
        if (Display.EnemyDisturbEffectManager is not { } effects)
        {
            // The hold was taken before the effects were looked up, so it must be given back by
            // hand here, or the enemies' turn would go on waiting. The party's icons are still
            // brought up to date.
            release();
            UpdateAfterBadStatus();
            return;
        }
        var single = targets.Count == 1 ? targets[0] : null;
        var way = effects.Play(single != null ? show.Single : show.All, isOneShot: true, release);
        if (single != null)
            Aim(way.Object, single);
        way.At(DisturbMoment.ActiveEffectStart, () =>
            {
                battleMain.PlaySEMain(show.ComingSound);
                if (single != null)
                    single.ShowEffect(show.Coming);
                else
                    Display.SkillEffectToPlayerPositionManager.PlaySkillEffect(show.PartyEffect);
            })
            .At(DisturbMoment.EffectStart, () => Land(show, targets, hasTakenHold))
            .At(DisturbMoment.BuffIconActive, UpdateAfterBadStatus);
    }

    /// <summary>What flies to one member comes down over it.</summary>
    private void Aim(SceneObject show, PartyMemberCharaManager member)
    {
        // Member and picture belong to different cameras, so the member's position goes by way of
        // the screen into the main camera's world. Only X is taken over; without a "way" child or
        // a canvas the picture stays where it is.
        if (show.Child("way") is { } way && member.Above<Canvas>() is { } canvas)
            way.WorldPosition = way.WorldPosition with { X = battleMain.mainCamera.FromScreen(canvas.Root.ToScreen(member.Object.WorldPosition)).X };
    }

    private void Land(BadStatusShow show, List<PartyMemberCharaManager> targets, bool hasTakenHold)
    {
        // hasTakenHold speaks for the whole skill, not for this kind alone. When the show lands,
        // only the targets get the effect; when it is resisted, the whole party shows Resist.
        var isLanding = hasTakenHold || show.IsAlwaysLanding;
        battleMain.PlaySEMain(isLanding ? show.LandingSound : DefineAudio.ASSETNAME_SE_STATUS_RESIST);
        foreach (var member in isLanding ? targets : Party.partyCharas)
            member.ShowEffect(isLanding ? show.Landing : CharacterEffect.Resist);
    }

    private void UpdateAfterBadStatus()
    {
        Party.ReloadMaxHPWhenNeeded();
        Party.UpdateBuffIconViewAll();
    }
}
