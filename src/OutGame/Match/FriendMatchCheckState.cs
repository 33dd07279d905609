namespace Orvel.OutGame;

/// <summary>The steps by which two friends agree to begin: the host asks, the guest answers.</summary>
public enum FriendMatchCheckState
{
    Default = 0,
    GuestCheck = 1,
    GuestResult_OK = 11,
    GuestResult_NG = 12,
}
