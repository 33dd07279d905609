/*
 * Binds the generic row list to reward data and its row type.
 */
using Orvel.Game;

namespace Orvel.OutGame;

public sealed class DailyRewardScrollView : RowList<DailyRewardDetailScrollItemPresenter, Icon_Reward.Data>;
