using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>The enemy that a quest warns of, on the ground of its attribute, with what it is weak against.</summary>
public sealed class QuestList_ScrollItem_EnemyThumbnail : Component
{
    private Image ground = null!;
    private Image picture = null!;
    private Image scene = null!;
    private Image attribute = null!;
    private AttributeModel<Sprite?> grounds;
    private Image weakAttribute = null!;
    private Image[] weakWeapons = [];

    /// <param name="loader">Told once when everything is to be seen, or cannot be had.</param>
    public void SetEnemyData(ILoader? loader, int enemyGraphicID, int weakAttributeID, int weakWeapon1, int weakWeapon2) =>
        Show(enemyGraphicID, (DefineEtc.CATEGORY_ATTRIBUTE)weakAttributeID, [weakWeapon1, weakWeapon2]).AddEndCall(loader?.LoadEndAction).Forget(this);

    /// <summary>Quests of the story have a picture of their own.</summary>
    public void ShowScene(QuestModel quest)
    {
        scene.Object.IsOn = quest.Difficulty == DefineEtc.QUEST_DIFFICULTY.NOMAL
            && MasterDataStore.Instance.GetQuestAreaData(quest.master.quest_area_id)?.quest_category_id == QuestCategory_DEF.STORY;
        if (scene.Object.IsOn)
            scene.ShowSprite(DefineTexture.CA_QUEST_PICTURES, DefineTexture.CS_QUEST_PICTURE + quest.ID).Forget(this);
    }

    /// <summary>Shows an enemy without what it is weak against.</summary>
    public void SetEnemy(_SD_EnemyMaster enemy)
    {
        DefineEtc.TryGetSelfWeakAttribute((DefineEtc.CATEGORY_ATTRIBUTE)enemy.attribute, out var weakness);
        Show(enemy.gra_id, weakness, []).Forget(this);
    }

    private async Task Show(int graphicID, DefineEtc.CATEGORY_ATTRIBUTE weakness, int[] weapons)
    {
        DefineEtc.TryGetSelfStrongAttribute(weakness, out var own);
        Object.IsOn = graphicID != 0;
        if (graphicID == 0)
            return;
        ground.Sprite = grounds[own];
        await Task.WhenAll(
        [
            picture.ShowSprite(DefineTexture.CA_ICON_ENEMY, DefineTexture.GetIconEnemy_SpriteName(graphicID)),
            ShowAttribute(attribute, own),
            ShowAttribute(weakAttribute, weakness),
            .. weakWeapons.Zip(weapons, ShowWeapon),
        ]);
    }

    private static Task ShowAttribute(Image image, DefineEtc.CATEGORY_ATTRIBUTE attribute) =>
        image.ShowSprite(DefineTexture.ATTRIBUTE_SPRITEATLAS_PATH, DefineTexture.ATTRIBUTE_SPRITE_NAME(attribute));

    private static Task ShowWeapon(Image image, int weapon)
    {
        image.Object.IsOn = weapon != 0;
        return weapon == 0 ? Task.CompletedTask : image.ShowSprite(DefineTexture.CA_SKILL_ICON, DefineTexture.SkillWeapon_SpriteName(weapon));
    }
}
