using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Who throws or carries "empty hands" has nothing in them: what flies is a piece of its own, and what is carried comes later.</summary>
static class EmptyHands
{
    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("empty hands", () => []);
}
