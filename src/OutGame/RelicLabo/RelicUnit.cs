/*
 * Draws one relic from the player's data: level, level-up badge, pictures and strength effects.
 * Show looks up the master and the player's copy by crystalId, fills the labels and images, then
 * turns the level into a step for ShowStrength, which sets the glow, particles and lights. The
 * callback given to Show is kept until OnTap hands this unit to it.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A relic on its stone. It shines brighter, and has one light more, for every 20 levels.</summary>
public sealed class RelicUnit : Component
{
    private const int CHANGE_EFFECT_LEVEL_THRESHOLD = 20;

    /// <summary>
    /// Indexed by step, which runs from 0 up to the number of lights, so both arrays need one entry
    /// more than there are lights.
    /// </summary>
    private static readonly float[] Glow = [0.3f, 0.5f, 0.7f, 0.9f], Sparkle = [0.4f, 0.6f, 0.8f, 1];

    private int crystalId;
    private Color crystalColor = Color.White;
    private Image crystalSprite = null!;
    private Image nameImage = null!;
    private Label levelText = null!;
    private ExtendsBadgeButton relicButton = null!;
    private Particles frontParticle = null!;
    private Particles backParticle = null!;
    private Image mainGlowRenderer = null!;
    private Image[] levelLineObjectList = [];

    private Action<RelicUnit>? _chosen;

    public int RelicID => crystalId;

    public Color RelicColor => crystalColor;

    /// <summary>Shows the relic as the player has it now.</summary>
    public void Show(Action<RelicUnit> chosen)
    {
        _chosen = chosen;
        // The callback is already stored, so a relic without a master still answers taps, but its
        // visuals stay as they were.
        if (MasterDataStore.Instance.GetCrystalData(crystalId) is not { } master)
            return;
        var player = PlayerDataStore.DataStore;
        var crystal = player.PlayerCrystals.GetValueOrDefault(crystalId);
        // A relic that the player does not own is drawn at the minimum level with 0 experience.
        var level = crystal?.level ?? CrystalBuffModel.MinLevel;
        levelText.Text = $"{level:D2}";
        relicButton.SetBadge(MasterDataStore.Instance.CanCrystalLevelUp(master, level, crystal?.exp ?? 0, player.CountOf(master.cost_item_master_id)));
        crystalSprite.ShowSprite(DefinePaths.LABO_BACKGROUND_PATH, DefinePaths.LABO_CRYSTAL_SPRITE_NAME(master.image_id)).Forget(this);
        nameImage.ShowSprite(DefinePaths.LABO_BACKGROUND_PATH, DefinePaths.LABO_CRYSTAL_NAME_SPRITE_NAME(master.image_id)).Forget(this);
        // Whole division gives the step: level 45 / 20 = 2, so two lights are on and the glow
        // alpha is 0.7. The cap stops higher levels at the last light.
        ShowStrength(Math.Min(level / CHANGE_EFFECT_LEVEL_THRESHOLD, levelLineObjectList.Length));
    }

    public void OnTap() => _chosen?.Invoke(this);

    private void ShowStrength(int step)
    {
        mainGlowRenderer.Color = crystalColor.WithAlpha(Glow[step]);
        frontParticle.Color = backParticle.Color = Color.White.WithAlpha(Sparkle[step]);
        for (var i = 0; i < levelLineObjectList.Length; i++)
        {
            levelLineObjectList[i].Color = crystalColor;
            levelLineObjectList[i].Object.IsOn = i < step;
        }
    }
}
