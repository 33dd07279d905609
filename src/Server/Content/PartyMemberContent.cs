namespace Orvel.Server.Content;

/// <summary>A character of the first party and the weapon it wears.</summary>
sealed record PartyMemberContent(int Character, int Weapon);
