namespace Orvel.Game;

public readonly record struct LudriaStatus(bool inMaintenance, bool isAuthFailed);
