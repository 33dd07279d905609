using Orvel.Game;

namespace Orvel.OutGame;

public sealed class CharaVoiceList : RowList<DialogParts_CharaVoiceListItem, CharaVoiceLine>;

/// <summary>A line in the list of those who can play it.</summary>
public sealed record CharaVoiceLine(int Index, CharacterVoiceManager_ListParam Line, CharacterVoiceManager Player)
{
    public bool IsPlaying => Player.GetCurrentPlaying_Index() == Index;
}
