/*
 * Gives the sound types without any sound: a Clip made from a text keeps none of it, and Play
 * returns a Playing already over.
 */
namespace Kestova.Engine;

public sealed class Clip { public string Name => ""; public float Length => 0; [return: System.Diagnostics.CodeAnalysis.NotNullIfNotNull(nameof(name))] public static implicit operator Clip?(string? name) => name is null ? null : new(); }
public sealed class Playing { public void Stop() { } public float Volume; public bool IsOver => true; }
public sealed class Mixer { public Playing Play(Clip clip, float volume = 1, float pitch = 1, bool loop = false, float from = 0) => new(); }
