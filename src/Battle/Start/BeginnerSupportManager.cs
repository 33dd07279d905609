using System.Numerics;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>
/// Helps a player who is having a hard time: falls, lost hit points and clean turns fill a gauge, and a full one lets ロッカ
/// hold the next block where it lands.
/// </summary>
public sealed class BeginnerSupportManager
{
    /// <summary>ロッカ, and the first of the lines with which she comes.</summary>
    public const int Helper = 11900100, HelperVoice = DefineAudio.VOICE_ID_QUESTBATTLE_BIGINNER_SUPPORT_1;

    private const int Pattern = 1, MostPoints = 100;
    private const int Difficulties = 4;

    private OrvelBattleMain? _battle;
    private _SD_BeginnerSupportMaster? _points;
    private int _difficulty;
    private bool _hasFallen;
    private int _turnsWithFall;
    private int _lastHp;

    public int TotalPoint { get; private set; }

    /// <summary>How often it was used.</summary>
    public int HexaCount { get; set; }

    public BeginnerSupportCutin? CutinObject { get; set; }
    public BeginnerSupportUI? UIObject { get; private set; }

    public void SetUpBattleMain(OrvelBattleMain driver) => _battle = driver;

    public void SceneSetUIPrefab(BeginnerSupportUI ui)
    {
        UIObject = ui;
        ui.SetUpBattleMain(_battle!);
    }

    public bool isUsableSupport() => _battle != null && _points != null;

    public void SettingData()
    {
        _points = _battle is { } battle && !battle.isTutorial() ? MasterDataStore.Instance.GetBeginnerSupportData(Pattern) : null;
        _difficulty = _battle?.modelData.QuestData?.quest_difficulty is { } quest and >= 0 and < Difficulties - 1 ? quest : Difficulties - 1;
        SetTotalPoint(0);
        UIObject?.SetUp(MostPoints, TotalPoint, isUsableSupport());
    }

    public void SetTotalPoint(int points)
    {
        TotalPoint = Math.Clamp(points, 0, MostPoints);
        UIObject?.SetPoint(TotalPoint);
    }

    public void AddTotalPoint(int points) => SetTotalPoint(TotalPoint + points);

    /// <summary>The player lets a block go.</summary>
    public void ResetByTurn()
    {
        ResetCheckHP();
        _hasFallen = false;
    }

    /// <summary>Losses are measured from here on.</summary>
    public void ResetCheckHP() => _lastHp = _battle?.PartyMembersManagerObj.GetNowHP() ?? 0;

    /// <summary>Counts once a turn; several such turns in a row help more.</summary>
    public void AddPoint_ByFallBlock()
    {
        if (_points == null || _hasFallen)
            return;
        _hasFallen = true;
        AddTotalPoint((_turnsWithFall++ switch { 0 => _points.block1fall, 1 => _points.block2fall, _ => _points.block3fall })[_difficulty]);
    }

    /// <summary>A clean turn ends a row of falls; only the next one gives points.</summary>
    public void AddPoint_ByBlockSetOK()
    {
        if (_points == null || _hasFallen)
            return;
        if (_turnsWithFall == 0)
            AddTotalPoint(_points.block_ok[_difficulty]);
        _turnsWithFall = 0;
    }

    public void AddPoint_ByHPDown()
    {
        if (_points == null || _battle!.PartyMembersManagerObj is not { } party || party.GetMaxHP() <= 0)
            return;
        var before = _lastHp * 100f / party.GetMaxHP();
        var now = party.GetNowHP() * 100f / party.GetMaxHP();
        foreach (var (limit, points) in (ReadOnlySpan<(int, int[])>)[(50, _points.hpdown1), (40, _points.hpdown2), (30, _points.hpdown3), (20, _points.hpdown4)])
            if (now < limit && before > limit)
                AddTotalPoint(points[_difficulty]);
        ResetCheckHP();
    }

    public bool CheckRunSupport() => isUsableSupport() && TotalPoint >= MostPoints;

    public void RunCutinEffect() => CutinObject?.StartCutin(_battle!);

    public bool isCutinEffectPlaying() => CutinObject?.isPlaying() == true;

    public void ResetPoint(bool activated)
    {
        SetTotalPoint(0);
        if (activated)
            HexaCount++;
    }

    /// <summary>The block locks where it first touches something.</summary>
    public static _SD_CharaSkillEffectMaster ChoiceSkillEffectData() => new()
    {
        skill_effect_name = "",
        skilleffect_target = charaskilleffectmaster_taget_DEFINE.PLAYER,
        skilleffect_target_attribute = -1,
        effect_type = charaskilleffectmaster_effecttype_DEFINE.AERIALROCK,
        extend_turn = 1,
    };

    public void PlayPushEffect() => UIObject?.PlayPushEffect();

    public bool isUseButtonDown() => UIObject?.isUseButtonDown() == true;

    public void SetVisibleUI(bool visible) => UIObject?.Object.Scale = visible ? Vector2.One : Vector2.Zero;
}
