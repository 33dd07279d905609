using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The panels of the chosen party stay loaded.</summary>
public sealed partial class FormationSet
{
    private static HashSet<int>? s_assignedFormationGraID;

    /// <summary>Whether the panel of a character may go when nobody shows it.</summary>
    public static bool IsUnloadTargetChara(int graphicId)
    {
        if (s_assignedFormationGraID == null)
            RefreshNoneRemoveList();
        return !s_assignedFormationGraID!.Contains(graphicId);
    }

    /// <summary>The chosen party may have changed.</summary>
    public static void RefreshNoneRemoveList()
    {
        s_assignedFormationGraID = [];
        if (PlayerDataStore.DataStore.Formations.Count == 0)
            Log.Error("formations data is null");
        else if (FindLastSelected() is { } formation)
            s_assignedFormationGraID.UnionWith(GraphicsOf(new(formation)));
    }

    /// <summary>Fetches what the cards of the chosen party show, for a screen that may open next.</summary>
    public static void LoadAhead()
    {
        if (FindLastSelected() is not { } formation)
            return;
        CharacterCard.CharacterCardData.CharaAseetLoad(CharacterDataCalculator.GetCurrentHaveCharacterData().Values, CharacterCard.CharacterCardData.ResorceLoadMode.ALL).Forget(nameof(LoadAhead));
        ItemIcon.ItemIconData.AssetLoads(EquipDataCalculator.GetCurrentEquipIconDataAll().Values, ItemIcon.ItemIconData.AssetLoadMode.TEMPLATE_FORMATION_ALL).Forget(nameof(LoadAhead));
        foreach (var graphic in GraphicsOf(new(formation)))
            AssetBundleManager.Instance.LoadAsset_ToTask<Prefab>(DefinePaths.FORMATION_CHARA_PREFAB_PATH(graphic)).Forget(nameof(LoadAhead));
    }

    private static IEnumerable<int> GraphicsOf(FormationSetData formation)
    {
        var characters = CharacterDataCalculator.GetCurrentHaveCharacterData();
        return formation.user_characterIDs.Select(id => characters.GetValueOrDefault(id)).OfType<CharacterCard.CharacterCardData>().Select(x => x.graId);
    }
}
