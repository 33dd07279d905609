using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Passes a text on to friends. A desktop has no sheet for that: the text goes to the clipboard, and the player is told.</summary>
public static class NativeShareHelper
{
    public static void ShareText(string text)
    {
        Device.SetClipboard(text);
        Notice.Show("コピーしました。はりつけて、友だちに送ろう！");
    }
}
