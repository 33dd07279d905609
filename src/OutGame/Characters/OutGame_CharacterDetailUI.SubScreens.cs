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
            Screens.CreateMenu<OutGame_SkillBoard>(board => board.SetData(m_characterData));
    }

    public void ToNextLevelUpDialog() => this.RunAlone(async () =>
    {
        await Screens.ShowDialog<Dialog_CharacterLevelUp>(dialog => dialog.SetData(m_characterData));
        ShowGrowth();
    });

    public void ToCrystalBuffView() => this.RunAlone(() => Screens.ShowDialog<Dialog_CrystalBuffView>(dialog => dialog.SetData(
        m_characterData.Status, CrystalBuffModel.CreateModels(PlayerDataStore.DataStore.PlayerCrystals.Values).Where(x => x.IsBuffTarget(m_characterData)).OrderBy(static x => x.ID))));

    public void ToResistDetailDialog() => this.RunAlone(() => Screens.ShowDialog<Dialog_ResistDetail>(dialog => dialog.SetData(m_characterData.registIDs)));

    /// <summary>The lines are loaded when the player first asks for them.</summary>
    public void ToCharaVoice() => this.RunAlone(async () =>
    {
        if (m_voiceCotrolls == null)
        {
            m_voiceCotrolls = new(m_characterData.voiceId, CharacterVoices.GetCharaViceList(m_characterData));
            await m_voiceCotrolls.VoicePreLoadRun();
        }
        await Screens.ShowDialog<Dialog_CharVoice>(dialog => dialog.SetData(m_voiceCotrolls));
    });
}
