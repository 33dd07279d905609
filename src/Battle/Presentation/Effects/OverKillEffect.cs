using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Bursts over the enemies when an attack was far more than it took.</summary>
public sealed class OverKillEffect : Component
{
    private readonly ClipPlayer _clips = null!;
    private readonly Label _number = null!;
    private int _overkillDamage;

    public bool isPlaying => _clips.IsPlaying;

    public bool CheckOverkill() => _overkillDamage > 0;

    /// <param name="num">What was beyond the enemy's last hit point; 0 for nothing.</param>
    public void Setup(int num)
    {
        _overkillDamage = num;
        if (num > 0)
            _number.Text = $"+{num:N0}";
    }

    public void OpenEffect()
    {
        Object.IsOn = true;
        _clips.Play("OverKill_Effect");
    }

    protected override void OnFrame()
    {
        if (!isPlaying)
            Object.IsOn = false;
    }
}
