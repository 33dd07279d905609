/*
 * Fills the dialog from one QuestData. SetData writes the name, missions, enemies, drops and best
 * time, and gathers the enemies' skills, from which ShowSkills makes the texts on gimmicks and bad
 * statuses. The callback it is given stays in _closed and runs in HideEvent, before the base class
 * does its part of the closing.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>Tells everything about a quest: its missions, its enemies with their tricks, what it leaves behind, the player's best time.</summary>
[Screen(DefineOutGameUI.DIALOG_QUEST_DETAIL)]
public sealed class Dialog_Quest_Detail : Dialogbase
{
    private Label _name = null!;
    private QuestMissionRow[] _missions = [];
    private IconGrid _enemies = null!;
    private Label _gimmicks = null!;
    private Label _badStatuses = null!;
    private IconGrid _drops = null!;
    private Label _bestTime = null!;

    private Action? _closed;

    public void SetData(QuestData quest, Action? closed)
    {
        _closed = closed;
        _name.Text = quest.model.QuestName;
        ShowMissions(quest.model);
        var enemies = QuestEnemies.Of(quest.model.master);
        _enemies.Fill<QuestList_ScrollItem_EnemyThumbnail, _SD_EnemyMaster>(enemies, static (icon, enemy) => icon.SetEnemy(enemy));
        ShowSkills(QuestEnemies.SkillsOf(enemies));
        _drops.Fill<Icon_Reward, (int Category, int ID)>([.. quest.model.DropItems], static (icon, drop) => icon.SetData(new(drop.ID, (DefineEtc.ITEM_CATEGORY)drop.Category, 1)));
        // Only a cleared quest has a best time to show; the others get dashes.
        _bestTime.Text = quest.model is { IsCleared: true, Status.fastest_clear_time: var time }
            ? DefineTexts.INGAMERESULT_CLEAR_TIME_TEXT((float)time / DefineNetwork.QUESTCLEARTIME_TOINT_MULTI)
            : "--:--:--";
    }

    public override void BackKey() => Hide();

    public override void HideEvent()
    {
        _closed?.Invoke();
        base.HideEvent();
    }

    private void ShowMissions(QuestModel quest)
    {
        // Zip stops at the shortest of the three, so IDs and achievements must cover all rows, or
        // the last rows keep the state they had. An ID of 0 means no mission and hides its row.
        foreach (var ((row, id), isAchieved) in _missions.Zip(quest.master.quest_mission_id).Zip(quest.AchievedMissions))
        {
            row.Object.IsOn = id != 0;
            if (id != 0 && MasterDataStore.Instance.GetQuestMissionData(id) is { } mission)
                row.SetData(mission, isAchieved);
        }
    }

    private void ShowSkills(_SD_EnemySkillMaster[] skills)
    {
        // A skill without an explanation is left out, and if none remains a fixed text says so.
        string[] gimmicks = [.. skills.Where(static skill => skill.explain_text != "").Select(static skill => $"【{skill.enemy_skill_name_short}】\n{skill.explain_text}")];
        _gimmicks.Text = gimmicks.Length == 0 ? DefineTexts.NO_GIMMICK : string.Join('\n', gimmicks);
        // A skill can carry several statuses, with 0 for an unused place. Each is named once: 3,
        // 0, 3, 5 gives a text for 3 and one for 5.
        string[] statuses = [.. skills.SelectMany(static skill => skill.badstatus_effect_id).Where(static id => id != 0).Distinct().Select(TextOf)];
        _badStatuses.Text = statuses.Length == 0 ? DefineTexts.NO_ABNORMAL_STATUS : string.Join('\n', statuses);
    }

    /// <summary>What wards it off is named where any character can do so.</summary>
    private static string TextOf(int badStatus)
    {
        var masters = MasterDataStore.Instance;
        if (masters.GetBadStatusMaster(badStatus) is not { } status)
            return "";
        // The comparison goes by type_id, not by the ID of the status, so statuses of one type
        // share the answer. A character whose regist_id is null can't ward anything off.
        var canBeWardedOff = masters.Table<_SD_CharaMaster>().Each(character => character.regist_id?.Contains(status.type_id) == true).Any();
        return canBeWardedOff && masters.GetBadStatusTextMaster(status.type_id) is { } text
            ? $"{status.general_name}　{DefineTexts.BadStatusResistExplan(text.resistance_name)}"
            : status.general_name;
    }
}
