using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>Gives a hint after a lost battle.</summary>
public sealed class InGameQuestAdviceDialog : InGameDialogBase
{
    private readonly Image _picture = null!;
    private readonly SceneObject _go = null!;

    private Action _closed = null!;
    private Action<DefineEtc.MISSION_GOTO>? _followed;
    private DefineEtc.MISSION_GOTO _screen;

    /// <param name="followed">Called instead with the screen where the player wants to follow the hint; none where he cannot go there.</param>
    public void SetData(int hint, Action closed, Action<DefineEtc.MISSION_GOTO>? followed)
    {
        (_closed, _followed, _screen) = (closed, followed, DefeatHints.ScreenOf(hint));
        _go.IsOn = followed != null && _screen != DefineEtc.MISSION_GOTO.NONE;
        Resources.Load<Sprite>(DefinePaths.QUEST_ADVICE_IMAGE_PATH(hint), x => _picture.Sprite = x, static error => Log.Warning(error.Message));
    }

    public void OnClick()
    {
        if (Choose())
            _closed();
    }

    public void OnGo()
    {
        if (Choose())
            _followed?.Invoke(_screen);
    }

    public override void BackKey() => OnClick();
}
