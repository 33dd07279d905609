using System.Collections;
using Orvel.Engine;
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>
/// Calls out abilities that take hold, each over the member who has it. On one place they follow each other, and every other
/// place lets its neighbours go first.
/// </summary>
public sealed class CharaAbilityOccurredViewManager : Component
{
    private const float APPEARWAITTIME = 0.1f, ODDEVENWAITTIME = 1.25f, STACKWAITTIME = 2.5f;

    private readonly CharaAbilityOccurredView _viewPrefab = null!;

    /// <summary>Where labels begin to rise, in the party's order.</summary>
    private readonly List<SceneObject> StartPosBaseList = [];
    private readonly List<(int Place, _SD_CharaAbilityMaster Ability)> _called = [];

    /// <summary>Of each place, the moment from which it is free.</summary>
    private readonly double[] _free = new double[6];

    /// <summary>An ability that takes hold several times at once is called out once.</summary>
    public void Call(int place, _SD_CharaAbilityMaster ability)
    {
        if (!_called.Contains((place, ability)))
            _called.Add((place, ability));
    }

    protected override void OnLateFrame()
    {
        if (_called.Count == 0)
            return;
        var isEvenCalled = _called.Exists(static x => x.Place % 2 == 0);
        foreach (var (place, ability) in _called)
        {
            var appears = Math.Max(_free[place], Clock.Time + APPEARWAITTIME + (isEvenCalled && place % 2 != 0 ? ODDEVENWAITTIME : 0));
            _free[place] = appears + STACKWAITTIME;
            Start(Show(place, ability, (float)(appears - Clock.Time)));
        }
        _called.Clear();
    }

    private IEnumerator Show(int place, _SD_CharaAbilityMaster ability, float wait)
    {
        yield return Wait.Seconds(wait);
        _viewPrefab.Copy(StartPosBaseList[place]).Show(ability);
    }
}
