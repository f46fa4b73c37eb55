namespace Orvanta.Engine.Synthesis;

/// <summary>One note of a score. Times are in seconds, the pitch in semitones with 69 for the A of the tuning fork.</summary>
readonly record struct Note(double Start, double Length, float Pitch, float Strength, Instrument Instrument);
