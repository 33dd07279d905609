/*
 * Shows the damage of another player's blow at the given place; seats count from 0 but number
 * sprites from 1, so seat 2 takes sprite 3.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The damage of another player's blow, with his number.</summary>
public sealed class CoopDamageText : Component
{
    private readonly Image _player = null!;

    public void Show(Vector2 place, int damage, int seat)
    {
        _player.Sprite = Resources.Sprites.Find(DefineTexture.COOP_INGAME_PLAYER_NUMBER_FOR_DAMAGE_TEXT(seat + 1));
        this.Get<AttackDamageText>()!.SetModeSingleDamage(place, damage, AttackDamageText.DAMAGETYPE_NORMAL);
    }
}
