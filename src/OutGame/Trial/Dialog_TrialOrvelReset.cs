using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The trial begins anew, and harder.</summary>
[Screen(DefineOutGameUI.DIALOG_TRIAL_ORVEL_RESET)]
public sealed class Dialog_TrialOrvelReset : Dialog_OneButton;
