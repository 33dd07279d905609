using static Orvel.OutGame.FormationSet;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;
using ItemIconData = Orvel.OutGame.ItemIcon.ItemIconData;

namespace Orvel.OutGame;

/// <summary>The player changes his parties: a tap chooses who stands in a place and what he wears.</summary>
public sealed class FormationSelectUI : FormationSelectUIBase
{
    private readonly FormationCache m_formationCache = new();

    /// <summary>Hands the members of the party in the middle on to others.</summary>
    public void OnClickCopy() => Answer(async () =>
    {
        if (await Screens.ShowDialog<Dialog_CopyFormation>(dialog => dialog.SetData(UsingFormationSet)) is not { IsAgreed: true } dialog)
            return;
        foreach (var copy in dialog.Copies)
            UsingFormationSet.CurrentViewFormations.First(x => x.formationID == copy.formationID).DeepCopyValue(copy);
        UsingFormationSet.DrawSide();
    });

    /// <summary>Lets the game choose the whole party.</summary>
    public void OnClickAutoSetting() => Answer(async () =>
    {
        if (await Screens.ShowDialog<Dialog_SetAutoFormation>() is { Choice: { } option })
            Replace(AutoFormation.GetCharacters(UsingFormationSet.CharaCardsData, option, FormationSetData.CONST_TEAM_MEMBARS));
    });

    /// <summary>Lets the game choose what the party wears.</summary>
    public void OnClickAutoEquipmentSetting() => Answer(async () =>
    {
        if (await Screens.ShowDialog<Dialog_SetAutoEquipment>() is { IsAgreed: true })
            Replace(Members());
    });

    protected override async Task OnCharacterTapped(CharacterCard card)
    {
        if (UsingFormationSet.CenterIndexOf(card) is not (>= 0 and var slot))
            return;
        await Screens.ShowDialog<Dialog_CharacterSelect>(dialog => dialog.SetData(
            currentData.user_characterIDs.ToHashSet(), currentData[slot].characterID, QuestData.bonus, UsingFormationSet.FetchCharacters, chosen => Place(slot, chosen)));
        UsingFormationSet.ReDraw();
    }

    /// <summary>In an empty place there is nobody to wear anything.</summary>
    protected override async Task OnEquipmentTapped(CharacterCard card, ItemIcon icon)
    {
        if (card.DATA is not { } wearer)
        {
            await OnCharacterTapped(card);
            return;
        }
        if (UsingFormationSet.CenterIndexOf(icon) is not (>= 0 and var slot, var category))
            return;
        await Screens.ShowDialog<Dialog_EquipItemSelect>(dialog => dialog.SetData(
            wearer, currentData[slot].ToIDValues().equipIDs, category, Wearers(), UsingFormationSet.EquipCardsData.Values, chosen => Place(slot, chosen)));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        UsingFormationSet.FormationIndexChangeCall += _ => m_formationCache.Clear();
    }

    /// <summary>Who stands in the party already changes places; who comes from outside finds the equipment that he wore here before.</summary>
    private void Place(int slot, CharacterCardData character)
    {
        var party = currentData;
        if (party.CharacterIndexOf(character.userID) is >= 0 and var other)
            party.SwitchSlot(slot, other);
        else
        {
            m_formationCache.AddCache(party[slot]);
            var ids = m_formationCache.GetAndRemoveCache(character.userID);
            var isWorn = party.ContainsEquipIDs(ids.equipIDs);
            party[slot].SetIDs(ids with { equipIDs = ids.equipIDs.GetCast((id, category) => isWorn[category] ? 0 : id) });
        }
        UsingFormationSet.SetData(party);
    }

    /// <summary>A piece that somebody else in the party wears changes hands.</summary>
    private void Place(int slot, EquipCategoryModel<ItemIconData?> pieces)
    {
        var party = currentData;
        var ids = pieces.GetCast(static piece => piece?.userItemID ?? 0);
        m_formationCache.RemoveCache(ids);
        ids.Foreach((id, category) =>
        {
            party.user_itemIDs.AsSpan().Replace(id, 0);
            party.SetEquipID(slot, category, id);
        });
        UsingFormationSet.SetData(party);
    }

    /// <summary>Gives the members the best equipment and puts them in the place of the party in the middle.</summary>
    private void Replace(FormationSlotData[] members)
    {
        AutoFormation.SetEquipments(members, UsingFormationSet.EquipCardsData.Values);
        var party = currentData;
        foreach (var (slot, member) in members.Index())
        {
            m_formationCache.AddCache(party[slot]);
            party[slot].SetIDs(new(member.chara?.userID ?? 0, member.equipDatas.GetCast(static piece => piece?.userItemID ?? 0)));
        }
        for (var slot = 0; slot < members.Length; slot++)
            m_formationCache.RemoveCache(party[slot].ToIDValues().equipIDs);
        UsingFormationSet.SetData(party);
    }

    /// <summary>Those of the party in the middle, place by place, with nothing on.</summary>
    private FormationSlotData[] Members() =>
        [.. currentData.user_characterIDs.Select(id => new FormationSlotData { chara = UsingFormationSet.CharaCardsData.GetValueOrDefault(id) })];

    private Dictionary<long, CharacterCardData> Wearers()
    {
        var wearers = new Dictionary<long, CharacterCardData>();
        for (var slot = 0; slot < FormationSetData.CONST_TEAM_MEMBARS; slot++)
        {
            if (UsingFormationSet.CharaCardsData.GetValueOrDefault(currentData[slot].characterID) is not { } wearer)
                continue;
            foreach (var id in currentData[slot].ToIDValues().equipIDs)
                wearers.TryAdd(id, wearer);
        }
        return wearers;
    }
}
