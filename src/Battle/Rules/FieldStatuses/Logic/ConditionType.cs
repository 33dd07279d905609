namespace Orvel.InGame;

public enum ConditionType { Buff, Debuff }
