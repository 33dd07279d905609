using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A mission in the pause menu, with a mark if it was met in an earlier battle.</summary>
public sealed class InGameMenuQuestMissionStatusView : QuestMissionView
{
    private readonly SceneObject _metMark = null!, _openMark = null!;
    private readonly Color _openColor = Color.White, _metColor = Color.White;

    public void SetData(OrvelBattleMain battle, int place)
    {
        Object.IsOn = ShowMission(battle, place);
        var isMet = battle.CheckQuestMissionAlreadyClear(place);
        _metMark.IsOn = isMet;
        _openMark.IsOn = !isMet;
        _text.Color = isMet ? _metColor : _openColor;
    }
}
