/*
 * Names the frame sizes among which DialogBaseSizeExtends.FitDialogSize chooses.
 */
namespace Orvel.Game;

public enum DialogSize
{
    Small = 0,
    Medium = 1,
    Large = 2,
}
