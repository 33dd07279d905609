/*
 * Lets the player copy the members of the current party onto others. SetData lists copies of the
 * other parties, and each one chosen is overwritten and collected in Copies. The caller applies
 * Copies to the real parties only when IsAgreed is true.
 */
using Orvel.Engine;
using Orvel.Game;
using static Orvel.OutGame.FormationSet;

namespace Orvel.OutGame;

/// <summary>Hands the members of a party on to others. Nothing changes until the player has agreed.</summary>
[Screen(DefineOutGameUI.DIALOG_FROMASION_COPY)]
public sealed class Dialog_CopyFormation : Dialogbase
{
    private CopyFormationListScrollItem m_copyBaseView = null!;
    private CopyFormationList m_scrollView = null!;
    private Button m_exectButton = null!;
    private FormationSetData m_currentData = null!;

    /// <summary>The parties that are to get the members, as they would be.</summary>
    public List<FormationSetData> Copies { get; } = [];

    public bool IsAgreed { get; private set; }

    public void SetData(FormationSet parties)
    {
        m_currentData = parties.CurrentViewCenterFormationData;
        m_copyBaseView.Characters = m_scrollView.Characters = parties.CharaCardsData;
        m_copyBaseView.SetData(m_currentData);
        // Rows get fresh copies, so choosing one leaves the real party as it was if the player
        // goes back.
        m_scrollView.SetData(parties.CurrentViewFormations.Where(x => x != m_currentData).Select(static x => new FormationSetData(x)), Copy).Forget(this);
        m_exectButton.IsInteractable = false;
    }

    public override void BackKey() => Hide();

    public void SelectExect()
    {
        IsAgreed = true;
        Hide();
    }

    private void Copy(FormationSetData target)
    {
        if (Copies.Contains(target))
            return;
        // Only characters and equipment are taken over; the target keeps its formationID, by which
        // the caller finds the real party.
        target.DeepCopyValue(m_currentData);
        Copies.Add(target);
        m_scrollView.Refresh();
        m_exectButton.IsInteractable = true;
    }
}
