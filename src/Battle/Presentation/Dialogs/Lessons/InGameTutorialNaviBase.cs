/*
 * Writes out a text over time. Setup takes the words from the label and empties it, OnFrame adds
 * the time passed and shows as many letters as Spoken allows, and OnTap either jumps to the end or
 * closes. _time alone holds the progress. The back key only brings up a message, so the player has
 * to tap his way through.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>A companion tells the player something, letter by letter. A tap shows the whole text, the next one closes it.</summary>
public sealed class InGameTutorialNaviBase : InGameDialogBase
{
    private const float TEXTSPEED = 30;
    private const string PLAYERNAME_REPLACE_STRING = "<player_name>";

    private readonly Figure _speaker = null!;
    private readonly int _character, _voice;
    private readonly string _face = "";
    private readonly Label _text = null!;

    private string _words = "";
    private float _time;

    /// <summary>
    /// At 30 letters a second, half a second gives 15. The length of the text is the upper limit,
    /// which keeps the slice in OnFrame within range.
    /// </summary>
    private int Spoken => (int)MathF.Min(_time * TEXTSPEED, _words.Length);

    public override void Setup(OrvelBattleMain battle)
    {
        base.Setup(battle);
        // Must be read before the label is emptied below, as the label is the source of the words.
        _words = _text.Text.Replace(PLAYERNAME_REPLACE_STRING, PlayerDataStore.DataStore.Player.name.AsPlain());
        _text.Text = "";
        Resources.Load<Skeleton>(DefinePaths.INGAME_MINICHARA_SKELETONPATH(_character), SetSpeaker, static error => Log.Warning(error.Message));
        if (_voice != 0)
            battle.PlayVoiceMain(_character, _voice);
    }

    public void OnTap()
    {
        // The extra second keeps rounding from holding back the last letter: 60 letters set _time
        // to 3, where 2 would just do. The next frame then shows the whole text.
        if (Spoken < _words.Length)
            _time = _words.Length / TEXTSPEED + 1;
        else if (Choose())
        {
            battleMainObj.PlaySEMain(DefineAudio.ASSETNAME_SE_CMN_TAP_SMALL);
            // Called at the tap itself, while the dialog is still moving out;
            // InGameTutorialDialogBase waits for HideEvent instead.
            battleMainObj.uiController.OnCloseTutorialDialog();
        }
    }

    public override void BackKey() => FadeManager.InstanceOrNone?.ShowErrorActionMessage();

    protected override void OnFrame()
    {
        base.OnFrame();
        _time += Clock.FrameTime;
        if (_text.Text.Length < _words.Length)
            _text.Text = _words[..Spoken];
    }

    private void SetSpeaker(Skeleton skeleton)
    {
        _speaker.Skeleton = skeleton;
        _speaker.Play("idle");
        if (_speaker.HasAttachment("face", _face))
            _speaker.Show("face", _face);
    }
}
