namespace Orvel.Game;

/// <summary>A page that comes and goes quickly, because nobody has asked for it.</summary>
[Screen(DefineOutGameUI.Dialog_NoticeWebView)]
public class Dialog_NoticeWebView : Dialog_WebView
{
    public override float ANIMATION_TIME => 0.1f;
}
