using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>Gives a hint after a lost battle.</summary>
public sealed class InGameQuestAdviceDialog : InGameDialogBase
{
    private readonly Image _picture = null!;

    private Action _closed = null!;

    public void SetData(int hint, Action closed)
    {
        _closed = closed;
        Resources.Load<Sprite>(DefinePaths.QUEST_ADVICE_IMAGE_PATH(hint), x => _picture.Sprite = x, static error => Log.Warning(error.Message));
    }

    public void OnClick()
    {
        if (Choose())
            _closed();
    }

    public override void BackKey() => OnClick();
}
