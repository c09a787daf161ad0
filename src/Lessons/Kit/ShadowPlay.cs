using static Kestova.Lessons.Scenic;

namespace Kestova.Lessons;

/// <summary>Where shadows fall that a test shows: as large as a tent, or a wall.</summary>
public static class ShadowPlay
{
    public static Node OnATent(this Node test) => test.On(() =>
        Cut("M -640 215 Q 0 265 640 215 L 60 -205 Q 0 -245 -60 -205 Z", 24, "#FFB65C", "#F08A3C"));

    /// <summary>Each shadow falls on a new one of these.</summary>
    public static Node On(this Node test, Func<Node> cloth)
    {
        foreach (var shadow in test.Children.Select(section => section.Child("shadow")).OfType<Node>())
        {
            shadow.Get<Shape>()!.Color = Color.Clear;
            shadow.Get<Shape>()!.Shadow = 0;
            shadow.Children[0].Scale = new(1.25f);
            shadow.Add(cloth()).Index = 0;
        }
        return test;
    }
}
