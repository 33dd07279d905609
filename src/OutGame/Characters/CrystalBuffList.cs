/*
 * Ties the generic row list to crystal rows and their models.
 */
using Orvel.Game;

namespace Orvel.OutGame;

public sealed class CrystalBuffList : RowList<DialogParts_CrystalItem, CrystalBuffModel>;
