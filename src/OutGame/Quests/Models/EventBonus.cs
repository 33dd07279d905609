using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The bonus that a quest area gives to its event's characters.</summary>
/// <param name="QuestAreaId">0 for no area.</param>
public readonly record struct EventBonus(int QuestAreaId)
{
    public static readonly EventBonus None;

    public bool IsEmpty => QuestAreaId == 0
        || MasterDataStore.Instance is var masters && masters.GetQuestAreaCharaScales(QuestAreaId).Length + masters.GetQuestAreaAttributeScales(QuestAreaId).Length == 0;

    /// <param name="bonus">In per cent.</param>
    public bool TryGetValue(int charaMasterId, int attribute, out int bonus)
    {
        bonus = charaMasterId == 0 || QuestAreaId == 0 ? 0 : MasterDataStore.Instance.GetEventBonus(QuestAreaId, charaMasterId, attribute);
        return bonus > 0;
    }

    /// <inheritdoc cref="TryGetValue(int, int, out int)"/>
    public bool TryGetValue(CharacterCard.CharacterCardData? character, out int bonus) =>
        TryGetValue(character?.masterID ?? 0, character?.attribute ?? 0, out bonus);
}
