/*
 * Fills one row of the effect list, with a picture that depends only on whether the effect helps
 * the party.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>A row for an effect in force.</summary>
public sealed class ActiveEffectParts : Component
{
    private const int ManyTurns = 100;

    private readonly Label _name = null!, _detail = null!, _turns = null!;
    private readonly Image _icon = null!;
    private readonly Sprite? _help, _harm;

    public void SetData(ActiveEffectData effect)
    {
        (_name.Text, _detail.Text) = (effect.Name, effect.Detail);
        // 1 to 99 turns are written out; 0, which means uncounted, and 100 or more leave the label
        // empty.
        _turns.Text = effect.Turns is > 0 and < ManyTurns ? DefineTexts.ActiveEffectTurnExplan(effect.Turns) : "";
        _icon.Sprite = effect.IsBuff ? _help : _harm;
    }
}
