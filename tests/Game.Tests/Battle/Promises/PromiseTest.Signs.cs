/*
 * Compares the icons and the listed effects that the player sees with the strengths that a skill's
 * text promises. The text is read once for the given turn; the result goes to the check of real
 * strengths, then to the icons of each member and living enemy, and last to the list of active
 * effects.
 */
using Orvel.Engine;
using Orvel.InGame;

namespace Orvel.Game.Tests.Battle;

/// <summary>What the player sees of somebody's strength.</summary>
public abstract partial class PromiseTest
{
    /// <summary>
    /// Skill power and maximum HP have no row here, so no icon is asked for them.
    /// </summary>
    private static readonly (string What, int More, int Less)[] Signs =
    [
        ("ATK", BuffIconViewManager.BUFFICON_NUM_ATK_Up, BuffIconViewManager.BUFFICON_NUM_ATK_Down),
        ("TA", BuffIconViewManager.BUFFICON_NUM_TA_Up, BuffIconViewManager.BUFFICON_NUM_TA_Down),
        ("ダメージ", BuffIconViewManager.BUFFICON_NUM_DMG_Up, BuffIconViewManager.BUFFICON_NUM_DMG_Down),
        ("受けるダメージ", BuffIconViewManager.BUFFICON_NUM_TAKEN_DMG_Up, BuffIconViewManager.BUFFICON_NUM_TAKEN_DMG_Down),
    ];

    /// <summary>Strengths that a skill has promised are there, and are seen.</summary>
    private protected void LookAtStrengths(PromisedText text, Strengths before, object owner, int turn)
    {
        var promised = ReadStrengths(text, owner, turn);
        ExpectStrengths(text, before, promised);
        // Those to whom nothing is promised are looked at too, and must wear none of these signs.
        foreach (var one in (Component[])[.. Party.partyCharas, .. Battle.EnemysManagerObj.GetEnemyAliveList()])
            ExpectSigns(text, one, Array.FindAll(promised, x => x.Whose.Contains(one)));
        // The first entry of the list belongs to no member; the rest are paired with the members
        // by position. Each promise must be listed with the turns still left.
        foreach (var (member, (_, effects)) in Party.partyCharas.Zip(ActiveEffectData.List(Battle).Skip(1)))
            Assert.All(promised.Where(x => x.Whose.Contains(member)), x => Assert.Contains(effects, listed => listed.Turns == x.Turns));
    }

    private static void ExpectSigns(PromisedText text, Component one, Strengthening[] promised)
    {
        var worn = one.Below<BuffIconViewManager>(withInactive: true)!.AllBelow<Image>().ConvertAll(static x => x.Sprite);
        foreach (var (what, more, less) in Signs)
        {
            // More ATK asks for the sign of more and forbids the one of less.
            text.Expect($"a sign for more {what} at {one}", Array.Exists(promised, x => x.What == what && x.Share > 0), IsWorn(more));
            text.Expect($"a sign for less {what} at {one}", Array.Exists(promised, x => x.What == what && x.Share < 0), IsWorn(less));
        }

        bool IsWorn(int sign) => worn.Contains(Resources.Sprites.Find(BuffIconViewManager.ICONNAMELIST[sign]));
    }
}
