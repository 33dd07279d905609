/*
 * Selects how Tone makes its raw samples, before filter, drive and loudness.
 */
namespace Orvel.Engine;

internal enum ToneSource
{
    Wave,
    Pulse,
    Noise,
    Pluck,
}
