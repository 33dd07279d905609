using CharaName = Orvel.Game.DefineTutorialQuotes.CharaName;

namespace Orvel.OutGame;

/// <summary>What somebody says who leads the player through the screens.</summary>
/// <param name="Voice">0 for none.</param>
public sealed record TutorialPage(CharaName Speaker, string Face, int Voice, string Text);
