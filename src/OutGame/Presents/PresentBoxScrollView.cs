/*
 * Lists presents, one row each; RowList does the work.
 */
using Orvel.Game;
using Orvel.Messages;

namespace Orvel.OutGame;

public sealed class PresentBoxScrollView : RowList<PresentBoxScrollItem, PlayerPresent>;
