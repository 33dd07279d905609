/*
 * Shows one mission of the result: SetData sorts it, DrawFirst draws the state before the
 * stamping, and StartDirection stamps it if this battle met it. SetData must come first, as the
 * others only read its two flags.
 */
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A mission in the result: one that the battle has met gets its stamp.</summary>
public sealed class ResultMissionObject : QuestMissionView
{
    private readonly ClipPlayer _checkMark = null!;
    private readonly SceneObject _getMark = null!, _shade = null!;
    private readonly Color _openColor = Color.White, _metColor = Color.White;

    private bool _wasMet, _isMet;

    public void SetData(OrvelBattleMain battle, int place)
    {
        Object.IsOn = ShowMission(battle, place);
        _wasMet = battle.CheckQuestMissionAlreadyClear(place);
        // An earlier clear wins, so both flags are never true together and no old mission is
        // stamped again.
        _isMet = !_wasMet && battle.HasMetMission(place);
    }

    public void DrawFirst()
    {
        _checkMark.Object.IsOn = _wasMet;
        _text.Color = _wasMet || _isMet ? _metColor : _openColor;
        _shade.IsOn = _getMark.IsOn = false;
    }

    public void StartDirection()
    {
        _shade.IsOn = !_wasMet && !_isMet;
        _getMark.IsOn = _isMet && HasReward;
        if (!_isMet)
            return;
        _checkMark.Object.IsOn = true;
        _checkMark.Play("stamp");
    }
}
