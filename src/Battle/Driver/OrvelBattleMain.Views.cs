using System.Collections;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>What is shown where: the view of the whole structure, and the blocks' way to the effect camera and back.</summary>
public abstract partial class OrvelBattleMain
{
    private const float EffectCameraRestSize = 5, StructureFadeTime = 0.25f;

    /// <summary>The whole structure is looked at, without displays.</summary>
    public bool isOrvelViewMode { get; private set; }

    /// <summary>Not while the player looks at a structure, nor behind the result.</summary>
    public bool AreDisplaysShown { get; private set; } = true;

    /// <summary>The blocks are hidden behind a cut-in.</summary>
    public bool AlphaHiddenMode { get; private set; }

    /// <summary>An attack has lifted the blocks to the effect camera.</summary>
    public bool isLayerBlocksEffect3D { get; private set; }

    public void SetOrvelViewMode(bool on)
    {
        isOrvelViewMode = on;
        if (on)
            LineManagerObj.UnvisibleLine(false);
        else
            LineManagerObj.VisibleLine();
        SetAllUI(!on);
        EnemySetVisibleAll(!on);
    }

    public void TurnOffAllUI() => SetAllUI(false);

    public void SwitchNextBlock(bool onFlag)
    {
        if (!IsMatchOpponentOrvel)
            blockController.NextBlockObj?.Object.IsOn = onFlag;
    }

    public void EnemySetVisibleAll(bool visible) => EnemysManagerObj.SetVisibleForPlaying(visible);

    public void EnemyAllUnvisible() => EnemysManagerObj.AllUnvisible();

    /// <summary>The held block leaves before the result is shown.</summary>
    public void HideLastBlockAndUI()
    {
        if (blockController.GeneOrvelObject is not { } held)
            return;
        held.Object.IsOn = false;
        blockController.GeneOrvelObject = blockController.ForGuideOrvelObject = null;
    }

    public void ChangeLayerBlocksToEffect(bool setFlag)
    {
        isLayerBlocksEffect3D = setFlag;
        var layer = ObjectLayer.Named(setFlag ? "Effect3D" : OrvelObjectBase.INGAMEBLOCK_LAYER_VISIBLE);
        if (setFlag)
            LiftEffectCamera();
        else
            EnemysManagerObj.ChangeLayerEffectToEnemy();
        baseGroundManager.SwitchLayer(layer);
        fieldStatusManagerObj.FieldStatusViewManagerObj.SwitchFogLayer(layer);
        if (!blockController.IsClearEffectViewMode)
            foreach (var placed in blockController.SpawnorvelObjects)
                placed.SwitchLayer(layer);
        if (!setFlag)
            effect3DCamera.Size = EffectCameraRestSize;
    }

    public void AllOrvelAlphaHidden(bool isSetHidden)
    {
        AlphaHiddenMode = isSetHidden;
        foreach (var placed in blockController.SpawnorvelObjects)
            placed.OrvelAlphaHidden(isSetHidden);
        baseGroundManager.getUseBackGround()?.OrvelAlphaHidden(isSetHidden);
    }

    /// <summary>The battle is over: nothing lies over the structure any more, and it stays as it stands.</summary>
    public void ClearField()
    {
        fieldStatusManagerObj.ClearedReset();
        blockController.RockBlockAllForResultOrvelView(true);
    }

    /// <summary>Makes room for the call of victory; <see cref="AllOrvelAlphaHidden"/> brings it back.</summary>
    public IEnumerator FadeOutStructure()
    {
        foreach (var placed in blockController.SpawnorvelObjects)
            Tween.Fade(placed.Object, 0, StructureFadeTime);
        if (baseGroundManager.getUseBackGround() is { } ground)
            Tween.Fade(ground.Object, 0, StructureFadeTime);
        yield return Wait.Seconds(StructureFadeTime);
    }

    /// <summary>Switches the touches of the canvases that a story covers.</summary>
    public void SetCanvasGraphicRaycasterEnabled(bool enabled)
    {
        foreach (var canvas in ADVOffCanvasList)
            canvas.IsTouchable = enabled;
    }

    public static void SetLayerRecursively(SceneObject obj, ObjectLayer layer)
    {
        obj.Layer = layer;
        foreach (var child in obj.Children)
            SetLayerRecursively(child, layer);
    }

    private void SetAllUI(bool on)
    {
        AreDisplaysShown = on;
        uiController.DisplayUIOnField(on);
        SwitchNextBlock(on);
        if (blockController.LastSpawnOrvelObject is { isSetted: false } last)
            last.Object.IsOn = on;
        uiController.DisplayUIMain(on);
    }

    private void LiftEffectCamera()
    {
        effect3DCamera.Size = mainCamera.Size;
        CameraMoveObj.m_EffectCameraMng.GetCameraMovePositionObject().WorldPosition = mainCameraPositionBase;
        EnemysManagerObj.ChangeLayerEnemyToEffect(mainCamera.Size);
    }
}
