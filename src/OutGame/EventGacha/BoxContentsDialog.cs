using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What is still in the player's box, or what every box holds.</summary>
[Screen(DefineOutGameUI.DIALOG_BOX_CONTENTS)]
public sealed class BoxContentsDialog : Dialog_OneButton
{
    private const int InARow = 2;

    private SceneObject currentBoxBg = null!, boxLotteryBg = null!;
    private ExtendsButton decrementIdButton = null!, incrementIdButton = null!;
    private Label midTabName = null!;
    private BoxContentsList scrollRect = null!;

    private PrizeBox _box = null!;
    private bool _isOwnBox = true;
    private int _browsed;

    public void SetData(PrizeBox box)
    {
        (_box, _browsed) = (box, box.ShownNumber);
        ShowBox();
    }

    /// <param name="page">0 for the player's box, 1 for all, where it goes on with the one that was seen last.</param>
    public void OnPage(int page)
    {
        _isOwnBox = page == 0;
        ShowBox();
    }

    /// <summary>After the last box comes the first.</summary>
    public void OnLeaf(int way)
    {
        var boxes = _box.Gacha.total_box_num;
        if (_isOwnBox || boxes < 2)
            return;
        AudioManager.InstanceOrNone?.Play(DefineAudio.ASSETNAME_SE_CMN_SWIPE);
        _browsed = PrizeBox.FirstBox + (_browsed - PrizeBox.FirstBox + way + boxes) % boxes;
        ShowBox();
    }

    private void ShowBox()
    {
        var number = _isOwnBox ? _box.ShownNumber : _browsed;
        (currentBoxBg.IsOn, boxLotteryBg.IsOn) = (_isOwnBox, !_isOwnBox);
        midTabName.Text = _box.NameOf(number);
        decrementIdButton.Object.IsOn = incrementIdButton.Object.IsOn = !_isOwnBox && _box.Gacha.total_box_num > 1;
        scrollRect.SetData(_box.PrizesOf(number)
            .GroupBy(static prize => prize.prize_rarity)
            .OrderByDescending(static prizes => prizes.Key)
            .SelectMany(prizes => Lines(prizes.Key, [.. prizes.Select(prize => new BoxContent(prize, _isOwnBox ? _box.LeftOf(prize) : prize.set_counts, _isOwnBox))]))).Forget(this);
    }

    /// <summary>A heading, and the prizes below it.</summary>
    private static IEnumerable<BoxContentsLine> Lines(int rarity, BoxContent[] contents) =>
        [new(rarity, contents, IsHeading: true), .. contents.Chunk(InARow).Select(row => new BoxContentsLine(rarity, row, IsHeading: false))];
}
