using SlotIDs = Orvel.OutGame.FormationSet.FormationSetData.SlotRefIDs.SlotIDs;

namespace Orvel.OutGame;

/// <summary>What characters wore when they were taken out of the party that is being edited: they get it back when they return.</summary>
public sealed class FormationCache
{
    private readonly Dictionary<long, EquipCategoryModel<long>> m_cacheList = [];

    /// <summary>A piece belongs to whoever wore it last.</summary>
    public void AddCache(SlotIDs slot)
    {
        RemoveCache(slot.equipIDs);
        m_cacheList[slot.characterID] = slot.equipIDs;
    }

    /// <summary>Without equipment for somebody unknown.</summary>
    public SlotIDs GetAndRemoveCache(long characterID)
    {
        m_cacheList.Remove(characterID, out var equipment);
        return new(characterID, equipment);
    }

    /// <summary>These pieces are worn now.</summary>
    public void RemoveCache(EquipCategoryModel<long> ids)
    {
        foreach (var (character, remembered) in m_cacheList.ToArray())
            m_cacheList[character] = remembered.GetCast((id, category) => id == ids[category] ? 0 : id);
    }

    public void Clear() => m_cacheList.Clear();
}
