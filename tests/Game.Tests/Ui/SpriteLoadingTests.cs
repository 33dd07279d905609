/*
 * Checks that a request for a missing picture ends in an error and a null sprite instead of
 * waiting for ever.
 */
using Orvel.Engine;

namespace Orvel.Game.Tests.Ui;

public class SpriteLoadingTests : GameTest
{
    [Fact]
    public void A_picture_that_is_missing_keeps_nobody_waiting()
    {
        var sprites = new SceneObject("sprites").Add<Manager_LoadSprite>();
        var told = new List<LoadStatus>();
        var first = sprites.GetSprite("no/picture.png", told.Add);
        // Asking again for the same path hands back the entry already made.
        Assert.Same(first, sprites.GetSprite("no/picture.png"));
        var second = sprites.GetSprite("none/either.png");

        Run(Delay.Until(() => !second.IsNeedWait));

        Assert.Equal([LoadStatus.Error], told);
        Assert.Null(Run(sprites.GetSpriteAsync("no/picture.png")));
    }
}
