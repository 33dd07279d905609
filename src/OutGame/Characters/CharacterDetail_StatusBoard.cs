/*
 * Shows one character on the board. SetClientCharacterCardData is the way in: it fills name and
 * looks, growth, skill, abilities and gear in turn, all from the same card. The view fields start
 * as null and must be bound before the first call. The board keeps no copy of the card, so a
 * change in level or friendship is seen only after another call.
 */
using Orvel.Engine;
using Orvel.Game;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

/// <summary>All that is known about a character: first what grows.</summary>
public sealed partial class CharacterDetail_StatusBoard : Component
{
    /// <summary>
    /// The order counts: the stars are lit from the front of the list.
    /// </summary>
    private readonly List<SceneObject> m_currentRarityStars_OnObj = [];

    private Image m_attribute = null!;
    private Image m_miniCharaImage = null!;
    private Label m_charaName = null!;
    private Label m_charaNickName = null!;
    private Label m_cvName = null!;
    private Label m_currentLevelText = null!;
    private Label m_currentMaxLevelText = null!;
    private SceneObject m_levelMaxedActiveObj = null!;
    private UIGauge m_currentExpGauge = null!;
    private SceneObject m_containNextLevelExpObj = null!;
    private Label m_currentToNextLevelExp = null!;
    private Status_Base<Label> m_currentStatusText = new();
    private Label m_currentFriendshipPoint = null!;

    public void SetClientCharacterCardData(CharacterCardData character)
    {
        ShowWho(character);
        ShowGrowth(character);
        ShowSkill(character);
        Parts_CharaAbility.Instantiates(character, m_abilityPrefab);
        ShowGear(character);
    }

    private void ShowWho(CharacterCardData character)
    {
        // The card holds the attribute as a number, and the cast gives the enum value from which
        // the sprite's name is made.
        m_attribute.ShowSprite(DefineTexture.ATTRIBUTE_SPRITEATLAS_PATH, DefineTexture.ATTRIBUTE_SPRITE_NAME((DefineEtc.CATEGORY_ATTRIBUTE)character.attribute)).Forget(this);
        m_miniCharaImage.Sprite = Resources.Sprites.Find(DefinePaths.Item_CHARA_MINI_SPRITEATLAS_SpriteName(character.graId));
        (m_charaName.Text, m_charaNickName.Text, m_cvName.Text) = (character.characterName.AsPlain(), character.NickName, character.characterActorName is { Length: > 0 } actor ? $"CV:{actor}" : "");
        m_currentFriendshipPoint.Text = $"{character.favorability}";
        m_charaDetailText.Text = character.MasterData.chara_profile;
        roleViewController.SetRole(character.MasterData);
    }

    /// <summary>
    /// IsLevelMax decides between two objects, of which exactly one is on: the experience still
    /// needed, or the mark for the highest level.
    /// </summary>
    private void ShowGrowth(CharacterCardData character)
    {
        // Places count from 0, so a rarity of 3 lights places 0, 1 and 2 and puts out the rest.
        foreach (var (place, star) in m_currentRarityStars_OnObj.Index())
            star.IsOn = place < character.rarity;
        (m_containNextLevelExpObj.IsOn, m_levelMaxedActiveObj.IsOn) = (!character.IsLevelMax, character.IsLevelMax);
        // With a maximum of 1 the gauge takes NextLevelExpLerp as a share: 0.25 fills a quarter.
        m_currentExpGauge.SetMAX(1);
        m_currentExpGauge.SetValue(character.NextLevelExpLerp);
        m_currentToNextLevelExp.Text = $"{character.NeedNextLevelExp:N0}";
        (m_currentLevelText.Text, m_currentMaxLevelText.Text) = ($"{character.level:N0}", $"{character.MaxLevel:N0}");
        // The action gets each label with its value; N0 groups the digits and drops decimals.
        m_currentStatusText.DataAction(character.Status, static (label, value) => label.Text = $"{value:N0}");
    }
}
