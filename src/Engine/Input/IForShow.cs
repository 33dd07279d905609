namespace Orvel.Engine;

/// <summary>A component of something that is there to be looked at: touches pass through its object and everything below.</summary>
public interface IForShow;
