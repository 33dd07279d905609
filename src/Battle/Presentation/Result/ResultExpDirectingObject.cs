/*
 * Shows one member's level, bar and marks for a given share of the gained experience. SetParametor
 * must run first; it fixes the course and the level to compare with, or hides the place if there
 * is no member. Show then runs again for each new share and starts the jump when the level first
 * exceeds the starting one. The marks it sets are what IsMarked reports for the common cheer.
 */
using System.Collections;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>A member of the party with its level, jumping for joy at a new one.</summary>
public sealed class ResultExpDirectingObject : Component
{
    private const float JumpsApart = 0.1f;

    private readonly Figure _figure = null!;
    private readonly Label _level = null!;
    private readonly Image _bar = null!, _block = null!;

    /// <summary>By attribute.</summary>
    private readonly List<Sprite> _blocks = [];
    private readonly SceneObject _friendship = null!, _risen = null!, _highest = null!;

    private GameResultManager.CResultData.CharaLevelData? _member;
    private ExpCourse _course = null!;
    private int _place, _startLevel;
    private bool _hasRisen;

    /// <summary>A new level or the highest one is called out.</summary>
    public bool IsMarked => _risen.IsOn || _highest.IsOn;

    /// <param name="member">None for an empty place.</param>
    public void SetParametor(GameResultManager.CResultData.CharaLevelData? member, int place)
    {
        (_member, _place) = (member, place);
        Object.IsOn = member != null;
        if (member == null)
            return;
        // Attributes count from 1, so attribute 1 takes the first sprite; 0 or a number beyond the
        // list throws.
        _block.Sprite = _blocks[member.Attribute - 1];
        var masters = MasterDataStore.Instance;
        _course = new ExpCourse(member.Exp, member.ExpAfter, member.HighestLevel, masters.GetCharaLevelFromExp, masters.GetThisLvUpExp_ByLv_ForChara);
        _startLevel = _course.At(0).Level;
        // The figure comes through a callback, and a failed load is only logged, so level and bar
        // do not depend on it.
        Resources.Load<Skeleton>(DefinePaths.INGAME_MINICHARA_SKELETONPATH(member.GraphicId), SetFigure, static error => Log.Warning(error.Message));
    }

    public void Show(float share)
    {
        if (_member == null)
            return;
        var (level, fill) = _course.At(share);
        var isHighest = level >= _member.HighestLevel;
        _level.Text = DefineTexts.GetCharaLevelText(level);
        _level.Color = isHighest ? DefineFontColor.ORVEL_OVERFLOW.Color : Color.White;
        _bar.FillAmount = fill;
        _highest.IsOn = isHighest;
        // Held back while the share is 0, so that it appears with the running bar and not during
        // the rest.
        _friendship.IsOn = _member.IsFriendlier && share > 0;
        // Show runs in many frames above the starting level; _hasRisen lets only the first of them
        // start the jump.
        if (level > _startLevel && !_hasRisen)
            Start(Jump());
        _hasRisen = level > _startLevel;
        // The two marks exclude each other. Rising from 79 to a highest level of 80 still brings
        // the jump, but only _highest lights up.
        _risen.IsOn = _hasRisen && !isHighest;
    }

    private void SetFigure(Skeleton skeleton)
    {
        _figure.Skeleton = skeleton;
        _figure.Play("idle");
    }

    private IEnumerator Jump()
    {
        // Members jump one after another: place 0 has no delay, place 3 waits 0.3 s.
        yield return Wait.Seconds(_place * JumpsApart);
        _figure.Play("jump", loops: true);
        // Not every skeleton need have this face; without it the figure jumps with the one it
        // wears.
        if (_figure.HasAttachment("face", "face_joy"))
            _figure.Show("face", "face_joy");
    }
}
