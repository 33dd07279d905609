using System.Globalization;

namespace Orvel.InGame;

/// <summary>The line and the label with its height.</summary>
public partial class LineManager
{
    private const int HeightVoicePriority = 3;

    private bool _mayShow = true, _isGoalShown, _isAttackShown;

    public GoalHeightViewManager? HeightViewObj { get; private set; }
    public LineObject_SteadyManager? LineObject_SteadyObj { get; private set; }

    /// <summary>One sees what is to be reached.</summary>
    public bool IsLineShown => _isGoalShown || _isAttackShown;

    /// <summary>Puts the marker at the line that is to be reached next.</summary>
    public void PosUpdate() =>
        lineCheckMoveY.Position = lineCheckMoveY.Position with { Y = (isGoalLineMode() ? _goal : _attack).Height * OneMeter + ZeroMetorHosei };

    /// <summary>The lines show themselves as soon as nothing is in their way.</summary>
    public void VisibleLine() => _mayShow = true;

    public void UnvisibleLine(bool withReachEffect)
    {
        _mayShow = false;
        if (_isGoalShown && withReachEffect)
            HeightViewObj?.PlayReachEffectAnimGoal();
        if (_isAttackShown && withReachEffect)
            HeightViewObj?.PlayReachEffectAnimAttack();
        ShowLines(isGoal: false, isAttack: false);
        HeightViewObj?.SetMainView(false);
    }

    public bool islineAnimationPlaying() => HeightViewObj?.islineAnimationPlaying() == true;

    protected override void OnFrame() => UpdateImpl();

    protected void UpdateImpl()
    {
        if (!initFinished || _battlemainobj.IsStartDirecting)
            return;
        UpdateHeightText();
        if (!_mayShow || islineAnimationPlaying() || _battlemainobj.isCameraMove)
            return;
        var isGoal = isGoalLineMode();
        if (isGoal ? _isGoalShown : _isAttackShown)
            return;
        if (isGoal)
            HeightViewObj?.PlayReachEffectResetAnimGoal();
        else
            HeightViewObj?.PlayReachEffectResetAnimAttack();
        ShowLines(isGoal, !isGoal);
        HeightViewObj?.SetMainView(true);
        HeightViewObj?.ChangeGoalorAttackView(isGoal);
    }

    private void ShowLines(bool isGoal, bool isAttack)
    {
        (_isGoalShown, _isAttackShown) = (isGoal, isAttack);
        LineObject_SteadyObj?.GoalLineObj.IsOn = isGoal;
        LineObject_SteadyObj?.AttackLineObj.IsOn = isAttack;
    }

    /// <summary>The label stands on the screen beside the line in the world.</summary>
    private void UpdateHeightText()
    {
        if (HeightViewObj is not { } label)
            return;
        label.StandAt(GetLineScreenPoint());
        label.SetText((isGoalLineMode() ? _goal : _attack).Height.ToString(CultureInfo.InvariantCulture));
    }
}
