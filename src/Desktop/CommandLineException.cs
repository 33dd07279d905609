/*
 * Carries the sentence that Main prints before ending with code 2.
 */
namespace Orvel;

internal sealed class CommandLineException(string message) : Exception(message);
