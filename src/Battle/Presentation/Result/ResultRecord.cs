using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>A record of the battle, with a mark if it is the player's best.</summary>
public sealed class ResultRecord : Component
{
    private readonly Label _value = null!, _unit = null!;
    private readonly SceneObject _newMark = null!;

    public void Show(GameResultManager.CResultData.BattleRecord record)
    {
        _value.Text = DefineTexts.Num2TextAddComma(record.Now);
        _value.Color = _unit.Color = record.IsNew ? DefineFontColor.INGAME_RESULT_UPDATEFONTCOLOR : DefineFontColor.INGAME_RESULT_NOUPDATEFONTCOLOR;
        _newMark.IsOn = record.IsNew;
    }
}
