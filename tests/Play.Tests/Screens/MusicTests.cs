/*
 * Walks through the menus and compares the music that plays with the one expected for each. Open
 * puts a screen on top and Leave takes the topmost away, so the calls depend on their order: after
 * four screens are opened, the four Leave calls uncover Menu_Profile, OutGame_FreeMatchTop,
 * OutGame_MatchTop and home in turn.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;
using static Orvel.Game.DefineAudio.BGM_ID;

namespace Orvel.Play.Tests.Screens;

public class MusicTests
{
    [Fact]
    public void Each_screen_has_its_music_also_for_who_comes_back_to_it() => ScreenHere.Play(Veteran.Arrange, static async screens =>
    {
        await Open<OutGame_MatchTop>(OUT_MATCH);
        await Open<OutGame_FreeMatchTop>(OUT_MATCH);
        await Open<Menu_Profile>(OUT_MATCH);
        await Open<OutGame_GameMenuTop>(OUT_HOME);
        await Leave(OUT_MATCH);
        await Leave(OUT_MATCH);
        await Leave(OUT_MATCH);
        await Leave(OUT_HOME);
        await Open<OutGame_BuildUpUI>(OUT_HOME);
        await Open<OutGame_RelicLabo>(OUT_SKILLBOARD);
        await Leave(OUT_HOME);
        await Open<OutGame_GachaTop>(OUT_GACHA);

        Task Open<T>(DefineAudio.BGM_ID expected) where T : Menubase
        {
            screens.CreateMenu<T>();
            return Hear(expected);
        }

        static Task Leave(DefineAudio.BGM_ID expected)
        {
            MenuController.Instance.BackCashe(MenuController.Instance.TopScreen);
            return Hear(expected);
        }

        // Waits until the MenuController is quiet, since the music is settled only when the change
        // of screens is over. The ID serves as index into BGM_NAME.
        static async Task Hear(DefineAudio.BGM_ID expected)
        {
            await Delay.Until(static () => MenuController.Instance.IsQuiet);
            Assert.Equal(DefineAudio.BGM_NAME[(int)expected], AudioManager.Instance.GetBGMName());
        }
    });
}
