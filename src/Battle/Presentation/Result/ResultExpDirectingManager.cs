/*
 * Moves the player's rank bar and the members' bars by the same share, so that all of them arrive
 * together. SetResult must run before DrawFirst, since Show needs the course and the members'
 * data. Show updates the members first and only then looks for marks to cheer.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>Counts the experience into the bars of the player and the party.</summary>
public sealed class ResultExpDirectingManager : ResultDirecting
{
    private readonly Label _playerExp = null!, _charaExp = null!, _rank = null!;
    private readonly Image _rankBar = null!;
    private readonly List<ResultExpDirectingObject> _members = [];

    private GameResultManager.CResultData _data = null!;
    private ExpCourse _course = null!;
    private bool _hasCheered;

    protected override float Duration => 100 / 60f;

    /// <summary>
    /// Only the characters' experience counts here; a gain for the player alone runs in silently.
    /// </summary>
    protected override bool IsHeard => _data.CharaExpGet > 0;

    public void SetResult(GameResultManager.CResultData data)
    {
        _data = data;
        _playerExp.Text = "+" + DefineTexts.Num2TextAddComma(data.PlayerExpGet);
        _charaExp.Text = "+" + DefineTexts.Num2TextAddComma(data.CharaExpGet);
        var masters = MasterDataStore.Instance;
        // The rank is given no highest level, while each member passes its own.
        _course = new ExpCourse(data.PlayerExp, data.PlayerExp + data.PlayerExpGet, int.MaxValue, masters.GetPlayerLevelFromExp, masters.GetThisLvUpExp_ByLv_ForPlayer);
        // Places beyond the party's size get null and hide themselves.
        foreach (var (place, member) in _members.Index())
            member.SetParametor(data.Characters.ElementAtOrDefault(place), place);
    }

    protected override void Show(float share)
    {
        var (rank, fill) = _course.At(share);
        _rank.Text = DefineTexts.Num2TextAddComma(rank);
        _rankBar.FillAmount = fill;
        foreach (var member in _members)
            member.Show(share);
        // At share 0 a member already at the highest level is marked, so without this check the
        // cheer would sound before the rest is over.
        if (share > 0)
            Cheer();
    }

    /// <summary>One sound for all members whose level is called out.</summary>
    private void Cheer()
    {
        // The flag is not set back, so later frames stay quiet although the marks remain.
        if (_hasCheered || !_members.Exists(static x => x.IsMarked))
            return;
        _hasCheered = true;
        AudioManager.InstanceOrNone?.Play(DefineAudio.GetSEFileName(DefineAudio.SE_ID.Se_out_lvup));
    }
}
