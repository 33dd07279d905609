using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The ways on from a character: to what makes it grow, and to what there is to know about it.</summary>
public sealed partial class OutGame_CharacterDetailUI
{
    private CharacterVoiceManager? m_voiceCotrolls;

    private static Manager_MenuAndDialog Screens => Manager_MenuAndDialog.Instance;

    public void ToSkillBord()
    {
        if (this.IsApproval())
            Screens.CreateMenu<OutGame_SkillBoard>();
    }

    public void ToNextLevelUpDialog() => Run(async () =>
    {
        await Screens.ShowDialog<Dialog_CharacterLevelUp>(dialog => dialog.SetData(m_characterData));
        ShowGrowth();
    });

    public void ToCrystalBuffView() => Run(() => Screens.ShowDialog<Dialog_CrystalBuffView>(dialog => dialog.SetData(
        m_characterData.Status, CrystalBuffModel.CreateModels(PlayerDataStore.DataStore.PlayerCrystals.Values).Where(x => x.IsBuffTarget(m_characterData)).OrderBy(static x => x.ID))));

    public void ToResistDetailDialog() => Run(() => Screens.ShowDialog<Dialog_ResistDetail>(dialog => dialog.SetData(m_characterData.registIDs)));

    /// <summary>The lines are loaded when the player first asks for them.</summary>
    public void ToCharaVoice() => Run(async () =>
    {
        if (m_voiceCotrolls == null)
        {
            m_voiceCotrolls = new(m_characterData.voiceId, CharacterVoices.GetCharaViceList(m_characterData));
            await m_voiceCotrolls.VoicePreLoadRun();
        }
        await Screens.ShowDialog<Dialog_CharVoice>(dialog => dialog.SetData(m_voiceCotrolls));
    });

    /// <summary>One thing at a time.</summary>
    private void Run(Func<Task> action)
    {
        if (this.IsApproval())
            RunAlone(action).Forget(this);
    }

    private async Task RunAlone(Func<Task> action)
    {
        using var busy = this.OpenUnApprovalScope();
        await action();
    }
}
