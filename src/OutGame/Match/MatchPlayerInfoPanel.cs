/*
 * Fills a player's panel either from loose values or from a whole match side; the second way goes
 * through the first and then adds the party's total power and cards, where the panel has them.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Who plays: class, name and title, and where there is room the party.</summary>
public sealed class MatchPlayerInfoPanel : Component
{
    private readonly Image matchRankClassIcon = null!, titleImage = null!;
    private readonly Label playerNameText = null!;
    private readonly Label? totalPowerText;
    private readonly List<CharacterCard> characterCards = [];

    public void SetData(string name, int titleId, int rankPoint)
    {
        matchRankClassIcon.Sprite = MatchRankDisplay.IconOf(rankPoint);
        playerNameText.Text = name.AsPlain();
        // A title without a master record shows icon 1.
        var icon = MasterDataStore.Instance.GetPlayerBadgeMaster(titleId)?.player_title_icon ?? 1;
        titleImage.Sprite = Resources.Sprites.Find(DefineTexture.PLAYER_TITLE_SPRITE_NAME(icon));
    }

    public void SetData(MatchSide side)
    {
        SetData(side.Name, side.TitleId, side.RankPoint);
        var members = FormationSet.FormationSlotData.CalculatSlotDatas(side.Formation, null);
        totalPowerText?.Text = $"{members.GetSum().totalPower:#,0}";
        // The cards set the count, not the party: with three cards and two members, the third card
        // gets null.
        foreach (var (i, card) in characterCards.Index())
            card.SetData(members.ElementAtOrDefault(i)?.chara);
    }
}
