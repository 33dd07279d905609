using System.Numerics;
using Orvel.Engine;
using Orvel.InGame;

namespace Orvel.Game.Tests.Battle;

/// <summary>Does what nobody would think of: throws blocks anywhere, uses whatever is ready, changes speed and mode at any moment.</summary>
internal sealed class RandomPlayer(OrvelBattleMain battle, int seed)
{
    private readonly Random _chance = new(seed);
    private long _lastTouch;

    private OrvelBattleTouchManager Touch => battle.OrvelBattleTouchManagerObj;

    /// <summary>One deed with the held block.</summary>
    public void Act()
    {
        var held = battle.blockController.GeneOrvelObject!;
        switch (_chance.Next(10))
        {
            case 0:
                battle.OnActiveSkillUse(_chance.Next(6));
                break;
            case 1:
                battle.OnBeginnerSupportUse();
                break;
            case 2:
                battle.uiController.OnTargetButtonByEnemyManager(_chance.Next(4));
                break;
            case 3:
                battle.uiController.SetAutoMode(_chance.Next(3) == 0);
                break;
            default:
                held.Object.Angle -= 30 * _chance.Next(12);
                held.Object.WorldPosition = new Vector2((_chance.NextSingle() - 0.5f) * (_chance.Next(4) == 0 ? 6 : 1.5f), held.Object.WorldPosition.Y);
                Touch.Drop(held);
                break;
        }
    }

    /// <summary>What may come at any time.</summary>
    public void Disturb()
    {
        if (_chance.Next(200) == 0)
            battle.uiController.SetFastMode(_chance.Next(2) == 0);
        if (_chance.Next(300) == 0 && Clock.Frame > _lastTouch)
            Touch.OpenMenu();
        if (Touch.IsInGameMenuOpen() && _chance.Next(20) == 0)
            Touch.MenuBackKey();
        else if (battle.uimanager.isDialogOpen && !battle.isSettled && _chance.Next(20) == 0)
            battle.uimanager.DialogBackKey();
        else if (!Touch.IsInGameMenuOpen() && !battle.isSettled && _chance.Next(60) == 0)
            Swipe(finger: _chance.Next(2));
    }

    /// <summary>From anywhere below the menu's button to anywhere, fast or slow. It never meets the menu, which leads out of the battle.</summary>
    private void Swipe(int finger)
    {
        Vector2 from = new(_chance.Next(1080), _chance.Next(1700)), to = new(_chance.Next(1080), _chance.Next(1700));
        var steps = _chance.Next(20);
        _lastTouch = Math.Max(_lastTouch, Clock.Frame) + steps + 3;
        TouchSource.Begin(finger, from);
        for (; steps > 0; steps--)
            TouchSource.Move(finger, Vector2.Lerp(to, from, steps / 20f));
        TouchSource.End(finger, to);
    }
}
