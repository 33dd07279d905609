namespace Orvel.InGame;

/// <summary>Swings from side to side, with rests at the ends. Whether a stroke is a whole or a half one, everybody who watches draws alike.</summary>
public sealed class Swing
{
    private const float Width = 1.5f, StrokeTime = 3;
    private const int Seed = 100, Half = 50, All = 100;

    private readonly OrvelBattleMain _battle;
    private float _time, _reach, _middle;
    private bool _isHalf;
    private int _turns;

    public Swing(OrvelBattleMain battle)
    {
        _battle = battle;
        _isHalf = DrawHalf();
        _reach = _isHalf ? -Width / 2 : -Width;
        _middle = _isHalf ? Width / 2 : 0;
    }

    /// <summary>Beside the place where it hangs.</summary>
    public float X => _middle + _reach * MathF.Cos(_time / StrokeTime * MathF.PI);

    public float Go(float seconds)
    {
        _time += seconds;
        if (_time <= StrokeTime)
            return X;
        _turns++;
        _time -= StrokeTime;
        var end = _middle - _reach;
        if (MathF.Abs(end) > 0.01f)
            _isHalf = DrawHalf();
        _reach = (_isHalf ? Width / 2 : Width) * (_reach > 0 ? -1 : 1);
        _middle = end - _reach;
        return X;
    }

    private bool DrawHalf() => _battle.RandamRangeForMultiInt(0, All, _turns + Seed) < Half;
}
