/*
 * Gives the lesson's cover, places, hosts, words and phrases, and paints three pictures put
 * together from simpler ones. Words and activities ask for pictures by name, so Paint registers
 * these three as the module loads, before any of them can be looked up.
 */
namespace Kestova.Camps;

/// <summary>Bear's feet are too big for all the shoes in town, until Mouse finds two empty boxes.</summary>
public sealed partial class C6_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("New shoes", "👟");

    /// <summary>
    /// As many places as there are Hosts, and in step with them: the last pair, the shop and Bear,
    /// is that of V8.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Shop, Place.SchoolYard, Place.UnderSea, Place.Hills, Place.Room, Place.Bedroom, Place.LivingRoom, Place.Shop,
    ];

    public override string ShopGoods => "👟👢🥾👡🥿🎩";

    public override string[] Hosts => ["bear", "jun", "panda", "fox", "rabbit", "mouse", "pip", "bear"];

    /// <summary>
    /// These are names of pictures. Size has to match the name that Paint gives its first one.
    /// </summary>
    const string Trainers = "👟", Sandals = "sandals", Slippers = "slippers", Size = "shoe size";

    public override Word[] Words =>
    [
        new("trainers", Trainers, "<by=rabbit>I run and jump in my trainers.", "Which ones do you wear for PE?"),
        new("sandals", Sandals, "<by=bear>My toes like sandals. They can see the sun!", "It's hot, and your toes want some air."),
        new("slippers", Slippers, "Slippers are soft, and they stay at home.", "Your feet are tired, and you're at home."),
        new("size", Size, "These shoes are too small for Bear. He needs size fifty!", "I need a thirty-two, and Bear needs a fifty. What is that?"),
        new("try on", "trying on", "<by=bear>Can I try them on and walk a bit?", "Are they too big? What do you do before you buy them?"),
    ];

    public override Phrase[] Phrases => ["These shoes are too small.", ("Can I try them on?", "trainers")];

    public override Phrase[] Tale => ["Bear needs new shoes, but his feet are very big.", "He leaves the shop in two boxes, and he likes them."];

    const string Seller = "👨🏻‍💼";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("shoe size", 512, () => Group("", 0, 0, 500, 500,
            Pic(Trainers, 0, -2, 460),
            Flat("ruler", 0, -130, 460, 74, "#FFC93C", 14),
            Group("marks", 0, -112, 0, 0, SideBySide(12, 36).Select((x, i) => Flat("mark", x, 0, 7, i % 3 == 0 ? 38 : 22, "#8A5A3C", 2))),
            Pill("number", 165, -130, 140, 110, Color.Blue, Text("32", 76, 0, 0, 130, color: Color.White, weight: 800))));
        Sprite.Paint("trying on", 512, () => Group("", 0, 0, 640, 640,
            Pic("🪞", 150, -30, 520),
            Pic(Doing("bear", Pose.Wave), -130, -10, 600),
            Pic(Trainers, -190, -240, 170)));
        // Seen from before them, toes point to us.
        Sprite.Paint("feet in sandals", 512, canvas =>
        {
            canvas.RotateDegrees(180, 256, 256);
            Drawn.Put(canvas, Sandals, 0, 0, 512);
            // The shift comes before the scale and so isn't scaled itself. The feet mirror each
            // other about x 128, which lands at 16 + 1.876 × 128, about 256, the middle of the
            // canvas.
            canvas.Translate(16, 11);
            canvas.Scale(1.876f);
            foreach (var foot in new[] { "M 30 50 Q 62 10 100 50 Q 106 120 96 210 Q 70 240 42 210 Q 36 120 30 50 Z", "M 226 50 Q 194 10 156 50 Q 150 120 160 210 Q 186 240 214 210 Q 220 120 226 50 Z" })
                Drawn.Fill(canvas, foot, "#8E5F4C", "#A8715B");
            // Lays the straps over the feet by drawing the sandals again, but only inside the
            // straps' outline. The numbers undo shift and scale: 16 - 8.5 × 1.876 is about 0 and
            // 272.9 × 1.876 about 512, so this drawing falls on the first one.
            Drawn.Within(canvas, "M13 74q50-38 104-4 5 18 3 40-54-26-104 8-6-22-3-44zM18 146q50-38 104-4 5 15 2 34-54-26-103 8-7-19-3-38zM243 74q-50-38-104-4-5 18-3 40 54-26 104 8 6-22 3-44zM238 146q-50-38-104-4-5 15-2 34 54-26 103 8 7-19 3-38z",
                () => Drawn.Put(canvas, Sandals, -8.5f, -5.9f, 272.9f));
        });
    }
}
