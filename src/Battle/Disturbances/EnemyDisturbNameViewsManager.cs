using System.Collections;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Names what an enemy does, and holds the deed back until its moment has come.</summary>
public sealed class EnemyDisturbNameViewsManager : Component, IForShow
{
    private readonly EnemyDisturb_MainManager _view = null!;
    private bool _isStartAwaited;

    public OrvelBattleMain orvelbattleMainObj { get; set; } = null!;

    public void Setup() => _isStartAwaited = false;

    public void Add(EnemyManager enemy, bool isNormalAttack, bool isShowName)
    {
        _isStartAwaited = true;
        _view.SetUp(this, enemy, isNormalAttack, isShowName);
    }

    public void ViewStart() => Start(StartView());

    /// <summary>All have acted.</summary>
    public void TurnUpdate() => _view.Finish();

    /// <summary>The deed may begin.</summary>
    public void DisturbStart() => _isStartAwaited = false;

    public bool isDisturbStartWait() => _isStartAwaited;

    private IEnumerator StartView()
    {
        while (orvelbattleMainObj.uiController.isDaialogOpen)
            yield return null;
        _view.Play();
    }
}
