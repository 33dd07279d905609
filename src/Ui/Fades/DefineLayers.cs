using Orvel.Engine;

namespace Orvel.Game;

/// <summary>What lies over what: the layers of objects and of the picture, and the orders within the interface.</summary>
public static class DefineLayers
{
    public const string CONST_LAYER_UI = "UI";
    public const string CONST_LAYER_FADE = "Fade";

    public const int MenuOrderInLayer = 0;
    public const int EffectOrderInLayer = 10;
    public const int MenuAfterEffectOrderInLayer = 20;
    public const int OverrideOrderInDialogLayer = 30;
    public const int OverrideOrderInDialogOnEffect = 50;
    public const int OverrideOrderInDialogOnEffectOnDialog = 70;
    public const int LoadingOrderInLayer = 1000;
    public const int TopUILayerOrder = 30100;

    /// <summary>Names all layers; once, before anything is loaded.</summary>
    public static void Define()
    {
        ObjectLayer.Define("Default", "Ignore Raycast", "UI", "FallObject", "ShadowObject", "EffectBlock", "Effect3D", "Enemy", "UIWithPP");
        SortingLayer.Define("Default", "Enemy", CONST_LAYER_UI, "2DOutWaku", CONST_LAYER_FADE);
    }

    /// <summary>Lifts an object out of the order of its siblings.</summary>
    public static void SettingOverrideSortingLayer(SceneObject target, int sortingValue)
    {
        var canvas = target.Get<Canvas>() ?? target.Add<Canvas>();
        canvas.IsOn = true;
        canvas.SortingLayer = SortingLayer.Named(CONST_LAYER_UI);
        canvas.Order = sortingValue;
    }

    public static void RemoveOverrideSortingLayer(SceneObject target) => target.Get<Canvas>()?.Destroy();

    /// <summary>Ends as soon as the object is the last of its siblings; it moves nothing itself.</summary>
    public static Task TransformLast(SceneObject target) =>
        Delay.Until(() => target.Parent is not { } parent || target.SiblingIndex == parent.Children.Count - 1, target.EndToken);
}
