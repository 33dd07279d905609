using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>Which quest was played, and for how long.</summary>
public sealed class GameResult_QuestViewManager : Component
{
    private readonly Label _name = null!, _time = null!;

    public void SetParameterEx(string name, float seconds) => (_name.Text, _time.Text) = (name, DefineTexts.INGAMERESULT_CLEAR_TIME_TEXT(seconds));
}
