/*
 * Plays the clear effect and tells through isPlaying when it is over. PlayStart must come first,
 * as it resets both clocks and sets the battle that CharacterJumpStart uses. After that either
 * OnTap or OnFrame ends it.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>Calls out that the quest is cleared, while the party jumps for joy. A tap cuts it short.</summary>
public sealed class GameResult_QuestClearManager : Component
{
    private const float TIME_TAPENABLE = 0.5f;

    private readonly ClipPlayer _clips = null!;

    private OrvelBattleMain _battle = null!;
    private float _time, _rest;

    public bool isPlaying { get; private set; }

    public void PlayStart(OrvelBattleMain battle)
    {
        _battle = battle;
        _time = _rest = 0;
        isPlaying = Object.IsOn = true;
        _clips.Play(DefinePaths.INGAME_EFFECT_PREFABNAME_QUESTCLEAREFFECT);
    }

    public void OnTap()
    {
        // A tap at 0.3 s is ignored while the clip runs, one at 0.6 s ends it.
        if (_clips.IsPlaying && _time <= TIME_TAPENABLE)
            return;
        _clips.Finish();
        isPlaying = false;
    }

    public void CharacterJumpStart() => _battle.PartyMembersManagerObj.StartClearMotion();

    protected override void OnFrame()
    {
        _time += Clock.FrameTime;
        // Counts only while the clip stands still, so the last picture stays for half a second
        // before isPlaying falls.
        if (!_clips.IsPlaying)
            _rest += Clock.FrameTime;
        if (_rest > TIME_TAPENABLE)
            isPlaying = false;
    }
}
