/*
 * Shows one change of the party's hit points: after a wait it switches on the number for damage or
 * recovery, plays the matching clip and destroys its object when that ends.
 */
using System.Collections;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Hit points that the party loses or wins.</summary>
public sealed class PlayerDamageTextEffect : Component, IForShow
{
    private readonly ClipPlayer _clips = null!;
    private readonly NumberText _damage = null!, _recovery = null!;

    public void PlayStart(int damage, float waitTime, int attackDamageTextType) => Start(Play(damage, waitTime, attackDamageTextType));

    private IEnumerator Play(int damage, float waitTime, int type)
    {
        yield return Wait.Seconds(waitTime);
        // Only the recovery type picks the healing number; any other type counts as damage.
        var isRecovery = type == AttackDamageText.DAMAGETYPE_RECOVERY;
        var number = isRecovery ? _recovery : _damage;
        number.Object.IsOn = true;
        number.Show(damage);
        _clips.Play(isRecovery ? "number_heal" : "number_party");
        while (_clips.IsPlaying)
            yield return null;
        Object.Destroy();
    }
}
