/*
 * Shows the chosen quest, the enemy it hints at and the party display. SetData has to come before
 * Init, because Area and Quest read from _record and nearly everything here is taken from them.
 * Init fills the labels, starts loading the enemy without waiting for it, hooks its callbacks into
 * the party display and initialises that last. EndLoading is called when the party display reports
 * that it has loaded.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The chosen quest and the party that goes there.</summary>
[Screen(DefineOutGameUI.BRIEFING, IsCurtained = true)]
public sealed partial class OutGame_Briefing : Menubase
{
    private const float EnemyHeight = 176;

    private Label _areaName = null!;
    private Label _questName = null!;
    private SceneObject _once = null!;
    private QuestList_ScrollItem_Cost _cost = null!;
    private SceneObject _enemy = null!;
    private Image _enemyAttribute = null!;
    private Label _enemyName = null!;
    private Figure _enemyFigure = null!;
    private FormationSelectUI _parties = null!;
    private EventSpecialPlus _bonus = null!;

    private ToInGame _record = new();

    private QuestAreaData Area => _record.selectQuestArea!;

    private QuestData Quest => _record.selectQuest!;

    /// <param name="toInGame">With the quest and its area.</param>
    public void SetData(ToInGame toInGame) => _record = toInGame;

    public override void BackKey()
    {
        // Ignored while busy, or the new coroutine would take the place of the one in _event.
        if (!IsBusy)
            _event = BackKeyProcess();
    }

    /// <summary>Nobody can set out any more when the quest has ended meanwhile.</summary>
    public override void BackCash_Call()
    {
        // Closed is the only refusal that leads back to the list. With another one the briefing
        // stays open and the party is redrawn if need be.
        if (QuestList_Base.CheckStart(Area.model, Quest) == QuestRefusal.Closed)
            BackKey();
        else
            _parties.UsingFormationSet.TryReDrawPlayerFix();
    }

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData
        {
            m_BackGroundData = InitMenuData.PlainBackground,
            m_FooterHeaderEventApproval = () => !IsBusy,
            m_FooterHeaderMoveRoutine = SaveParties,
        });
        _areaName.Text = Area.model.master.quest_area_name;
        _questName.Text = Quest.model.QuestName;
        _once.IsOn = Quest.model.master.retry_ng > 0;
        _cost.SetCost(null, Quest, showsHeld: false);
        ShowEnemy(Quest.model).Forget(this);
        // The callbacks are set before Init of the party display, so that nothing it reports while
        // loading is missed.
        _parties.UsingFormationSet.CharacterChangedCall = ShowBonus;
        _parties.OutEventApproval = () => !CanNotAction;
        _parties.FormationUILoadedCallEvent = () => MenuController.Instance.EndLoading(this);
        _parties.Init(FormationSet.QuestDataSet.Of(Quest.model));
    }

    /// <summary>
    /// Busy means that _init or _event is set or that the party display has locked its input. The
    /// back key, the sortie and the header and footer ask here before they act.
    /// </summary>
    private bool IsBusy => _init != null || _event != null || _parties.isInputLock;

    private async Task ShowEnemy(QuestModel quest)
    {
        // Without a hint the place of the enemy is hidden and nothing is loaded.
        _enemy.IsOn = quest.HintEnemy != null;
        if (quest.HintEnemy is not { } enemy)
            return;
        _enemyName.Text = enemy.name;
        var attribute = DefineTexture.ATTRIBUTE_SPRITE_NAME((DefineEtc.CATEGORY_ATTRIBUTE)enemy.attribute);
        await _enemyAttribute.ShowSprite(DefineTexture.ATTRIBUTE_SPRITEATLAS_PATH, attribute);
        _enemyFigure.Skeleton = await Resources.Load<Skeleton>(enemy.bossflag != 0 ? DefinePaths.INGAME_BOSS_SKELETONPATH(enemy.gra_id) : DefinePaths.INGAME_ENEMY_SKELETONPATH(enemy.gra_id));
        _enemyFigure.Play("idle", loops: true);
        // Has to follow the skeleton and its animation, since it measures the Bounds of the
        // figure.
        FitEnemy();
    }

    /// <summary>In the middle of its place, whether it stands or hovers, and as large as that allows.</summary>
    private void FitEnemy()
    {
        // Bounds 352 high give a scale of 176 / 352 = 0.5, and a middle at (0, 100) then moves the
        // figure to (0, -50), which brings its middle to the anchor. The lower limit of 1 keeps a
        // figure without height from causing a division by zero.
        var (figure, seen) = (_enemyFigure.Object, _enemyFigure.Bounds);
        var scale = EnemyHeight / Math.Max(seen.Size.Y, 1);
        figure.Scale = new(scale);
        figure.Rectangle!.AnchoredPosition = -seen.Middle * scale;
    }

    /// <summary>What the whole party adds to the event's drops.</summary>
    private void ShowBonus(CharacterCard[] cards)
    {
        var sum = EventSpecialPlus.SumEffectingValue(cards, static card => card.SpecialPlus);
        if (sum > 0)
            _bonus.DrawValue(isEffecting: true, sum);
        else
            _bonus.AnDraw();
    }
}
