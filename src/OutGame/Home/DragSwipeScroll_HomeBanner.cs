using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The strip of the banners at home.</summary>
public sealed class DragSwipeScroll_HomeBanner : DragSwipeScroll<Image, Home_BannerManager>;
