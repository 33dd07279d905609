using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A bomb at the edge of the picture: it counts the turns, and a note beside it tells what is left to do.</summary>
public sealed class ThemeBomb : Component, IForShow
{
    private const float Transparent = 0.5f;

    private readonly ClipPlayer _clips = null!, _messageClips = null!;
    private readonly Group _all = null!, _message = null!;
    private readonly Label _turns = null!, _title = null!, _left = null!;

    /// <summary>What is left of it when its task is done, and when it is not.</summary>
    private readonly Particles _clearEffect = null!, _lastEffect = null!;
    private FieldStatusManager.FieldStatus _status = null!;
    private Action? _strikeParty, _hurtParty;

    public BombType Type { get; private set; }

    public void Init(BombType type, FieldStatusManager.FieldStatus status)
    {
        (Type, _status) = (type, status);
        _title.Text = type switch
        {
            BombType.FitCount => "フィット",
            BombType.BalanceCount => "バランス",
            BombType.RollingCount => "ローリング",
            BombType.TrickCount => "トリック",
            BombType.LineAttackCount => "ラインアタック",
            BombType.SkillAttackCount => "スキルアタック",
            _ => "あと",
        };
        CountNumberUpdate();
    }

    /// <summary>Told by the clip of the count.</summary>
    public void CountNumberUpdate() => _turns.Text = _status.EffectTurn.ToString();

    /// <summary>The player holds a block and may read.</summary>
    public void ShowDetails()
    {
        UpdateDetailText();
        _message.Alpha = 1;
        _messageClips.Play("EnemyDisturb_ThemeBomb_Message_In");
    }

    public void HideDetails() => _messageClips.Play("EnemyDisturb_ThemeBomb_Message_Out");

    /// <summary>The block is on its way below.</summary>
    public void TransparentDetails() => _message.Alpha = Transparent;

    /// <summary>Comes and goes with the other displays.</summary>
    public void ViewOnOff(bool isOn)
    {
        UpdateDetailText();
        _clips.Play(isOn ? "EnemyDisturb_ThemeBomb_UI_In" : "EnemyDisturb_ThemeBomb_UI_Out");
    }

    internal Task Appear(SceneObject place)
    {
        Object.Position = place.Position;
        return Play("EnemyDisturb_ThemeBomb_Appear");
    }

    internal Task SlideTo(SceneObject place, float seconds)
    {
        if (MathF.Abs(Object.Position.Y - place.Position.Y) < 1)
            return Task.CompletedTask;
        _clips.Play("EnemyDisturb_ThemeBomb_Align");
        return Tween.Move(Object, place.Position, seconds).With(Ease.OutSine).WaitForEnd();
    }

    internal Task FadeOut(float seconds)
    {
        var fade = Tween.Number(Object, _all.Alpha, 0, seconds, alpha => _all.Alpha = alpha).With(Ease.OutSine).Then(Object.Destroy);
        return Delay.Until(() => !fade.IsRunning);
    }

    internal Task CountDown() => Play("EnemyDisturb_ThemeBomb_Countdown");

    internal async Task Clear()
    {
        _clearEffect.Object.IsOn = true;
        await Play("EnemyDisturb_ThemeBomb_Clear");
        End(_clearEffect);
    }

    /// <param name="strikeParty">The blast reaches the party.</param>
    /// <param name="hurtParty">It is hurt.</param>
    internal async Task Explode(Action strikeParty, Action hurtParty)
    {
        (_strikeParty, _hurtParty) = (strikeParty, hurtParty);
        await Play("EnemyDisturb_ThemeBomb_Explosion");
        End(_lastEffect);
    }

    /// <summary>Told by the clip of the explosion.</summary>
    public void DamageEffectActive() => _strikeParty?.Invoke();

    public void DamageNumberActive() => _hurtParty?.Invoke();

    private void UpdateDetailText()
    {
        var left = Math.Max(0, _status.TaskGoal - _status.TaskDone);
        _left.Text = Type == BombType.AttackDamage ? $"{left:N0}" : $"{left}回";
    }

    private Task Play(string clip)
    {
        _clips.Play(clip);
        return WaitForAnimation();
    }

    /// <summary>Ends with the bomb, too.</summary>
    internal Task WaitForAnimation() => Delay.Until(() => !this.IsAlive() || !_clips.IsPlaying);

    private void End(Particles rest)
    {
        if (this.IsAlive())
            Object.Destroy(after: rest.Length);
    }
}
