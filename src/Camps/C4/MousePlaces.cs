using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>A mouse and its chairs: "mouse in front of", "mouse next to", "mouse between", "mouse behind".</summary>
static class MousePlaces
{
#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        Sprite chair = "🪑", mouse = "🐁";
        Draw("mouse in front of", () => [(chair, 86, 0, 400), (mouse, 120, 262, 250)]);
        Draw("mouse next to", () => [(chair, 0, 110, 330), (mouse, 290, 250, 215)]);
        Draw("mouse between", () => [(chair, -14, 130, 210), (mouse, 160, 220, 190), (chair, 320, 130, 210)]);
        Draw("mouse behind", () => [(mouse, 0, 90, 300), (chair, 130, 40, 400)]);
    }

    /// <summary>A wall and a floor, and nothing else: for furniture of one's own.</summary>
    public static Node[] EmptyRoom(Color wall) => [Flat("wall", 0, 0, 1924, 1084, wall, 0), Flat("floor", 0, -275, 1924, 534, "#E0B285", 0), Flat("skirting", 0, -4, 1924, 22, Color.White, 0)];

    static void Draw(string name, Func<(Sprite Picture, float X, float Y, float Size)[]> things) => Sprite.Paint(name, 512, canvas =>
    {
        foreach (var (picture, x, y, size) in things()) picture.Paint(canvas, SKRect.Create(x, y, size, size));
    });
}
