namespace Orvel.Rooms;

/// <summary>Why a room could not be made or entered.</summary>
public static class RoomRefusal
{
    public const short NoAnswer = 32761, NoSuchRoom = 32762, NoSeatLeft = 32763, Closed = 32764, Full = 32765, NameTaken = 32766;
}
