/*
 * Registers pictures that look like printed photos: a pale frame around a coloured scene with a
 * few sprites in it. The table says what is in a photo, and Paint turns each entry into a sprite
 * called "photo of" and its name when the module loads. Names and drawing run through one lambda,
 * so a new photo needs just a new entry.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>Photos of what the friends have seen: "photo of soup", "photo of Panda" …</summary>
public static class Photos
{
    /// <summary>
    /// Places are the middles of the things, in pixels of a 512 square with y downwards. Things are
    /// painted in the order given, so in "soup" the bowl comes after the fox and covers part of it.
    /// </summary>
    static readonly (string Name, Color Sky, (string Thing, float X, float Y, float Size)[] Things)[] photos =
    [
        ("the train", "#CFE8FF", [("❄️", 90, 70, 70), ("❄️", 400, 110, 60), ("🚂", 250, 240, 300), ("🐥", 300, 110, 110)]),
        ("soup", "#FFE3B8", [("🦊", 170, 150, 190), ("🍲", 290, 270, 230)]),
        ("a clown", "#FFC9DC", [("🎈", 90, 110, 130), ("🤡", 250, 210, 290), ("🎀", 420, 330, 110)]),
        ("chess", "#CDEFC4", [("♟️", 180, 220, 260), ("🐦", 350, 240, 190)]),
        ("a tree house", "#BFE6FF", [("tree house 6", 225, 200, 400), ("🐘", 400, 300, 180)]),
        ("Panda", "#E5D9FF", [("🐼", 250, 150, 250), ("🎹", 250, 320, 170)]),
        ("a boat", "#9FD9FF", [("⛵", 260, 220, 320), ("🐭", 170, 200, 110)]),
        ("a snail", "#D9F5B8", [("🌻", 350, 180, 330), ("🐌", 160, 310, 180)]),
        ("me", "#FFE08A", [("👧🏻", 250, 200, 300), ("✋🏻", 420, 260, 130)]),
        ("a cat", "#FFD9C2", [("🧶", 390, 320, 130), ("🐈", 230, 220, 320)]),
        ("Fox dancing", "#FFD2E4", [("🎵", 90, 100, 100), ("🦊", 250, 170, 250), ("🎵", 420, 160, 100)]),
        ("Fox jumping", "#FFD2E4", [("🎵", 110, 160, 100), ("🦊", 290, 260, 250), ("🎵", 400, 80, 100)]),
        ("nothing", "#15151F", []),
    ];

    // Scenes may come from a host and name these pictures before anything else here runs.
    [ModuleInitializer]
    public static void Paint()
    {
        foreach (var (name, sky, things) in photos)
            Sprite.Paint($"photo of {name}", 512, canvas =>
            {
                using var paint = new SKPaint { IsAntialias = true, Color = (Color)"#FFFDF6" };
                canvas.DrawRoundRect(6, 6, 500, 500, 26, 26, paint);
                // Set after the frame and before the scene, so that nothing spills onto the frame.
                // The tree house reaches from x 25 and y 0, and is cut at 34.
                canvas.ClipRoundRect(new(SKRect.Create(34, 34, 444, 390), 14), antialias: true);
                paint.Color = sky;
                canvas.DrawRect(34, 34, 444, 390, paint);
                // Leaves before the ground is drawn, so this photo is one dark field.
                if (name == "nothing") return;
                paint.Color = sky.Darker(.12f);
                // The ground reaches down to 430, and the clip ends it at 424 with the rounded
                // corners.
                canvas.DrawRect(34, 330, 444, 100, paint);
                // Turns a middle into a corner: the fox in "soup", at 170, 150 and 190 large,
                // starts at 75, 55.
                foreach (var (thing, x, y, size) in things) ((Sprite)thing).Paint(canvas, SKRect.Create(x - size / 2, y - size / 2, size, size));
            });
    }
}
