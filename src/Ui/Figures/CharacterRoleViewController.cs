using Orvel.Engine;
using Orvel.Masters;

namespace Orvel.Game;

/// <summary>Names the roles of a character, as many as there are places for.</summary>
public sealed class CharacterRoleViewController : Component
{
    private readonly List<Label> roleViewList = [];

    public void SetRole(_SD_CharaMaster character)
    {
        var roles = MasterDataStore.Instance.GetCharaRoles(character);
        foreach (var (place, view) in roleViewList.Index())
        {
            view.Object.Parent!.IsOn = place < roles.Count;
            view.Text = roles.ElementAtOrDefault(place)?.name ?? "";
        }
    }
}
