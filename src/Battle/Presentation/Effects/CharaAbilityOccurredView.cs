/*
 * Fills in an ability's icon and name, plays the clip and destroys its object when the clip is
 * over. CharaAbilityOccurredViewManager makes a fresh copy for each call and runs Show on it at
 * once, so OnFrame finds the clip already started.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>The name of an ability, which rises over its member and fades.</summary>
public sealed class CharaAbilityOccurredView : Component, IForShow
{
    private readonly ClipPlayer _clips = null!;
    private readonly Image IconImage = null!;
    private readonly Label NameText = null!;

    public void Show(_SD_CharaAbilityMaster ability)
    {
        IconImage.Sprite = Resources.Sprites.Find(DefinePaths.ABILITY_ICON_SpriteName(ability.gra_panel_id));
        NameText.Text = ability.ability_name;
        _clips.Play();
    }

    protected override void OnFrame()
    {
        if (!_clips.IsPlaying)
            Object.Destroy();
    }
}
