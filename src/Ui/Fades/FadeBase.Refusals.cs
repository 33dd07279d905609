/*
 * Logs why Start_FadeIn or Start_FadeOut turned a call down; the overlay's state stays as it was.
 */
using Orvel.Engine;

namespace Orvel.Game;

public partial class FadeBase
{
    private const string PREFIX = "[FadeBase]";

    private void RefuseFadeIn()
    {
        // The other branch means FADE_IN or ACTIVE, where the overlay is coming or already there.
        if (IsFadeOut)
            Log.Error($"{PREFIX}===== Cant FadeIn : イレギュラー対応で処理を実行しません\nフェードアウト実行中にフェードインを試みています。前後の処理を確認してください。[{FadeState}]");
        else
            Log.Warning($"{PREFIX}===== Cant FadeIn : {(IsFadeIn ? "フェードイン実行中です。" : "アクティブ状態です。")}\n呼びだしている方が必要があれば修正してください。[{FadeState}]");
    }

    private void RefuseFadeOut()
    {
        // Start_FadeOut accepts FADE_IN and ACTIVE, so the other branch means NOT_ACTIVE.
        if (IsFadeOut)
            Log.Warning($"{PREFIX}===== Cant FadeOut : フェードアウト実行中です。\n呼びだしている方が必要があれば修正してください。[{FadeState}]");
        else
            Log.Error($"{PREFIX}===== Cant FadeOut : イレギュラー対応で処理を実行しません\n何も表示されていない状態でフェードアウトを試みています。前後の処理を確認してください。[{FadeState}]");
    }
}
