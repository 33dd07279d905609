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

    private bool _isNextDue;
    private IReadOnlyDictionary<int, PlayerMissionStatus>? before;

    private static IReadOnlyDictionary<int, PlayerMissionStatus> Missions => PlayerDataStore.DataStore.Missions;

    /// <summary>Home and results have room for the news, each at another height. Other screens, to which the player may have gone meanwhile, have none.</summary>
    private static ScreenBase? Place => MenuController.InstanceOrNone?.TopScreen;

    /// <summary>What the player has reached so far is nothing new.</summary>
    public static void InitMissionData() =>
        (InstanceOrNone ?? Prefab.Load(DefineOutGameUI.MISSION_NOTICE).Make<MissionNoticeController>()).before = Missions;

    /// <summary>Waits with its news while it is still telling others.</summary>
    /// <returns>Whether there was anything new.</returns>
    public bool MissionNoticeCheckAndPlay()
    {
        if (clearNotice.IsPlaying || nextNotice.IsPlaying || _isNextDue)
            return false;
        before ??= Missions;
        int[] cleared = [.. MissionClearChecker.Calc(before, Missions)];
        before = Missions;
        var count = cleared.Count(static id => MasterDataStore.Instance.GetMissionMaster_FromID(id) is { } mission && PlayerMissions.IsShown(mission));
        if (count > 0)
            Play(count);
        return cleared.Length > 0;
    }

    private void Play(int count)
    {
        var place = Place;
        _notices.Rectangle!.AnchoredPosition = new(0, place is OutGame_Home ? _riseAtHome : 0);
        clearNotice.SetData(count);
        if (SessionData.Instance.mission_GuildModels.FirstOrDefault() is not { } next)
            return;
        _isNextDue = true;
        Delay.Call(() =>
        {
            _isNextDue = false;
            if (Place == place)
                nextNotice.SetData(next.DisplayName);
        }, delayNextNoticeTime, owner: Object);
    }
}
