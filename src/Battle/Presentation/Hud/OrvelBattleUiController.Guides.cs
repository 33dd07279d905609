using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>What shows round the held block and the falling one.</summary>
public partial class OrvelBattleUiController
{
    private const float RotationBanTime = 1, BesideBlock = 0.1f;

    /// <summary>Where to drop the block, and that it can be moved.</summary>
    public void OpeGuideImageUpdate()
    {
        var isShown = !battleMain.IsMatchOpponentOrvel && Blocks is { isFall: false, GeneOrvelObject: not null }
            && battleMain is { AlphaHiddenMode: false, isSettled: false, isOrvelViewMode: false };
        battleMain.OpeGuideDrop?.IsOn = isShown;
        battleMain.OpeGuideXMove?.IsOn = isShown;
        if (isShown)
            Surround(Blocks.GeneOrvelObject!.Collider.Bounds);
    }

    /// <summary>One mark hangs below the block, and one stands at each side. Before the belly of a boss they need a dark ground.</summary>
    private void Surround(Area block)
    {
        battleMain.OpeGuideDrop?.WorldPosition = new(block.Middle.X, block.Min.Y);
        if (battleMain.OpeGuideXMove is not { Children: [var halo, var start, var end] })
            return;
        halo.IsOn = battleMain.EnemysManagerObj.isBossWave();
        halo.WorldPosition = block.Middle;
        start.WorldPosition = new(block.Min.X, block.Middle.Y);
        end.WorldPosition = new(block.Max.X, block.Middle.Y);
    }

    /// <summary>The band of light below the block.</summary>
    public void BlockFallGuideUpdate()
    {
        if (battleMain.IsMatchOpponentOrvel || battleMain.AlphaHiddenMode || battleMain.isSettled || Blocks.ForGuideOrvelObject is not { } block)
        {
            battleMain.guideManager.SetVisibleOff();
            return;
        }
        var bounds = block.Collider.Bounds;
        var height = block.Object.WorldPosition.Y;
        var length = battleMain.guideManager.UpdateGuideLineLength(battleMain.PartyMembersManagerObj.partyCharas);
        battleMain.guideManager.SetPoint(bounds.Min.X, bounds.Max.X, height, height - length);
    }

    /// <summary>Warns of a block that is about to slip off.</summary>
    public void UpdateBlockWarning()
    {
        battleMain.isWarningFallBlock = Blocks.CheckWarningFallBlock(battleMain.baseGroundManager.getSafeArea());
        if (battleMain.warningEffect is not { } warning)
            return;
        warning.IsOn = battleMain.isWarningFallBlock;
        if (battleMain.isWarningFallBlock && Blocks.LastSpawnOrvelObject != null)
            warning.WorldPosition = Blocks.GetWarningEffectPos();
    }

    /// <summary>The block cannot be turned.</summary>
    public void RotBanViewStart()
    {
        var mark = uiManager.EnemyDisturbEffectManager.Play(EnemyDisturbEffectManager.EnemyDisturb.Norotation_OpeUI, isOneShot: false, null);
        mark.Object.Destroy(after: RotationBanTime);
        if (Blocks.GeneOrvelObject?.Collider.Bounds is { } block)
            mark.Object.WorldPosition = new(block.Max.X + BesideBlock, block.Max.Y);
    }
}
