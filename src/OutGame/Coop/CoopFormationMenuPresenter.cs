/*
 * Lets the player change his party for one quest on the inherited formation screen, with header,
 * footer and back key switched off. SetData has to come before Init, which reads the quest to show
 * the enemy hint. Leaving runs Save to its end under a touch guard and only then goes back.
 */
using System.Collections;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The party for a battle together, changed from the waiting room. Nothing but its button leads back there.</summary>
[Screen(DefineOutGameUI.COOP_FORMATION_MENU, IsCurtained = true)]
public sealed class CoopFormationMenuPresenter : OutGame_FormationUI
{
    private readonly QuestList_ScrollItem_EnemyThumbnail hintEnemy = null!;

    private QuestModel? _quest;

    protected override InitMenuData HeaderFooterSetting
    {
        get
        {
            var setting = base.HeaderFooterSetting;
            (setting.m_DisplayOffBackKey, setting.m_DisplayOffHeader, setting.m_DisplayOffFooter) = (true, true, true);
            return setting;
        }
    }

    protected override FormationSet.QuestDataSet QuestData => _quest is { } quest ? FormationSet.QuestDataSet.Of(quest) : default;

    public void SetData(QuestModel quest) => _quest = quest;

    public override void Init()
    {
        base.Init();
        if (_quest is { } quest)
            hintEnemy.SetEnemyData(null, quest.HintEnemyGraphicID, quest.WeekAttribute, quest.WeekWeapon1, quest.WeekWeapon2);
    }

    public override void BackKey() => Start(SaveAndGoBack());

    private IEnumerator SaveAndGoBack()
    {
        using (new TouchGuardScope())
        {
            // Stepped by hand inside the guard, so that it lasts for the whole save; whatever Save
            // yields becomes a wait of one frame.
            var saving = Save();
            while (saving.MoveNext())
                yield return null;
        }
        base.BackKey();
    }
}
