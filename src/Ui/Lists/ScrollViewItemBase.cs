using Orvel.Engine;

namespace Orvel.Game;

/// <summary>A cell of an <see cref="ExtendsScrollView"/>.</summary>
public class ScrollViewItemBase : Component;
