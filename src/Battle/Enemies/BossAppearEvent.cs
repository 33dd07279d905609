/*
 * Plays the entrance clip of a boss and waits for its end, while the clip calls back into the
 * BossAdvent methods to darken the field, move the boss and start the background.
 */
using System.Collections;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The entrance of a boss: the field darkens, then it comes.</summary>
public sealed class BossAppearEvent : Component
{
    private readonly ClipPlayer _clips = null!;
    private readonly ClipPlayer? _background;
    private EnemyManager _boss = null!;

    public bool IsPlaying => _clips.IsPlaying;

    public IEnumerator Play(EnemyManager boss)
    {
        // Kept before the clip starts, because its callbacks reach the boss through this field.
        _boss = boss;
        Object.IsOn = true;
        _clips.Play("BossAppear");
        while (IsPlaying)
            yield return null;
        boss.battlemainobj.enemyActionController.EnemyBlackBGEnd();
        Object.IsOn = false;
    }

    /// <summary>Told by the clip.</summary>
    public void BossAdvent_BlackBGStart() => _boss.battlemainobj.enemyActionController.EnemyBlackBGStart();

    public void BossAdvent_MotionStart() => _boss.Appear("boss_entrance");

    public void BossAdvent_BGCameraStart() => _background?.Play();
}
