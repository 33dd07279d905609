namespace Orvel.OutGame;

public sealed partial class FormationSet
{
    /// <summary>Whether the marks against the quest's enemies flicker or stand still.</summary>
    public void SetWeaknessView(bool isFlickering)
    {
        if (isFlickering)
            m_flickering.Start();
        else
            m_flickering.Stop(1);
    }

    public void SetCenterViewSkeletonsFreeze(bool isFrozen)
    {
        foreach (var card in CurrentCards)
            card.SetSkeletonFreeze(isFrozen);
    }

    /// <summary>Draws a party on cards, those in the middle if none are given.</summary>
    public void SetPlayerAndItemData(FormationSetData formation, Action? viewEnd = null, CharacterCards? cards = null)
    {
        cards ??= CurrentCenterViewCharacterCards;
        var waiting = cards.Cards.Length;
        cards.CallCardActions((card, slot) => DrawCard(card, formation, slot, () =>
        {
            if (--waiting == 0)
                viewEnd?.Invoke();
        }));
        SetParameterDisplay();
    }

    /// <summary>Shows how strong the party in the middle is in battle: its player's relics count.</summary>
    public void SetParameterDisplay()
    {
        CharacterChangedCall?.Invoke(CurrentCards);
        var party = CurrentViewCenterFormationData;
        var sum = party.GetSumStatus(CharaCardsData, EquipCardsData) + party.user_characterIDs.Select(CharaCardsData.GetValueOrDefault).GetTotalCrystalsBuffs();
        m_totalStatusTexts.DataAction_AddTotal(sum, static (label, value) => label?.Text = $"{value:N0}");
    }

    private void DrawCard(CharacterCard card, FormationSetData formation, int slot, Action loaded)
    {
        var place = formation[slot].ToIDValues();
        card.SetData(CharaCardsData.GetValueOrDefault(place.characterID), formation.formationNo, slot, loadedCallBack: loaded);
        card.EquipIcons.Foreach((icon, category) => icon?.SetData(EquipCardsData.GetValueOrDefault(place.equipIDs[category])));
        card.ShowQuestMarks(m_questData);
    }
}
