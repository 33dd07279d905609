using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>Tells the player of missions that he has cleared since the last time, and what he may do next.</summary>
public sealed class MissionNoticeController : PersistentSingleton<MissionNoticeController>
{
    private MissionNotice_Clear clearNotice = null!;
    private MissionNotice_Next nextNotice = null!;
    private SceneObject _notices = null!;
    private float _riseAtHome;
    private double delayNextNoticeTime = 2.5;

    private IDisposable? _next;
    private Component? _place;
    private IReadOnlyDictionary<int, PlayerMissionStatus>? before, _beforeNews;

    private static IReadOnlyDictionary<int, PlayerMissionStatus> Missions => PlayerDataStore.DataStore.Missions;

    /// <summary>The screen on top, or the battle with its result. Home and results have room for the news, each at another height.</summary>
    private static Component? Place => MenuController.InstanceOrNone?.TopScreen ?? DefineNetwork.IngameMainSceneObj;

    private bool IsTelling => clearNotice.IsPlaying || nextNotice.IsPlaying || _next != null;

    /// <summary>What the player has reached so far is nothing new.</summary>
    public static void InitMissionData() =>
        (InstanceOrNone ?? Prefab.Load(DefineOutGameUI.MISSION_NOTICE).Make<MissionNoticeController>()).before = Missions;

    /// <summary>Waits with its news while it is still telling others.</summary>
    /// <returns>Whether there was anything new.</returns>
    public bool MissionNoticeCheckAndPlay()
    {
        if (IsTelling)
            return false;
        before ??= Missions;
        int[] cleared = [.. MissionClearChecker.Calc(before, Missions)];
        (_beforeNews, before) = (before, Missions);
        var count = cleared.Count(static id => MasterDataStore.Instance.GetMissionMaster_FromID(id) is { } mission && PlayerMissions.IsShown(mission));
        if (count > 0)
            Play(count);
        return cleared.Length > 0;
    }

    /// <summary>Wherever the player goes, the news are in the way there. What he cannot have read is told anew.</summary>
    protected override void OnFrame()
    {
        if (!IsTelling || Place == _place)
            return;
        if (clearNotice.IsPlaying)
            before = _beforeNews;
        _next?.Dispose();
        _next = null;
        clearNotice.Object.IsOn = nextNotice.Object.IsOn = false;
    }

    private void Play(int count)
    {
        _place = Place;
        _notices.Rectangle!.AnchoredPosition = new(0, _place is OutGame_Home ? _riseAtHome : 0);
        clearNotice.SetData(count);
        if (SessionData.Instance.mission_GuildModels.FirstOrDefault() is not { } next)
            return;
        _next = Delay.Call(() =>
        {
            _next = null;
            nextNotice.SetData(next.DisplayName);
        }, delayNextNoticeTime, owner: Object);
    }
}
