using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>A row for an ability, with a lock over one that is still to come.</summary>
public sealed class InGameSkillDetail_Parts_CharaAbility : Component
{
    private readonly Image _icon = null!;
    private readonly Label _name = null!, _detail = null!;
    private readonly SceneObject _lock = null!;

    public void SetData(_SD_CharaAbilityMaster ability, bool isLocked)
    {
        _lock.IsOn = isLocked;
        _icon.Sprite = Resources.Sprites.Find(DefinePaths.ABILITY_ICON_SpriteName(ability.gra_panel_id));
        (_name.Text, _detail.Text) = (ability.ability_name, ability.chara_ability_explan);
    }
}
