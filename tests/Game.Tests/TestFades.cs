/*
 * Builds a FadeManager for tests from a small prefab text instead of the shipped one.
 */
using Orvel.Engine;

namespace Orvel.Game.Tests;

/// <summary>The overlays without their looks.</summary>
internal static class TestFades
{
    /// <summary>
    /// The arrows put objects and components into the named fields of the component around them.
    /// Each fade needs a look with a Group, which serves as both _hideObject and _canvasGroup.
    /// </summary>
    private const string Text = """
        world FadeManager
            object white -> whiteFade with FadeBase
                object look with Group -> _hideObject -> _canvasGroup
            object black -> blackFade with FadeBase
                object look with Group -> _hideObject -> _canvasGroup
            object errors -> errorDialogSetPlace
            object short -> loading_half with FadeBase
                object look with Group -> _hideObject -> _canvasGroup
            object download -> downloading with DownLoading
                object look with Group -> _hideObject -> _canvasGroup
            object long -> loading with Loading  _FadeInTime 0.1  _FadeOutTime 0.1
                object look with Group -> _hideObject -> _canvasGroup
                    object curtain with Curtain -> _curtain
                    object company with Group -> _company
        """;

    /// <summary>
    /// Resources.Texts is replaced and not put back, so after this call only the Fades prefab can
    /// be loaded until someone sets another archive.
    /// </summary>
    public static FadeManager Make()
    {
        Resources.Texts = new TextArchive();
        Resources.Texts.Add("Fades.prefab", "Fades.prefab", Text);
        return Prefab.Load("Fades").Make<FadeManager>();
    }
}
