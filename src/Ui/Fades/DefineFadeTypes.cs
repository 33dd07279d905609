namespace Orvel.Game;

/// <summary>Which screens open behind a loading view.</summary>
public static class DefineFadeTypes
{
    public static FadeManager.LoadingType CheckFadeMode(Type screen) =>
        ScreenAttribute.Of(screen).IsCurtained ? FadeManager.LoadingType.LongLoading : FadeManager.LoadingType.None;

    /// <summary>Dialogs open over what is there.</summary>
    public static FadeManager.LoadingType CheckFadeMode_Dialog() => FadeManager.LoadingType.None;
}
