namespace Orvel.Game;

/// <summary>Has a say in whether something may begin: by a test, by counting what runs, or by both.</summary>
public interface IApprover;
