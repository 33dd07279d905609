/*
 * Runs the laboratory screen, where relics are shown and small characters stand about. Init sets
 * up the header and music, shows the relics and starts the characters in the background. Choosing
 * a relic opens Dialog_RelicBuildUp with its ID and colour. ShowCharacters loads Minery and
 * perhaps one visitor, who then walks between two places until the screen is gone.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The laboratory of relics, whose light strengthens all characters of an attribute or a weapon.</summary>
[Screen(DefineOutGameUI.RELIC_LABO, IsCurtained = true)]
public sealed class OutGame_RelicLabo : Menubase
{
    private const int MINERY_ID = 10600100;
    private const float MOVESPEED = 60, CHARA_WAIT_TIME_MIN = 3, CHARA_WAIT_TIME_MAX = 5;

    private RelicUnit[] _relics = [];
    private OutGame_MiniCharaManager miniCharaManager = null!;
    private SceneObject characterMoveLeftTransform = null!;
    private SceneObject characterMoveRightTransform = null!;

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData
        {
            m_DisplayOffHeader = true,
            m_DisplayOffFooter = true,
            m_DisplayOffBackKey = true,
            m_Music = DefineAudio.BGM_ID.OUT_SKILLBOARD,
        });
        UpdateData();
        // Not awaited, so loading ends without waiting for the characters.
        ShowCharacters().Forget(this);
        MenuController.Instance.EndLoading(this);
    }

    public override void BackCash_Call() => UpdateData();

    public void OnHelp() => FeatureExplanations.Show<OutGame_RelicLabo>();

    private void UpdateData()
    {
        foreach (var relic in _relics)
            relic.Show(OpenRelicBuildUpDialog);
    }

    private static void OpenRelicBuildUpDialog(RelicUnit relic) =>
        Manager_MenuAndDialog.Instance.CreateDialog<Dialog_RelicBuildUp>(dialog => dialog.SetData(relic.RelicID, relic.RelicColor));

    /// <summary>Minery is always there. The first of the party looks round, unless that is Minery.</summary>
    private async Task ShowCharacters()
    {
        // Take comes before Where: if Minery leads the party there is no visitor, and the second
        // member does not step in. It also keeps Minery from being loaded twice.
        var visitors = OutGame_MiniCharaManager.GetPlayerFormationMasterIds().Take(1).Where(static id => id != MINERY_ID);
        // The pattern asks for exactly two characters and picks the second; with Minery alone, or
        // after a failed load, nobody walks.
        if (!await miniCharaManager.LoadCharaData([MINERY_ID, .. visitors]) || miniCharaManager.MiniCharaControllerList is not [_, var visitor])
            return;
        while (this.IsAlive())
        {
            await Walk(visitor, characterMoveLeftTransform);
            await Walk(visitor, characterMoveRightTransform);
        }
    }

    /// <summary>
    /// Waits 3 to 5 seconds, then walks to the place and rests. The walking motion loops, so it
    /// lasts for any distance until Rest. EndToken is handed to each wait, so that none has to
    /// outlast the screen.
    /// </summary>
    private async Task Walk(OutGame_MiniCharaController visitor, SceneObject place)
    {
        await Delay.Seconds(RandomSource.Shared.Next(CHARA_WAIT_TIME_MIN, CHARA_WAIT_TIME_MAX), EndToken);
        await visitor.AsyncMotionWalk(EndToken, isLooping: true);
        await visitor.Move(place, MOVESPEED, EndToken);
        visitor.Rest();
    }
}
